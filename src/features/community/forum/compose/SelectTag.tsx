import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useSelector } from 'react-redux';
import { ForumTagTable } from '@/foundation/codes/forum';
import { selectIsForumAdmin } from '@/service/selectors';
import type { ScreenProps } from '@/shell/navigation/routes';
import { Touchable } from '@/ui/kit/buttons/Touchable';
import { useToast } from '@/ui/kit/hooks/useToast';
import { ScrollPage } from '@/ui/kit/insets/ScrollPage';
import { colors, space, TOUCH_TARGET, text } from '@/ui/kit/theme';
import { TagChip } from '../TagChip';

/** The section's preset tag and four of the user's own. */
const MAX_TAGS = 5;

const tagOf = (id: number) => ForumTagTable.find(tag => tag.id === id);

/** Selects a new post's tags. `callback` runs on each change, so there is no confirm button. */
export function SelectTag({ selectedTags, callback }: ScreenProps<'Community.SelectTag'>) {
  const toast = useToast();
  const isAdmin = useSelector(selectIsForumAdmin);
  const [selectedTagIds, setSelectedTagIds] = useState(() =>
    (Array.isArray(selectedTags) ? selectedTags : []).map(
      tag => Number.parseInt(String(tag?.id), 10) || 0,
    ),
  );

  const toggle = (id: number) => {
    const isSelected = selectedTagIds.includes(id);
    if (!isSelected && selectedTagIds.length >= MAX_TAGS) return toast('最多选择4个标签');
    const ids = isSelected ? selectedTagIds.filter(other => other !== id) : [...selectedTagIds, id];
    setSelectedTagIds(ids);
    callback?.(ids.map(tagOf));
  };

  return (
    <ScrollPage contentContainerStyle={styles.page}>
      <Text style={styles.label}>已选</Text>
      <View style={styles.selected}>
        {selectedTagIds
          .map(tagOf)
          .map(tag =>
            tag ? <TagChip key={tag.id} name={tag.name} onRemove={() => toggle(tag.id)} /> : null,
          )}
      </View>
      <View style={styles.options}>
        {ForumTagTable.filter(({ adminOnly }) => isAdmin || !adminOnly).map(({ id, name }) => (
          <Touchable
            key={id}
            role="checkbox"
            aria-checked={selectedTagIds.includes(id)}
            style={styles.option}
            onPress={() => toggle(id)}
          >
            <TagChip name={name} isFilled={selectedTagIds.includes(id)} />
          </Touchable>
        ))}
      </View>
    </ScrollPage>
  );
}

const wrapping = { flexDirection: 'row', flexWrap: 'wrap', columnGap: space.s } as const;

const styles = StyleSheet.create({
  page: { padding: space.l },
  label: { ...text.body, color: colors.light.quiet },
  selected: { ...wrapping, rowGap: space.m, minHeight: 30, marginVertical: space.m },
  options: {
    ...wrapping,
    paddingTop: space.s,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: colors.light.line,
  },
  option: { height: TOUCH_TARGET, justifyContent: 'center' },
});
