import { StyleSheet, Text, View } from 'react-native';
import { GENERAL_STATUS_BAR_HEIGHT } from '@/foundation/constants';
import { InScreenDialog } from '@/shell/modals/InScreenDialog';
import { DialogType, fullDialogId } from '@/shell/modals/modalTypes';
import { useCloseDialog } from '@/shell/modals/useCloseDialog';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { ScrollPage } from '@/ui/kit/insets/ScrollPage';
import { Disclaimer } from '@/ui/kit/text/Disclaimer';
import { colors, fonts, radius, space, text } from '@/ui/kit/theme';
import { CloseRing } from '../CloseRing';
import { guessColors } from '../look';
import { ODDS_RULES, type RulesSection } from './oddsRules';

type Props = { sections?: readonly RulesSection[]; subType?: string };

/** Explains the play types of the guess games with odds. */
export function ModalRules({ sections = ODDS_RULES, subType }: Props) {
  const close = useCloseDialog();
  return (
    <InScreenDialog id={fullDialogId(DialogType.Rules, subType)}>
      <View style={styles.page}>
        <Touchable style={styles.close} onPress={close}>
          <CloseRing />
          <Text style={styles.closeLabel}>关闭</Text>
        </Touchable>
        <ScrollPage contentContainerStyle={styles.content}>
          {sections.map(renderSection)}
          <Disclaimer />
        </ScrollPage>
      </View>
    </InScreenDialog>
  );
}

ModalRules.Type = DialogType.Rules;

const renderSection = ({ header, items }: RulesSection) => (
  <View key={header} style={styles.section}>
    <Text role="heading" style={styles.header}>
      {header}
    </Text>
    {items.map(({ bodyHeadline, body, detail }) => (
      <View key={bodyHeadline} style={styles.item}>
        <Text style={styles.body}>
          <Text style={styles.headline}> {bodyHeadline} </Text> {body}
        </Text>
        <View style={styles.example}>
          <Text style={styles.exampleText}>{detail}</Text>
        </View>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  page: {
    flex: 1,
    paddingTop: GENERAL_STATUS_BAR_HEIGHT,
    backgroundColor: 'rgba(246, 247, 253, 0.98)',
  },
  close: { alignSelf: 'flex-end', alignItems: 'center', marginTop: space.s, marginRight: space.l },
  closeLabel: { ...text.small, marginTop: 2, color: colors.light.quiet },
  content: { paddingHorizontal: space.xl },
  section: { gap: space.m, marginBottom: space.xl },
  header: { ...text.title, color: colors.light.text },
  item: { gap: space.s },
  body: { ...text.body, lineHeight: 22, color: colors.light.text },
  headline: { ...fonts.semibold, color: colors.onAction, backgroundColor: guessColors.odds },
  example: { padding: space.m, borderRadius: radius.m, backgroundColor: colors.light.quiet },
  exampleText: { ...text.small, lineHeight: 19, color: colors.onAction },
});
