/*
 * Renders `Touchable` into a real DOM page and sends it keyboard events, to check that the space
 * key presses roles other than button.
 */
import { act } from 'react';
import { Touchable } from './Touchable';

/**
 * `requireActual` loads the real module even where a mock is registered.
 */
const { createRoot } = jest.requireActual('react-dom/client');

test.each(['checkbox', 'radio', 'tab'] as const)('the space key presses a %s once', async role => {
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: true });
  const page = document.body.appendChild(document.createElement('main'));
  const onPress = jest.fn();
  // `root` is declared below, which works because `draw` is first called after that.
  const draw = (disabled: boolean) =>
    act(async () => root.render(<Touchable role={role} disabled={disabled} onPress={onPress} />));
  const root = createRoot(page);
  const hit = (key: string, repeat = false) =>
    act(async () => {
      const control = page.querySelector(`[role=${role}]`);
      control?.dispatchEvent(new KeyboardEvent('keydown', { key, repeat, bubbles: true }));
      control?.dispatchEvent(new KeyboardEvent('keyup', { key, bubbles: true }));
    });
  await draw(false);
  await hit(' ');
  // A held key sends repeats, which must not count as another press.
  await hit(' ', true);
  expect(onPress).toHaveBeenCalledTimes(1);
  await draw(true);
  await hit(' ');
  expect(onPress).toHaveBeenCalledTimes(1);
});
