import { buttons } from './groups/buttons';
import { chat } from './groups/chat';
import { contestCards, contestChoice, contestSpeed } from './groups/contestCards';
import { contestDetails } from './groups/contestDetails';
import { contestMarks } from './groups/contestMarks';
import { dialogs } from './groups/dialogs';
import { forms } from './groups/forms';
import { forum } from './groups/forum';
import { friendContests } from './groups/friendContests';
import { guessGames } from './groups/guessGames';
import { icons } from './groups/icons';
import { lists } from './groups/lists';
import { lottery } from './groups/lottery';
import { pagedLists } from './groups/pagedLists';
import { pictures } from './groups/pictures';
import { slideAside } from './groups/slideAside';
import { speed } from './groups/speed';
import { states } from './groups/states';
import { tabs } from './groups/tabs';
import { lineupGroups } from './lineup';
import { lobbyGroups } from './lobby';
import type { Group } from './Sample';

/** The gallery's groups. To add one, write its file in `groups/` and list it here. */
export const groups: Group[] = [
  states,
  buttons,
  forms,
  pictures,
  icons,
  lists,
  pagedLists,
  tabs,
  slideAside,
  dialogs,
  speed,
  contestCards,
  contestChoice,
  contestMarks,
  contestDetails,
  contestSpeed,
  forum,
  ...lineupGroups,
  ...lobbyGroups,
  guessGames,
  friendContests,
  chat,
  lottery,
];
