/*
 * Shows one group of samples at a time under a menu of all groups. The address picks the first
 * group, a press in the menu changes `name`, and each render looks the group up by that name. The
 * sample keys contain the group's name, so a switch mounts the widgets anew instead of carrying
 * state over.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { AskHost } from '@/platform/ask';
import { useFonts } from '@/platform/useFonts';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { fonts } from '@/ui/kit/registries/fonts';
import { space, text } from '@/ui/kit/theme';
import { groups } from './groups';
import { Titled } from './Sample';

/**
 * Read once, on import. `?group=buttons` opens that group; without the parameter, or without a
 * `location`, this is null.
 */
const fromAddress = new URLSearchParams(globalThis.location?.search).get('group');

/** Every widget in its states. For development only: the app never opens it. */
export function Gallery() {
  const hasFonts = useFonts(fonts);
  const [name, setName] = useState(fromAddress ?? groups[0].name);
  if (!hasFonts) return null;
  // A name that no group has falls back to the first group.
  const group = groups.find(one => one.name === name) ?? groups[0];
  return (
    <ScrollView style={styles.page} testID="gallery">
      <View style={styles.menu}>
        {groups.map(one => (
          <Touchable key={one.name} style={styles.group} onPress={() => setName(one.name)}>
            <Text testID="group" style={[text.small, one === group && styles.open]}>
              {one.name}
            </Text>
          </Touchable>
        ))}
      </View>
      {group.samples.map(([title, element]) => (
        <Titled key={`${group.name} ${title}`} title={title}>
          {element}
        </Titled>
      ))}
      <AskHost />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#C9CCD6' },
  menu: { flexDirection: 'row', flexWrap: 'wrap', padding: space.xs },
  group: { padding: space.s },
  open: { fontWeight: 'bold', textDecorationLine: 'underline' },
});
