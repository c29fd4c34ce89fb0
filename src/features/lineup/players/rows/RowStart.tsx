/*
 * Renders a row's left end as a fragment, so the parent's flex row places its parts. A narrow
 * spacer stands in for the position when the view hides it, and the photo is wrapped in a button.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { PositionCompact } from '../labels/Position';
import { ProfileImage } from '../labels/ProfileImage';
import type { PlayerRecord } from '../types';
import { rowStyles } from './rowLayout';
import type { getRowView } from './rowView';

type Props = {
  player: PlayerRecord;
  view: ReturnType<typeof getRowView>;
  /**
   * The caller builds this callback because the profile request needs the opponent, which this
   * component doesn't know.
   */
  openProfile: () => void;
  /** Replaces the default photo. */
  children?: ReactNode;
};

/** The left end of a row: the slot's position, and the photo that opens the profile. */
export const RowStart = ({ player, view, openProfile, children }: Props) => (
  <>
    {view.showPosition ? (
      <PositionCompact
        sportsPosition={player.sportsPosition}
        positionDescZhCn={player.positionZhCn}
        sportsId={player.sportsId}
      />
    ) : (
      <View style={rowStyles.withoutPosition} />
    )}
    <Touchable aria-label={`${view.displayName}的资料`} onPress={openProfile}>
      {children ?? <ProfileImage player={player} photoUrl={view.photoUrl} />}
    </Touchable>
  </>
);
