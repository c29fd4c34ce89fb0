import { type ReactNode, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Provider } from 'react-redux';
import { legacy_createStore as createStore, type UnknownAction } from 'redux';
import { createRootReducer } from '@/service/rootReducer';
import { colors, space, text } from '@/ui/kit/theme';

export type Group = {
  /** Short: it is the address of the group and the name of its pictures. */
  name: string;
  /** The first entry of each pair says what is shown, the second draws it. */
  samples: [title: string, element: ReactNode][];
};

type Props = {
  ground?: 'dark' | 'light';
  /** For widgets that fill what they are given. */
  height?: number;
  /** Brings the store of this sample into the state that it shows. */
  actions?: UnknownAction[];
  children?: ReactNode;
};

/** The place of one widget, with a store of its own. */
export function Sample({ ground = 'dark', height, actions = [], children }: Props) {
  const [store] = useState(() => {
    const made = createStore(createRootReducer());
    for (const action of actions) made.dispatch(action);
    return made;
  });
  return (
    <Provider store={store}>
      <View style={[styles.place, { height, backgroundColor: colors[ground].ground }]}>
        {children}
      </View>
    </Provider>
  );
}

export function Titled({ title, children }: { title: string; children: ReactNode }) {
  return (
    <View style={styles.sample}>
      <Text style={styles.title}>{title}</Text>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  sample: { marginBottom: space.l },
  title: { ...text.small, color: '#444', paddingHorizontal: space.s, paddingBottom: space.xs },
  place: { overflow: 'hidden' },
});
