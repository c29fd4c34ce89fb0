import type {
  AppConfig,
  AppConfigFile,
  CarouselConfig,
  EmojiSet,
  SeasonScheduleFile,
  TournamentSchedulesFile,
} from '@/foundation/records';
import { endpoint, type RequestCreator, type RequestEntry, requests } from '../httpAction';

type Options<Content> = { maxAgeSeconds?: number; reply?: (file: never) => Content };

/**
 * A JSON file on the media host. The device stores the last copy under the request's name, so that
 * the app can start with it, and revalidates that copy once it is stale.
 */
const configFile = <Content>(
  name: string,
  path: `/${string}.json`,
  { maxAgeSeconds = 180, reply }: Options<Content> = {},
) =>
  endpoint<object, Content>(name, `GET media${path}`, {
    disableErrorInfo: true,
    disableLoadingMask: true,
    preservePayload: true,
    supportsImmutable: true,
    cache: {
      maxAgeSeconds,
      cacheUntilETagChanges: true,
      fileStorage: { enabled: true, actionNameAsKey: true },
    },
    reply,
  });

export const getAppConfig = configFile<AppConfig>('getAppConfig', '/appconfig/base.json', {
  maxAgeSeconds: 900,
  reply: keyForumSections,
});

export const getCarousel = configFile<CarouselConfig>(
  'getCarousel',
  '/appconfig/carousel/carousel.json',
  { maxAgeSeconds: 60 },
);

export const getEmojis = configFile<EmojiSet>('getEmojis', '/appconfig/emojis/emojis.json');

// The number in the path is the league's sports id.

const schedule = (name: string, sportsId: number) =>
  configFile<SeasonScheduleFile>(
    name,
    `/fantasyleaderboard/current/sports/${sportsId}/season_schedule.json`,
    { reply: toFullAddresses },
  );

const scheduleByTournament = (name: string, sportsId: number) =>
  configFile<TournamentSchedulesFile>(
    name,
    `/fantasyleaderboard/current/sports/${sportsId}/tournament/all_tournaments_season_schedule.json`,
    { reply: toFullAddressesByTournament },
  );

export const getFantasyLeaderboardNBA = schedule('getFantasyLeaderboardNBA', 1);
export const getFantasyLeaderboardCBA = schedule('getFantasyLeaderboardCBA', 2);
export const getFantasyLeaderboardEPL = schedule('getFantasyLeaderboardEPL', 11);
export const getFantasyLeaderboardLLG = schedule('getFantasyLeaderboardLLG', 13);
export const getFantasyLeaderboardCSL = schedule('getFantasyLeaderboardCSL', 14);
export const getFantasyLeaderboardUCL = schedule('getFantasyLeaderboardUCL', 12);
export const getFantasyLeaderboardAFC = schedule('getFantasyLeaderboardAFC', 15);
export const getFantasyLeaderboardFWC = schedule('getFantasyLeaderboardFWC', 8);
export const getFantasyLeaderboardLOL = scheduleByTournament('getFantasyLeaderboardLOL', 21);
export const getFantasyLeaderboardDOTA2 = scheduleByTournament('getFantasyLeaderboardDOTA2', 22);
export const getFantasyLeaderboardKOG = scheduleByTournament('getFantasyLeaderboardKOG', 23);

const primaryFiles = { getAppConfig, getCarousel, getEmojis };

const leaderboardFiles = {
  getFantasyLeaderboardNBA,
  getFantasyLeaderboardCBA,
  getFantasyLeaderboardEPL,
  getFantasyLeaderboardLLG,
  getFantasyLeaderboardCSL,
  getFantasyLeaderboardUCL,
  getFantasyLeaderboardAFC,
  getFantasyLeaderboardFWC,
  getFantasyLeaderboardLOL,
  getFantasyLeaderboardDOTA2,
  getFantasyLeaderboardKOG,
};

type PrimaryFileName = keyof typeof primaryFiles;
type LeaderboardFileName = keyof typeof leaderboardFiles;
export type ConfigFileName = PrimaryFileName | LeaderboardFileName;

// The files are fetched in this order.
export const primaryConfigFileNames = Object.keys(primaryFiles) as PrimaryFileName[];
export const leaderboardConfigFileNames = Object.keys(leaderboardFiles) as LeaderboardFileName[];
export const allConfigFileNames: ConfigFileName[] = [
  ...primaryConfigFileNames,
  ...leaderboardConfigFileNames,
];

type ConfigFileEntry = RequestEntry & { requestAction: RequestCreator };

export const configMap = Object.fromEntries(
  Object.entries({ ...primaryFiles, ...leaderboardFiles }).map(([name, requestAction]) => [
    name,
    { ...requests[name], requestAction },
  ]),
) as unknown as Record<ConfigFileName, ConfigFileEntry>;

/** Forum sections are looked up by name, so their list becomes a map. */
function keyForumSections(file: AppConfigFile): AppConfig {
  const sections = file.uiLayout?.communityForumSections;
  if (!Array.isArray(sections)) return file as AppConfig;
  const byName = Object.fromEntries(sections.map(section => [section.sectionName, section]));
  return { ...file, uiLayout: { ...file.uiLayout, communityForumSections: byName } };
}

/** Turns a season's leaderboard paths into complete URLs, one map for each game group. */
function toFullAddresses(file: SeasonScheduleFile): SeasonScheduleFile {
  const { relativeUrlsByGameGroupAndPlayerPosition: paths, ...rest } = file;
  if (!paths) return file;
  const { baseUrl = '', playerPositionCategories = [] } = rest;
  const toFullAddress = ([position, path]: [string, string]) =>
    playerPositionCategories.includes(position)
      ? [position.toLowerCase(), baseUrl + path]
      : [position, path];
  const groups = Object.keys(paths).sort((one, other) => Number(one) - Number(other));
  return {
    ...rest,
    absoluteUrlsByGameGroupAndPlayerPosition: groups.map(group =>
      Object.fromEntries(Object.entries(paths[group]).map(toFullAddress)),
    ),
  };
}

function toFullAddressesByTournament(file: TournamentSchedulesFile): TournamentSchedulesFile {
  return file.tournaments?.length
    ? { ...file, tournaments: file.tournaments.map(toFullAddresses) }
    : file;
}
