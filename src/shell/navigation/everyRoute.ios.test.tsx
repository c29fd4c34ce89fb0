import { act, screen } from '@testing-library/react-native';
import { startSingleScreenApp } from '@/platform/navigation';
import { openShell, settle } from '../testing';
import type { RouteName } from './routes';
import { routeNames, tabNames } from './screenTree';

jest.setTimeout(180_000);

/** What a link can hand over: nothing, or texts and numbers where a screen looks for records. */
const names = `ads answers args callback contest context detail form formValues handleCanGoBackUrl id
  item lineup lineupId gamesGroupingId onBeforePop onClose onCloseHandler onEnd onFailure onPickAnswer
  onSuccess pages post predictionId resultContext section selectedContestGroup selectedContestTemplate
  selectedLineupTemplate selectedTags source sportsId sportsPosition successCallback title url userId`;
const foreign = Object.fromEntries(names.split(/\s+/).map(name => [name, 'x']));

const isBelowTab = (name: RouteName) => !tabNames.includes(name);
// No tab takes a link to these.
const isModal = (name: RouteName) => name.startsWith('Modal.');

test.each([
  ['without parameters', routeNames.filter(isBelowTab), {}],
  ['with foreign ones', routeNames.filter(name => isBelowTab(name) && !isModal(name)), foreign],
])('every screen opens %s', async (_, routes, passProps) => {
  openShell();
  const crashed: RouteName[] = [];
  for (const route of routes) {
    await act(async () => startSingleScreenApp({ screen: route, passProps }));
    await settle();
    if (screen.queryByText('页面出错了')) crashed.push(route);
  }
  expect(crashed).toEqual([]);
});
