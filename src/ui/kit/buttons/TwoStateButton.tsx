import { type ReactNode, type Ref, useImperativeHandle, useRef, useState } from 'react';
import { View } from 'react-native';
import { Touchable, type TouchableProps } from './Touchable';

type TwoStateButtonHandle = { toggleState(): void };

type Props = Omit<TouchableProps, 'children' | 'onPress' | 'ref'> & {
  renderTrue?: () => ReactNode;
  renderFalse?: () => ReactNode;
  /** The initial state. */
  status?: boolean;
  onPressHandler?: () => void;
  ref?: Ref<TwoStateButtonHandle>;
};

/** A button that toggles between two views on each press. */
export function TwoStateButton(props: Props) {
  const { renderTrue, renderFalse, status = true, onPressHandler, ref, ...touchable } = props;
  const [isTrue, setIsTrue] = useState(status);
  const current = useRef(isTrue);
  current.current = isTrue;

  // Toggle on the next frame, so that an animation started by `onPressHandler` begins first.
  const toggleState = () => {
    const next = !current.current;
    requestAnimationFrame(() => setIsTrue(next));
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: it reads the state when called
  useImperativeHandle(ref, () => ({ toggleState }), []);

  if (!renderTrue || !renderFalse) return <View />;
  return (
    <Touchable
      {...touchable}
      onPress={() => {
        toggleState();
        onPressHandler?.();
      }}
    >
      {isTrue ? renderTrue() : renderFalse()}
    </Touchable>
  );
}
