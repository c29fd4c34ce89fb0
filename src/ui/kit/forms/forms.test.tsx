import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Keyboard } from 'react-native';
import { setFormState, setVCodeCountDown } from '@/service/state/auth';
import { renderWithStore } from '../testing/renderWithStore';
import { ButtonVCode } from './ButtonVCode';
import { FieldSecureText } from './FieldSecureText';
import { BasicNonEmptyValidator, Form } from './Form';
import { NumberSelector } from './NumberSelector';
import { RadioButtonGroup } from './RadioButtonGroup';

describe('NumberSelector', () => {
  const field = () => screen.getByLabelText('acc-txt-number-selector');
  const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

  test('stays between min and max and shows the last accepted value', () => {
    const onChange = jest.fn();
    render(<NumberSelector min={1} max={5} defaultValue={4} unitLabel="注" onChange={onChange} />);
    expect(screen.getByText('注/ 5')).toBeOnTheScreen();
    press('增加');
    expect(screen.getByRole('button', { name: '增加' })).toBeDisabled();
    fireEvent.changeText(field(), '9');
    fireEvent.changeText(field(), 'x');
    expect(field().props.value).toBe('5');
    expect(onChange.mock.calls).toEqual([[5]]);
  });

  test('an emptied field counts as 0, even below min, and shows 0 on blur', () => {
    const onChange = jest.fn();
    render(<NumberSelector min={1} defaultValue={3} onChange={onChange} />);
    fireEvent.changeText(field(), '');
    expect(onChange).toHaveBeenLastCalledWith(0);
    expect(field().props.value).toBe('');
    fireEvent(field(), 'blur');
    expect(field().props.value).toBe('0');
  });
});

describe('ButtonVCode', () => {
  test('requests a code for the typed number and is then disabled for a minute', () => {
    const { sent, dispatch } = renderWithStore(
      <ButtonVCode validatePhone={phone => (phone ? undefined : '请输入手机号')} />,
    );
    const button = screen.getByLabelText('acc-btn-vcode');
    fireEvent.press(button);
    expect(sent).toEqual([]);
    dispatch(setFormState({ phone: '13800138000' }));
    fireEvent.press(button);
    expect(sent.slice(1)).toMatchObject([
      { type: 'getVerifyCode', payload: { phone: 13800138000 } },
      { type: 'setVCodeCountDown', payload: 60 },
    ]);
    expect(screen.getByText('(60秒)重新获取')).toBeOnTheScreen();
    expect(button).toBeDisabled();
    dispatch(setVCodeCountDown(0));
    expect(screen.getByText('获取验证码')).toBeOnTheScreen();
  });
});

test('the eye shows and masks the password', () => {
  render(<FieldSecureText placeholder="密码" />);
  const isMasked = () => screen.getByPlaceholderText('密码').props.secureTextEntry;
  expect(isMasked()).toBe(true);
  fireEvent.press(screen.getByRole('button', { name: '显示密码' }));
  expect(isMasked()).toBe(false);
  fireEvent.press(screen.getByRole('button', { name: '隐藏密码' }));
  expect(isMasked()).toBe(true);
});

test('a form reports its whole value, and Enter in a multiline field dismisses the keyboard', () => {
  const onChange = jest.fn();
  const dismiss = jest.spyOn(Keyboard, 'dismiss');
  const type = [
    { id: 'name', placeholder: '姓名' },
    { id: 'address', placeholder: '地址', multiline: true },
  ];
  render(<Form type={type} value={{ name: '李雷' }} onChange={onChange} />);
  const address = screen.getByPlaceholderText('地址');
  fireEvent.changeText(address, '北京');
  expect(onChange).toHaveBeenCalledWith({ name: '李雷', address: '北京' });
  const enter = { nativeEvent: { key: 'Enter' } };
  fireEvent(screen.getByPlaceholderText('姓名'), 'keyPress', enter);
  expect(dismiss).not.toHaveBeenCalled();
  fireEvent(address, 'keyPress', enter);
  expect(dismiss).toHaveBeenCalled();
});

test.each([
  [undefined, false],
  ['   ', false],
  [' a ', true],
])('%p is filled in: %p', (text, isFilled) => expect(BasicNonEmptyValidator(text)).toBe(isFilled));

describe('RadioButtonGroup', () => {
  const items = [
    { key: 1, value: { order: 'ASC' }, textLabel: '升序' },
    { key: -1 },
    { key: 3, value: { order: 'DESC' }, textLabel: '降序' },
    { key: 4, textLabel: '停用', disabled: true },
  ];
  const radio = (name: string) => screen.getByRole('radio', { name });

  test('the value wins over the index, and a press reports whether the item was active', () => {
    const onPressHandler = jest.fn();
    render(
      <RadioButtonGroup
        items={items}
        initIndex={0}
        targetValue={{ order: 'DESC' }}
        onPressHandler={onPressHandler}
      />,
    );
    expect(screen.getAllByRole('radio')).toHaveLength(3);
    expect(radio('降序')).toBeChecked();
    fireEvent.press(radio('停用'));
    fireEvent.press(radio('升序'));
    expect(onPressHandler.mock.calls).toEqual([[items[0], 0, false]]);
    expect(radio('升序')).toBeChecked();
    expect(radio('降序')).not.toBeChecked();
  });

  test('a start within twelve hours is counted down', async () => {
    const inHours = (hours: number) => new Date(Date.now() + hours * 36e5).toISOString();
    const { rerender } = render(
      <RadioButtonGroup items={[{ ...items[0], earliestStartTime: inHours(11.5) }]} />,
    );
    await act(async () => {});
    expect(screen.queryByText(/\d\d:\d\d/)).toBeNull();
    rerender(<RadioButtonGroup items={[{ ...items[0], earliestStartTime: inHours(13) }]} />);
    expect(screen.getByText(/^\d\d:\d\d$/)).toBeOnTheScreen();
  });
});
