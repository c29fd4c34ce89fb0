import { Image, StyleSheet } from 'react-native';
import { width } from '@/foundation/constants';
import { RadioButtonGroup } from '@/ui/kit/forms/RadioButtonGroup';
import { space, TOUCH_TARGET } from '@/ui/kit/theme';
import { ws } from '@/ui/kit/units';
import { mallColors } from '../look';
import { limitText, redPocketHowTo, redPocketQuestions } from './descriptions';
import { firstChoiceOf, type RedPocketOption } from './redPocketOptions';
import { TextBlock } from './TextBlock';
import { WechatSteps } from './WechatSteps';

type Props = {
  options: RedPocketOption[];
  dailyLimit?: number;
  onChoose: (option: RedPocketOption) => void;
};

export function RedPocketDescription({ options, dailyLimit, onChoose }: Props) {
  const first = firstChoiceOf(options);
  const buttons = options.map(({ key, label, image, disabled }) => ({
    key,
    disabled,
    textLabel: label,
    buttonStyle: styles.button,
    activeBtnStyle: styles.active,
    disabledBtnStyle: styles.disabled,
    textStyle: styles.label,
    inactiveTextStyle: styles.inactiveLabel,
    getIcon: () => (
      <Image source={image} resizeMode="contain" style={[styles.mark, disabled && styles.faded]} />
    ),
  }));
  return (
    <>
      <TextBlock heading="选择兑换的方式" lines={[]} />
      <RadioButtonGroup
        imageShowAhead
        items={buttons}
        initIndex={first ? options.indexOf(first) : 0}
        containerWidth={width - 60}
        style={styles.group}
        iconContainerStyle={styles.markPlace}
        onPressHandler={(_button, index) => onChoose(options[index])}
      />
      <TextBlock
        heading={`注意事项：单日兑换红包仅限${limitText(dailyLimit)}次(微信及支付宝兑换次数累加)`}
        lines={[]}
      />
      <TextBlock {...redPocketHowTo} lines={[...redPocketHowTo.lines, '微信: ']}>
        <WechatSteps />
      </TextBlock>
      <TextBlock {...redPocketQuestions} />
    </>
  );
}

const styles = StyleSheet.create({
  group: { alignSelf: 'center', justifyContent: 'space-around', marginTop: space.s },
  button: {
    width: (width - 110) / 2,
    height: Math.max(ws(84), TOUCH_TARGET),
    borderWidth: 1,
  },
  active: { borderWidth: 2, borderColor: mallColors.action },
  disabled: { borderWidth: 1, borderColor: mallColors.outline, backgroundColor: mallColors.box },
  label: { fontWeight: 'bold' },
  inactiveLabel: { fontWeight: 'normal' },
  markPlace: { marginBottom: 0, marginRight: space.xs },
  mark: { width: 25, height: 25 },
  faded: { opacity: 0.3 },
});
