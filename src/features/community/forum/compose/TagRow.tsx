import { memo } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import type { TagSelection } from '@/foundation/records';
import { space } from '@/ui/kit/theme';
import { TagChip } from '../TagChip';

type Props = { tags: TagSelection; onChange: (tags: TagSelection) => void };

/** The tags of the post that is being written. A "#" chip is the placeholder for none. */
export const TagRow = memo(function TagRow({ tags, onChange }: Props) {
  const chips = tags.flatMap(tag =>
    tag?.name ? (
      <TagChip
        key={tag.name}
        name={tag.name}
        onRemove={() => onChange(tags.filter(other => other !== tag))}
      />
    ) : (
      []
    ),
  );
  return (
    <ScrollView
      horizontal
      keyboardShouldPersistTaps="always"
      showsHorizontalScrollIndicator={false}
      style={styles.row}
      contentContainerStyle={styles.chips}
    >
      {chips.length ? chips : <TagChip name="#" />}
    </ScrollView>
  );
});

const styles = StyleSheet.create({
  row: { flexGrow: 0, flexShrink: 0, height: 30 },
  chips: { alignItems: 'center', gap: space.s, paddingHorizontal: space.l },
});
