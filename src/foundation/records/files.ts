import type { UserSummaryDto } from './common';
import type { FlbPlayerDto } from './players';

/** The app's release on one platform. Versions are semantic ones. */
export type ReleaseConfig = {
  /** the version under app store review */
  inReviewVersion?: string;
  /** the latest released version */
  version?: string;
  mandatoryUpdate?: boolean;
  updateUrl?: string;
  updateDesc?: string;
};

/** A notice from the operator. */
export type AlertConfig = {
  id: string | number;
  text?: string;
  textButton?: string;
  textBubble?: string;
  maxSnoozeCount?: number;
  delaySeconds?: number;
  startDateUtc?: string;
  endDateUtc?: string;
};

export type StartAppAd = {
  url?: string;
  isVideo?: boolean;
  isLongScrolling?: boolean;
  /** in seconds */
  countDown?: number;
  hideSkipButton?: boolean;
  jumpWebUrl?: string;
  jumpWebUrlButtonText?: string;
};

export type ForumSectionConfig = { sectionName: string; tag?: { id?: number; name?: string } };

export type PromotionContestTag = {
  shareTitle?: string;
  shareImageUrl?: string;
  opponentAvatarUrl?: string;
  theme?: string;
  themeStyle?: { [name: string]: unknown };
  hidePrizeBox?: boolean;
};

/** [item, points for each] */
export type ScoringRow = [string, number];

export type ScoringConfig = {
  basketball?: ScoringRow[] | null;
  soccerAttMid?: ScoringRow[] | null;
  soccerDef?: ScoringRow[] | null;
  soccerGk?: ScoringRow[] | null;
  lolPlayer?: ScoringRow[] | null;
  lolTeam?: ScoringRow[] | null;
  dota?: ScoringRow[] | null;
  kog?: ScoringRow[] | null;
};

/**
 * The base configuration. The file lists the forum's sections; on receipt the list becomes a
 * map by their names.
 */
export type AppConfig<Sections = { [sectionName: string]: ForumSectionConfig | undefined }> = {
  platforms?: { ANDROID?: ReleaseConfig; IOS?: ReleaseConfig };
  alerts?: AlertConfig[];
  ads?: { startApp?: StartAppAd[] };
  scoring?: ScoringConfig;
  promotionContestTags?: { [tagName: string]: PromotionContestTag };
  uiLayout?: {
    sportsOrder?: { homePage?: number[] };
    scoreboard?: { contestListAfterInDays?: { [sportsId: string]: number } };
    communityForumSections?: Sections;
  };
  general?: {
    sharedPostLink?: string;
    sharedNewsLink?: string;
    sharedGuessGameListRoute?: string;
    shareToWeiboDefaultImageUrl?: string;
    shareDefaultAppIconUrl?: string;
    inviteBanner?: string;
    useZembrixMall?: boolean;
    showLaligaPromotionButton?: boolean;
    showLaligaPromotionButtonImage?: string;
    showFIFAWorldCupPromotionButton?: boolean;
    showFIFAWorldCupPromotionButtonImage?: string;
  };
  officialContactInfo?: { aboutUs?: { QQ?: string }; customerService?: { QQ?: string } };
};

export type AppConfigFile = AppConfig<ForumSectionConfig[]>;

export type CarouselBanner = {
  imageUrl?: string;
  title?: string;
  hiddenInReviewVersion?: boolean;
  appRoute?: { route?: string; param?: { [name: string]: unknown }; requireLogin?: boolean };
  externalLink?: { url?: string };
};

export type CarouselConfig = { lobby?: CarouselBanner[] };

export type EmojiSet = { [category: string]: { image?: string }[] };

/** The paths of a season's leaderboards, by game day and position. */
export type SeasonScheduleFile = {
  /** the tournament's name, for analytics */
  name?: string;
  baseUrl?: string;
  playerPositionCategories?: string[];
  seasonKey?: { tournamentAliasZhCn?: string };
  /** as published in the file */
  relativeUrlsByGameGroupAndPlayerPosition?: {
    [gameGroupIndex: string]: { [position: string]: string };
  };
  /** built on receipt */
  absoluteUrlsByGameGroupAndPlayerPosition?: { [position: string]: string }[];
};

/** Esports have a season for each tournament. */
export type TournamentSchedulesFile = { tournaments?: SeasonScheduleFile[] };

export type FantasyLeaderboardFile = {
  seasonScheduleKey?: { sportsType?: number };
  gameGroupKey?: { displayNameZhCn?: string };
  players?: FlbPlayerDto[];
};

export type RankingEntryDto = Omit<UserSummaryDto, 'id'> & {
  rankingPosition?: number;
  userId?: number;
  score?: number;
  qualifyingDays?: number;
};

/** The top 100 of a ranking. */
export type RankingListFile = { rankingCategory?: number; entries?: RankingEntryDto[] };
