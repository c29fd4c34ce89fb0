import { isMap } from 'immutable';
import { buildSettings } from '@/platform/buildSettings';
import { SexMap } from './codes/account';
import { PurchasableItemType } from './codes/commerce';
import { ReactionMap } from './codes/community';
import { GuessGameCategory, GuessGamePayoutSetting } from './codes/guessGames';
import { SportsIdToGroupMap } from './codes/sports';
import type {
  CodeDto,
  PredictionDto,
  PurchasableItemDto,
  RedPocketItemGroup,
  UserInfoDto,
} from './records';

export * from './handlers';
export * from './textWidth';

/** Formats a number with "," between thousands. The fraction is unchanged. */
export function numToThousandth(value?: number | string | null): string {
  const [whole, fraction] = String(value ?? '0').split('.');
  return [whole.replace(/\B(?=(\d{3})+$)/g, ','), fraction].filter(Boolean).join('.');
}

/** Rounds fantasy points. `toPrecision` first drops the floating-point error that sums leave. */
export const toTwoDecimals = (value: number): number =>
  Math.round(Number((value * 100).toPrecision(14))) / 100;

/** The `args` of an SDK action as an argument list: it may be a list, one value or nothing. */
export function toArgumentList(args: unknown): unknown[] {
  if (Array.isArray(args)) return args;
  return args ? [args] : [];
}

const MOBILE_NUMBER = /^1[3-9]\d{9}$/;

/**
 * The digits of a mobile number that was pasted or filled in as "+86 138 1234 5678". Up to 11 digits
 * may be a part of the number itself, such as the end of 138 6123 4567.
 */
export const phoneDigits = (text = '') =>
  text
    .normalize('NFKC')
    .replace(/\D/g, '')
    .replace(/^(?=\d{12})(?:00)?86(?=1)/, '');

/** Accepts a mainland mobile number, or the one that app store reviewers sign in with. */
export function isValidPhoneNumber(value?: number | string | null): boolean {
  const { DEMO_LOGIN_PHONE } = buildSettings;
  if (DEMO_LOGIN_PHONE && Number(value) === Number(DEMO_LOGIN_PHONE)) return true;
  return MOBILE_NUMBER.test(String(value));
}

const ATOM = String.raw`[^<>()[\]\\.,;:\s@"]+`;
const LOCAL_PART = String.raw`(?:${ATOM}(?:\.${ATOM})*|"[^]+")`;
const DOMAIN = String.raw`(?:\[\d{1,3}(?:\.\d{1,3}){3}\]|(?:[a-zA-Z\d-]+\.)+[a-zA-Z]{2,})`;
const EMAIL = new RegExp(`^${LOCAL_PART}@${DOMAIN}$`);

export const isValidEmail = (text?: string | null): boolean => !!text && EMAIL.test(text);

type Authorities = UserInfoDto['authorities'] | null;

const checkPermission = (authorities: Authorities, permission: string): boolean =>
  !!authorities?.some(({ authority }) => authority === permission);

const SEX_LABELS: Readonly<Record<number, string | undefined>> = {
  [SexMap.Other]: '其他',
  [SexMap.Male]: '男',
  [SexMap.Female]: '女',
};

export const UserInfoUtils = {
  getSexZhFromSexKey: (sex: unknown): string =>
    (typeof sex === 'number' && SEX_LABELS[sex]) || '未知',
  checkPermission,
  checkUserInfoPermission: (userInfo: UserInfoDto | null | undefined, permission: string) =>
    checkPermission(userInfo?.authorities, permission),
};

/** Finds the like count's entry among the reactions to a post or news item. */
export const getLikeReaction = <Reaction extends { reaction?: number }>(
  reactions?: Reaction[] | null,
): Reaction | undefined => reactions?.find(({ reaction }) => reaction === ReactionMap.Like);

type GuessGame = Pick<PredictionDto, 'category' | 'payoutSetting'> | null;

const isCustom = (game?: GuessGame) => game?.category === GuessGameCategory.Custom;

export const isCustomGuessGame = (game?: GuessGame): boolean =>
  isCustom(game) &&
  (game?.payoutSetting === GuessGamePayoutSetting.DynamicByUserEntry ||
    game?.payoutSetting === GuessGamePayoutSetting.Fixed);

export const isCustomGuessGameWithOdds = (game?: GuessGame): boolean =>
  isCustom(game) && game?.payoutSetting === GuessGamePayoutSetting.WithOdds;

export const getSportsGroup = (
  record?: { sportsGroup?: CodeDto | null; sportsId?: number } | null,
): number | undefined =>
  record?.sportsGroup ? record.sportsGroup.id : SportsIdToGroupMap[record?.sportsId ?? 0];

/** Red pockets pay out money. */
export const RedPocketItemTypes: ReadonlySet<number | undefined> = Object.freeze(
  new Set([PurchasableItemType.WxRedPocket, PurchasableItemType.AlipayRedPocket]),
);

type MallItem = PurchasableItemDto | RedPocketItemGroup;

export const isCompositePurchasableItem = (item?: MallItem | null): item is RedPocketItemGroup =>
  !!item && 'purchasableItems' in item && !!item.purchasableItems;

export const isPurchasableItemRedPocket = (group?: RedPocketItemGroup | null): boolean =>
  !!group?.purchasableItems?.some(({ type }) => RedPocketItemTypes.has(type));

/** A group of red pockets counts as a WeChat one, whatever the user will choose. */
export function getPurchasableItemType(item?: MallItem | null): number | undefined {
  if (!isCompositePurchasableItem(item)) return item?.type;
  return isPurchasableItemRedPocket(item) ? PurchasableItemType.WxRedPocket : undefined;
}

type StateMap = { get(key: string): unknown; getIn(path: readonly string[]): unknown };

/**
 * Reads a value of an Immutable map as plain data, or the fallback if it is falsy (0 included).
 * Each call converts again, so memoise the result for large values.
 */
export function getAsJSIfNotNull<Value = unknown>(
  map?: StateMap | null,
  keyOrPath?: string | readonly string[] | null,
  fallback?: Value,
): Value {
  const value = typeof keyOrPath === 'string' ? map?.get(keyOrPath) : map?.getIn(keyOrPath ?? []);
  return ((isMap(value) ? value.toJS() : value) || fallback) as Value;
}
