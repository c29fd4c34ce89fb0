import { type ReactNode, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Provider } from 'react-redux';
import { legacy_createStore as createStore, type UnknownAction } from 'redux';
import { createRootReducer } from '@/service/rootReducer';
import { colors, space, text } from '@/ui/kit/theme';

export type Group = {
  /** Used in the group's URL and in the file names of its screenshots. */
  name: string;
  /** Pairs of a title and the element to render. */
  samples: [title: string, element: ReactNode][];
};

type Props = {
  ground?: 'dark' | 'light';
  /** For widgets that fill their parent. */
  height?: number;
  /** Dispatched to the sample's store before it renders. */
  actions?: UnknownAction[];
  children?: ReactNode;
};

/** The container of one sample, with its own store. */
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
