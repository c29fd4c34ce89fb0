import { isPaidInCoins, type Priced } from '@/foundation/costRules';
import { icons } from '../../registries/icons';

const coins = { icon: icons.coin, name: '金币' };
const tickets = { icon: icons.ticket, name: '点券' };

/** The tintable icon and the name of a fee's currency: tickets, unless only coins are accepted. */
export const getFeeMark = (contest?: Priced) => (isPaidInCoins(contest) ? coins : tickets);
