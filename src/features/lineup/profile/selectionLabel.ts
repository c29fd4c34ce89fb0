import { isESports } from '@/foundation/contestRules';
import { numToThousandth } from '@/foundation/helpers';
import { PlayerListDisplayMode, SelectIcon } from '../players/codes';

type Opener = {
  sportsId: number;
  type?: PlayerListDisplayMode;
  icon?: SelectIcon;
  salary?: number;
  hideSalary?: boolean;
};

/** The label of the profile's footer button, or undefined if it has none. */
export function getSelectionLabel({ sportsId, type, icon, ...price }: Opener): string | undefined {
  const isEsports = isESports(sportsId);
  if (type === PlayerListDisplayMode.Lineup || icon === SelectIcon.Selected) {
    return isEsports ? '移除' : '移除该球员';
  }
  if (icon === SelectIcon.Add) {
    const action = isEsports ? '选择' : '添加该球员';
    return price.hideSalary ? action : `$ ${numToThousandth(price.salary)} ${action}`;
  }
  return icon === SelectIcon.Exchange ? '替换' : undefined;
}
