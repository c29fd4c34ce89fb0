/*
 * Collects picture components in a gallery, each with its usual input next to the awkward ones: a
 * missing address, an image that can't load, a missing number, an empty record. Pictures come
 * either from bundled assets, required once at module load, or from the generated sample addresses
 * and avatars. The wrapper's ground is switched to light for some samples, and those with a set
 * height give their content a fixed space.
 */
import { Text } from 'react-native';
import { OneTimeFloatingButton } from '@/ui/kit/buttons/OneTimeFloatingButton';
import { PurchasableItems } from '@/ui/kit/forms/PurchasableItems';
import { AnimationContainer } from '@/ui/kit/pictures/AnimationContainer';
import { AvatarDrawer } from '@/ui/kit/pictures/AvatarDrawer';
import { ImageInCircle } from '@/ui/kit/pictures/ImageInCircle';
import { NetworkImage } from '@/ui/kit/pictures/NetworkImage';
import { RoundPicture } from '@/ui/kit/pictures/RoundPicture';
import { UserAvatar } from '@/ui/kit/pictures/UserAvatar';
import { nbaLogos } from '@/ui/kit/registries/teamLogos';
import { colors } from '@/ui/kit/theme';
import { Row } from '../Row';
import { type Group, Sample } from '../Sample';
import { avatars, picture } from '../samples';

/**
 * A required JSON file arrives already parsed, so this is the animation data itself and not a path
 * to it.
 */
const trophy = require('@/assets/trophy.json');
/**
 * Each path has to stay a literal string, because Metro resolves `require` while bundling and
 * can't follow a path put together at run time.
 */
const mall = {
  redPocket: require('@/assets/mall/item-red-pocket.png'),
  ticket: require('@/assets/mall/item-ticket.png'),
  card: require('@/assets/mall/item-jd-card.png'),
  phone: require('@/assets/mall/item-phone-top-up.png'),
};
/** A third of a usual phone's width, as in the mall. */
const item = { width: 119, height: 82 };

/**
 * In the first sample, one picture is given only a target width and the next only a target height,
 * so the other side has to come from the picture: 1200 by 800 at a width of 120 keeps its shape at
 * a height of 80, and 400 by 200 at a height of 40 does so at a width of 80. The third address has
 * a valid image prefix with no data after it, so it fails without any network, and the fourth has
 * none. The last drawer of avatars puts empty records at both ends, around two real ones.
 */
export const pictures: Group = {
  name: 'pictures',
  samples: [
    [
      'NetworkImage: by width, by height, broken, without an address',
      <Sample key="">
        <Row>
          <NetworkImage url={picture(1200, 800)} targetWidth={120} />
          <NetworkImage url={picture(400, 200, '#00BA6B')} targetHeight={40} />
          <NetworkImage
            url="data:image/png;base64,"
            targetWidth={60}
            targetHeight={60}
            showIndicator
            style={{ backgroundColor: colors.dark.card }}
          />
          <NetworkImage targetWidth={40} targetHeight={40} />
        </Row>
      </Sample>,
    ],
    [
      'AvatarDrawer: many, a few, some without a picture',
      <Sample key="">
        <Row>
          <AvatarDrawer items={avatars} totalCount={1280} />
          <AvatarDrawer items={avatars.slice(0, 3)} />
          <AvatarDrawer items={[{}, ...avatars.slice(0, 2), {}]} />
        </Row>
      </Sample>,
    ],
    [
      'PurchasableItems: red pocket, tickets, shopping card, phone credit, no value',
      <Sample key="" ground="light">
        <Row>
          <PurchasableItems backgroundImage={mall.redPocket} num={50} style={item} />
          <PurchasableItems
            backgroundImage={mall.ticket}
            num={1000}
            showUnit={false}
            style={item}
          />
          <PurchasableItems
            backgroundImage={mall.card}
            num={200}
            tintColor="#f67a3d"
            style={item}
          />
          <PurchasableItems
            backgroundImage={mall.phone}
            num={30}
            tintColor="#3db9f7"
            style={item}
          />
          <PurchasableItems backgroundImage={mall.redPocket} style={item} />
        </Row>
      </Sample>,
    ],
    [
      'ImageInCircle',
      <Sample key="">
        <Row>
          <ImageInCircle
            source={nbaLogos.LAL}
            styleCustom={{ circleDiameter: 40, circleColor: 'white', resizeMode: 'contain' }}
          />
          <ImageInCircle
            source={{ uri: avatars[0].avatarUrl }}
            styleCustom={{ circleDiameter: 32, circleColor: 'white', circleBorderWidth: 3 }}
          />
        </Row>
      </Sample>,
    ],
    [
      'AnimationContainer',
      <Sample key="" height={260}>
        <AnimationContainer source={trophy} animationStyle={{ height: 260 }} />
      </Sample>,
    ],
    [
      'OneTimeFloatingButton',
      <Sample key="" height={60}>
        <OneTimeFloatingButton uiStateKey="introTutorNotice" style={{ right: 12, top: 12 }}>
          <Text style={{ color: colors.accent }}>新手教程在这里</Text>
        </OneTimeFloatingButton>
      </Sample>,
    ],
    [
      'UserAvatar with and without a picture, RoundPicture',
      <Sample key="" ground="light">
        <Row>
          <UserAvatar url={picture(80, 80)} diameter={40} />
          <UserAvatar diameter={40} />
          <RoundPicture url={picture(80, 80)} diameter={28} />
        </Row>
      </Sample>,
    ],
  ],
};
