/*
 * Renders the salary and the action icon as siblings in a fragment, so the parent row lays them
 * out directly. `hideSalary` removes the salary but leaves the icon.
 */
import type { StyleProp, TextStyle } from 'react-native';
import { PlayerIcon } from '../labels/PlayerIcon';
import { PlayerSalary } from '../labels/PlayerSalary';
import type { RowProps } from '../types';

/**
 * `textStyle` reaches both the salary and the icon's selected text, so one value recolours the
 * whole end.
 */
type Props = RowProps & { playerName?: string; textStyle?: StyleProp<TextStyle> };

/** The right end of a pre-game row: the salary and the action icon. */
export const RowEnd = ({ player, icon, textStyle, ...props }: Props) => (
  <>
    {props.hideSalary ? null : (
      <PlayerSalary
        type={props.type}
        salary={player.salary}
        maxPrice={props.maxPrice}
        icon={icon}
        salaryTextStyle={textStyle}
      />
    )}
    <PlayerIcon
      icon={icon}
      playerUniqueId={player.playerUniqueId}
      playerName={props.playerName}
      lineupIndex={props.lineupIndex}
      onSelectPlayer={props.onSelectPlayer}
      onPressRow={props.onPressRow}
      selectedTextStyle={textStyle}
    />
  </>
);
