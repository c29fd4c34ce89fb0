import { StyleSheet, Text, View } from 'react-native';
import { fonts } from '../../theme';
import { onPhone } from '../../units';
import { EntryFeeLabel } from '../labels/EntryFeeLabel';
import { ParticipantsLabel } from '../labels/ParticipantsLabel';
import { Arrow } from './Arrow';
import { CardStrip } from './CardStrip';
import type { ContestItemViewModel } from './viewModel';

/** The lower strip of a card with a cover picture. All its texts use the theme's font colour. */
export function CoverStrip(model: ContestItemViewModel) {
  const { contest, enableSelect, isFree } = model;
  const { fontColor, iconColor } = model.themeStyle;
  const arrow = enableSelect ? null : <Arrow color={fontColor} />;
  return (
    <CardStrip
      {...model}
      colors={{ notJoined: fontColor, joined: fontColor, caption: fontColor, winRate: fontColor }}
      participants={
        <ParticipantsLabel
          curParticipant={contest.curParticipant}
          maxParticipant={contest.maxParticipant}
          disabledColor={fontColor}
          constantImageColor={iconColor}
          textStyle={{ color: fontColor }}
        />
      }
      fee={
        isFree ? (
          <View style={[styles.free, { borderColor: fontColor }]}>
            <Text style={[styles.freeText, { color: fontColor }]}>免费</Text>
            {arrow}
          </View>
        ) : (
          <>
            <EntryFeeLabel
              entryFee={contest.entryFee}
              entryFeeType={contest.entryFeeTypesSet?.[0]?.id}
              disabledColor={fontColor}
              textStyle={{ color: fontColor }}
            />
            {arrow}
          </>
        )
      }
    />
  );
}

const styles = StyleSheet.create({
  free: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 12,
    paddingHorizontal: onPhone(8, 10),
    paddingVertical: 2,
  },
  freeText: { ...fonts.semibold, fontSize: 12 },
});
