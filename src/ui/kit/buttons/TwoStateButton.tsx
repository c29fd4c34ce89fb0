import { type ReactNode, type Ref, useImperativeHandle, useRef, useState } from 'react';
import { View } from 'react-native';
import { Touchable, type TouchableProps } from './Touchable';

export type TwoStateButtonHandle = { toggleState(): void };

type Props = Omit<TouchableProps, 'children' | 'onPress' | 'ref'> & {
  renderTrue?: () => ReactNode;
  renderFalse?: () => ReactNode;
  /** The state that it starts with. */
  status?: boolean;
  onPressHandler?: () => void;
  ref?: Ref<TwoStateButtonHandle>;
};

/** Shows one of two drawings and changes to the other with each tap. */
export function TwoStateButton(props: Props) {
  const { renderTrue, renderFalse, status = true, onPressHandler, ref, ...touchable } = props;
  const [isTrue, setIsTrue] = useState(status);
  const current = useRef(isTrue);
  current.current = isTrue;

  // The handler often folds something, which shall begin before the drawing changes.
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
