/*
 * Drives the panel the way its owner does: it opens it through the imperative handle, picks a fee
 * and a sort field, closes it without confirming and opens it again. The marks must survive that
 * round trip, and 确定 must send exactly those choices.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { renderWithStore } from '@/ui/kit/testing/renderWithStore';
import {
  ContestFilterPanel,
  type ContestFilterPanelHandle,
  FilterExpandTypes,
} from './ContestFilterPanel';

const press = (role: 'button' | 'radio', name: string) =>
  fireEvent.press(screen.getByRole(role, { name }));

test('a reopened panel marks the unconfirmed choices, which are those it would apply', () => {
  const panel = createRef<ContestFilterPanelHandle>();
  const onRefine = jest.fn();
  renderWithStore(
    <ContestFilterPanel
      ref={panel}
      sportsId={1}
      refinement={{}}
      onRefine={onRefine}
      onSportsIdChanged={jest.fn()}
    />,
  );
  const open = () =>
    act(() => panel.current?.toggleFilterExpandType(FilterExpandTypes.FilterAndSort));
  open();
  expect(screen.getByRole('radio', { name: '全部' })).toBeChecked();
  press('radio', '0 - 3');
  press('radio', '胜率');
  press('button', '关闭');
  expect(onRefine).not.toHaveBeenCalled();

  // The closed panel rendered null, so this is a newly mounted form that can take its marks only
  // from the panel's ref.
  open();
  // One fee and one sort field. No direction was picked, so none is marked.
  expect(screen.getAllByRole('radio', { checked: true })).toHaveLength(2);
  expect(screen.getByRole('radio', { name: '0 - 3' })).toBeChecked();
  expect(screen.getByRole('radio', { name: '胜率' })).toBeChecked();
  press('button', '确定');
  expect(onRefine).toHaveBeenCalledWith({
    fee: [0, 3],
    field: 'winningPercentage',
    onlyShowNotFull: false,
  });
});
