import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { SportsIdMap } from '@/foundation/constants';
import { selectAppConfig, selectCategoryPinnedInfo } from '@/service/selectors';
import type { Jump } from '@/shell/navigation/routes';
import { HomeIcons } from '@/ui/icons/home';
import { icons } from '@/ui/kit/registries/icons';
import { renderHomePromotionButton } from './sections/HomePromotionButton';
import { firstPaddingGridMarginLeft } from './sections/sizes';

/** Buttons for the leagues that the app config currently promotes. */
export function PromotionButtons({ jump }: { jump: Jump }) {
  const general = useSelector(selectAppConfig)?.general;
  const contestStartTime = useSelector(selectCategoryPinnedInfo)?.LLGCONTESTSTART || undefined;
  const openLeague = (sportsId: number) => () => jump('Lobby.ContestList', { sportsId });
  return (
    <>
      {general?.showLaligaPromotionButton === true
        ? renderHomePromotionButton({
            key: 'laliga',
            label: '西甲',
            icon: icons.home.leagueLlgInactive,
            title: HomeIcons.laligaTitle(),
            contestStartTime,
            backgroundImage: general.showLaligaPromotionButtonImage,
            showExculsive: true,
            onPress: openLeague(SportsIdMap.LLG),
            style: styles.button,
          })
        : null}
      {general?.showFIFAWorldCupPromotionButton === true
        ? renderHomePromotionButton({
            key: 'WorldCup',
            label: '2018世界杯',
            icon: icons.home.leagueFwc,
            title: HomeIcons.fwcTitle(),
            contestStartTime,
            backgroundImage: general.showFIFAWorldCupPromotionButtonImage,
            leagueInfo: '2018世界杯',
            floatStyle: styles.atRight,
            showHot: true,
            onPress: openLeague(SportsIdMap.FWC),
            style: styles.button,
          })
        : null}
    </>
  );
}

const styles = StyleSheet.create({
  button: { marginVertical: 3 },
  atRight: { alignItems: 'flex-end', right: firstPaddingGridMarginLeft },
});
