import type { ImageSourcePropType } from 'react-native';
import eq from 'semver/functions/eq';
import valid from 'semver/functions/valid';
import { copyText } from '@/platform/clipboard';
import { device } from '@/platform/device';
import { logosByLeague, sportsTypeLogos } from '@/ui/kit/registries/teamLogos';
import { ContestType } from './codes/contests';
import { SportsGroupsMap } from './codes/sports';
import { STATIC_MEDIA_SERVER } from './config';
import { DARK_THEME_IMAGE_SUFFIX, IsIOS } from './constants';
import { isBasketball, isESports, isSoccer } from './contestRules';
import type { AppConfig, PictureSource, ReleaseConfig } from './records';

type Releases = Pick<AppConfig, 'platforms'>;

/** The release information for this platform from the base configuration. */
export const getRelease = (config?: Releases): ReleaseConfig | undefined =>
  config?.platforms?.[IsIOS ? 'IOS' : 'ANDROID'];

/** Whether the running version is the one under app store review. */
export function checkCurrentAppIsReviewVersion(config?: Releases): boolean {
  const reviewed = valid(getRelease(config)?.inReviewVersion);
  const running = valid(device.appVersion);
  return reviewed !== null && running !== null && eq(reviewed, running);
}

type Toast = { text: string; visible: boolean };

/** Copies the text and shows a toast that says whether it worked. */
export async function copyToClipboard(
  text?: string | null,
  showToast?: (toast: Toast) => void,
): Promise<void> {
  if (!text) return;
  const isCopied = await copyText(text);
  showToast?.({ text: isCopied ? '复制成功' : '复制失败', visible: true });
}

export const sleep = (ms: number): Promise<void> => new Promise(wake => setTimeout(wake, ms));

const rulePictures: Readonly<Record<number, ImageSourcePropType | undefined>> = {
  [ContestType.Percentage]: require('@/assets/description/avg-description.png'),
  [ContestType.Tournaments]: require('@/assets/description/champion-description.png'),
  [ContestType.HeadToHead]: require('@/assets/description/1v1-description.png'),
  [ContestType.Free]: {}, // an empty source renders nothing
  [ContestType.Multipliers]: require('@/assets/description/beishu-description.png'),
};

/** The picture that explains a contest type, or an empty string if the type has none. */
export const getContestRuleInfoByType = (type?: number): ImageSourcePropType | '' =>
  rulePictures[type ?? 0] ?? '';

const keyOf = (name: string, dark: boolean) => (dark ? name + DARK_THEME_IMAGE_SUFFIX : name);

/**
 * The media host has one logo folder for each sport. Football's number differs from its group code.
 */
function logoFolderOf(sportsId?: number) {
  if (isSoccer(sportsId)) return 2;
  return isBasketball(sportsId) ? SportsGroupsMap.Basketball : sportsId;
}

export const buildTeamLogoUrl = (folder: number | string | undefined, teamAlias: string): string =>
  `${STATIC_MEDIA_SERVER()}/webcontent/sports/${folder}/teams/logos/custom/${teamAlias}`;

/**
 * Returns a logo lookup for one league: the bundled logo if there is one, else the media host's
 * URL.
 */
export function getTeamLogoCreator(sportsId?: number, dark = false) {
  const registry = logosByLeague[sportsId ?? 0];
  const folder = logoFolderOf(sportsId);
  return (teamAlias = ''): PictureSource => {
    const key = keyOf(teamAlias, dark);
    return registry?.[key] ?? { uri: buildTeamLogoUrl(folder, key) };
  };
}

/** The league's logo. Only esports leagues have one. */
export const getSportsTypeLogo = (
  sportsId?: number,
  dark = false,
): ImageSourcePropType | undefined => sportsTypeLogos[keyOf(`${sportsId}`, dark)];

export function getContestNoDataImage(sportsId?: number): ImageSourcePropType | undefined {
  if (isBasketball(sportsId)) return require('@/assets/no-data-basketball.png');
  if (isSoccer(sportsId)) return require('@/assets/no-data-soccer.png');
  return isESports(sportsId) ? require('@/assets/no-data-lol.png') : undefined;
}

const chatRooms: Readonly<Record<number, string | undefined>> = {
  [SportsGroupsMap.Basketball]: 'bball',
  [SportsGroupsMap.Soccer]: 'soccer',
  [SportsGroupsMap.Esports]: 'esports',
};

export const getChatRoomName = (sportsGroup?: number): string | undefined =>
  chatRooms[sportsGroup ?? 0];
