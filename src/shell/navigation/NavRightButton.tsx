import type { ReactNode } from 'react';
import {
  Image,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { IsSmallPhone } from '@/foundation/constants';
import { ShareIconWhite } from '@/ui/icons/marks';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { getCurrentTheme } from '@/ui/kit/getCurrentTheme';
import { icons } from '@/ui/kit/registries/icons';
import { colors } from '@/ui/kit/theme';
import { ModalTypes } from '../modals/modalTypes';

const rightBtnType = {
  Mall: 'Mall',
  AddFund: 'AddFund',
  Save: 'Save',
  Share: 'Share',
  Ranking: 'Ranking',
  PlainButton: 'PlainButton',
} as const;

type Props = {
  /** One of `rightBtnType`, or the id of a dialog, for which the button shows the help icon. */
  Type?: string;
  /** The accessibility label, for children without text. */
  label?: string;
  onPress?: () => void;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  rightBtnText?: string;
  rightBtnTextStyle?: StyleProp<TextStyle>;
  children?: ReactNode;
};

type Content = { label?: string; content: ReactNode };

const Label = ({ text, style }: { text?: string; style?: StyleProp<TextStyle> }) => (
  <Text numberOfLines={1} style={[styles.text, style]}>
    {text}
  </Text>
);

function renderContent({ Type, children, rightBtnText, rightBtnTextStyle }: Props): Content {
  if (Type !== undefined && ModalTypes.includes(Type)) {
    const content = <Image source={icons.help} resizeMode="contain" style={styles.help} />;
    return { label: '帮助', content };
  }
  if (children) return { content: children };
  const text = <Label text={rightBtnText} style={rightBtnTextStyle} />;
  switch (Type) {
    case rightBtnType.Mall:
      return { content: <Label text="兑换记录" /> };
    case rightBtnType.Save:
      return { content: <Label text="保存" /> };
    case rightBtnType.Share:
      return { label: '分享', content: ShareIconWhite };
    case rightBtnType.AddFund:
      return {
        content: (
          <>
            <Image source={icons.billrecord} resizeMode="contain" style={styles.smallImage} />
            <Label text="账单" />
          </>
        ),
      };
    case rightBtnType.Ranking:
      return {
        content: (
          <>
            <Image source={icons['clock-thin']} resizeMode="contain" style={styles.smallImage} />
            {text}
          </>
        ),
      };
    default:
      return { content: text };
  }
}

/** A button at the right end of a screen's own bar. */
export function NavRightButton(props: Props) {
  const { label, content } = renderContent(props);
  return (
    <Touchable
      aria-label={props.label ?? label}
      disabled={props.disabled}
      onPress={props.onPress}
      style={[getCurrentTheme().rightButtonStyle, styles.button, props.style]}
    >
      {content}
    </Touchable>
  );
}

NavRightButton.rightBtnType = rightBtnType;

type RenderProps = Pick<Props, 'style' | 'disabled' | 'onPress'> & {
  icon?: ImageSourcePropType;
  iconStyle?: StyleProp<ImageStyle>;
  text?: string;
  textStyle?: StyleProp<TextStyle>;
};

/** A right button with an optional icon and an optional text. */
export function RenderNavRightBtn({ icon, iconStyle, text, textStyle, ...button }: RenderProps) {
  return (
    <NavRightButton {...button}>
      <View style={styles.row}>
        {icon ? (
          <Image source={icon} resizeMode="contain" style={[styles.picture, iconStyle]} />
        ) : null}
        {text ? <Label text={text} style={[styles.bold, textStyle]} /> : null}
      </View>
    </NavRightButton>
  );
}

const helpSize = IsSmallPhone ? 20 : 24;

const styles = StyleSheet.create({
  button: { minHeight: 44 },
  row: { flexDirection: 'row', alignItems: 'center' },
  text: { color: colors.dark.text, fontSize: 12 },
  bold: { fontWeight: 'bold' },
  help: { width: helpSize, height: helpSize, tintColor: colors.white },
  smallImage: { width: 15, height: 15, marginRight: 5, tintColor: '#9093a2' },
  picture: { width: 20, height: 20, marginRight: 2 },
});
