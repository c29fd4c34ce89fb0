import { type ReactNode, type Ref, useCallback, useImperativeHandle } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { selectUiShownFlags } from '@/service/selectors';
import { setUiShownFlag } from '@/service/state/commonUI';
import { Touchable } from './Touchable';

export type OneTimeFloatingButtonHandle = { onDismiss(): void };

type Props = {
  /** The key under which the device stores that this tip was dismissed. */
  uiStateKey: string;
  /** The keys of tips that must be dismissed before this one appears. */
  dependencyUiStateKeys?: readonly string[];
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
  'aria-label'?: string;
  ref?: Ref<OneTimeFloatingButtonHandle>;
};

/** A tip that floats over a screen until it is tapped, and is never shown again. */
export function OneTimeFloatingButton(props: Props) {
  const { uiStateKey, dependencyUiStateKeys = [] } = props;
  const shown = useSelector(selectUiShownFlags);
  const dispatch = useDispatch();
  const onDismiss = useCallback(() => {
    dispatch(setUiShownFlag(uiStateKey));
  }, [dispatch, uiStateKey]);
  useImperativeHandle(props.ref, () => ({ onDismiss }), [onDismiss]);

  if (!shown || shown.includes(uiStateKey)) return null;
  if (!dependencyUiStateKeys.every(key => shown.includes(key))) return null;
  return (
    <View style={[styles.floating, props.style]}>
      <Touchable aria-label={props['aria-label'] ?? '知道了'} onPress={onDismiss}>
        {props.children}
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({ floating: { position: 'absolute' } });
