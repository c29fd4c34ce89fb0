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

/** What the button below a profile does to the lineup from which it was opened. */
export function getSelectionLabel({ sportsId, type, icon, ...price }: Opener): string | undefined {
  const isGame = isESports(sportsId);
  if (type === PlayerListDisplayMode.Lineup || icon === SelectIcon.Selected) {
    return isGame ? '移除' : '移除该球员';
  }
  if (icon === SelectIcon.Add) {
    const words = isGame ? '选择' : '添加该球员';
    return price.hideSalary ? words : `$ ${numToThousandth(price.salary)} ${words}`;
  }
  return icon === SelectIcon.Exchange ? '替换' : undefined;
}
