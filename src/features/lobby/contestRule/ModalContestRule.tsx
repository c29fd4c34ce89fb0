import { Image, ScrollView, StyleSheet, Text, View } from 'react-native';
import { getContestRuleInfoByType } from '@/foundation/appUtils';
import {
  CustomizeType,
  GENERAL_STATUS_BAR_HEIGHT,
  SportsIdMap,
  width,
} from '@/foundation/constants';
import { getContestTypeName, isBasketball, isESports, isSoccer } from '@/foundation/contestRules';
import type { ContestDto } from '@/foundation/records';
import { InScreenDialog } from '@/shell/modals/InScreenDialog';
import { DialogType, fullDialogId } from '@/shell/modals/modalTypes';
import { useCloseDialog } from '@/shell/modals/useCloseDialog';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { Disclaimer } from '@/ui/kit/text/Disclaimer';
import { colors, space, TOUCH_TARGET, text } from '@/ui/kit/theme';
import { ChargeRule } from './ChargeRule';
import { Note, Section } from './parts';
import { commonRules, customContests, liveData, matchmaking, selection } from './texts';

type Rules = {
  /** An existing contest. Without it, the dialog describes a contest that is being created. */
  contest?: object;
  /** The type of the contest that is being created. */
  contestType?: number;
  /** `CustomizeType` */
  userDefinedContestType?: number;
  sportsId?: number;
};

type Props = Rules & {
  contest?: ContestDto;
  /** The suffix of the dialog's id, which identifies the host screen. */
  subType?: string;
};

/** Explains how a contest is played and scored. */
export function ModalContestRule({ subType, ...rules }: Props) {
  const close = useCloseDialog();
  return (
    <InScreenDialog id={fullDialogId(ModalContestRule.Type, subType)} onRequestClose={close}>
      <View style={styles.page}>
        <View style={styles.bar}>
          <Touchable style={styles.title} onPress={close}>
            <Text style={styles.titleText}>竞赛简介</Text>
          </Touchable>
          <Touchable style={styles.close} onPress={close}>
            <Text style={styles.closeText}>关闭</Text>
          </Touchable>
        </View>
        <ScrollView contentContainerStyle={styles.content}>
          <AllRules {...rules} />
        </ScrollView>
      </View>
    </InScreenDialog>
  );
}

ModalContestRule.Type = DialogType.ContestRule;

function AllRules({ contest, contestType, userDefinedContestType, sportsId }: Rules) {
  const type = userDefinedContestType;
  const isCustom = type === CustomizeType.CustomPublic || type === CustomizeType.CustomPrivate;
  const paragraphs = [
    isESports(sportsId) && liveData,
    type === CustomizeType.HeadToHeadMatching && matchmaking,
    isCustom && customContests,
    ...commonRules,
  ].filter(paragraph => !!paragraph);
  return (
    <>
      {contest ? (
        <>
          <SelectPlayerRule sportsId={sportsId} />
          <ChargeRule sportsId={sportsId} />
        </>
      ) : (
        <TypeRule contestType={contestType} />
      )}
      {paragraphs.map(([heading, line]) => (
        <Section key={heading} heading={heading} lines={[line]} />
      ))}
      <Disclaimer />
    </>
  );
}

function TypeRule({ contestType }: { contestType?: number }) {
  const picture = getContestRuleInfoByType(contestType);
  // The picture of the free contest type is an empty object.
  if (!picture || (typeof picture === 'object' && !Object.keys(picture).length)) return null;
  return (
    <Section heading={getContestTypeName(contestType)}>
      <Image source={picture} resizeMode="contain" style={styles.picture} />
    </Section>
  );
}

function SelectPlayerRule({ sportsId }: { sportsId?: number }) {
  const rule = getSelection(sportsId);
  return rule ? (
    <Section heading={rule.heading} lines={rule.lines} isNumbered>
      {rule.note ? <Note text={rule.note} /> : null}
    </Section>
  ) : null;
}

function getSelection(sportsId?: number) {
  if (isBasketball(sportsId)) return selection.basketball;
  if (isSoccer(sportsId)) return selection.football;
  if (sportsId === SportsIdMap.LOL) return selection.lol;
  return isESports(sportsId) ? selection.otherEsports : undefined;
}

const PICTURE_WIDTH = Math.min(width - 60, 300);

const styles = StyleSheet.create({
  page: { flex: 1, paddingTop: GENERAL_STATUS_BAR_HEIGHT, backgroundColor: 'rgba(25,28,39,0.98)' },
  bar: { height: TOUCH_TARGET + space.s, alignItems: 'center', justifyContent: 'center' },
  title: { height: TOUCH_TARGET, paddingHorizontal: space.l, justifyContent: 'center' },
  titleText: { ...text.title, color: colors.dark.text },
  close: {
    position: 'absolute',
    right: 0,
    height: TOUCH_TARGET,
    paddingHorizontal: space.l,
    justifyContent: 'center',
  },
  closeText: { ...text.body, color: colors.dark.quiet },
  content: { paddingTop: space.s, paddingHorizontal: 30 },
  picture: { alignSelf: 'center', width: PICTURE_WIDTH, height: PICTURE_WIDTH / 2 },
});
