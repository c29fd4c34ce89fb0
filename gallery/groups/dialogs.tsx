/*
 * Exports the gallery group for dialogs and the image picker. Two samples place a dialog inside a
 * frame of fixed height, with one style for the box and one for its text. The picker has nothing
 * to show until its button is pressed, so its sample is a bare button, and the callback ignores
 * the result.
 */
import { Text, View } from 'react-native';
import { Button } from '@/ui/kit/buttons/Button';
import { SubmitFooter } from '@/ui/kit/buttons/SubmitFooter';
import { DialogContainer } from '@/ui/kit/feedback/DialogContainer';
import { pickImage } from '@/ui/kit/pictures/pickImage';
import { colors, space, text } from '@/ui/kit/theme';
import { type Group, Sample } from '../Sample';
import { paragraph } from '../samples';

/**
 * `as const` keeps '85%' as a literal; widened to `string`, it would not fit the type of a style's
 * width.
 */
const box = { width: '85%', backgroundColor: colors.dark.card } as const;
/**
 * In a style array later entries win, so this colour replaces one set by `text.body`. It has to
 * stay readable on the dark card of `box`, even though the samples use a light ground.
 */
const body = [text.body, { color: colors.dark.text, padding: space.xl }];

export const dialogs: Group = {
  name: 'dialogs',
  samples: [
    [
      'DialogContainer with a cross',
      <Sample key="" height={260} ground="light">
        <DialogContainer showCloseButton contentStyle={box}>
          <Text style={body}>{paragraph}</Text>
        </DialogContainer>
      </Sample>,
    ],
    [
      'DialogContainer without one',
      <Sample key="" height={200} ground="light">
        <DialogContainer contentStyle={box}>
          <Text style={body}>确定要退出吗？</Text>
          <SubmitFooter isInCard>
            <Button>取消</Button>
            <Button>确定</Button>
          </SubmitFooter>
        </DialogContainer>
      </Sample>,
    ],
    [
      'pickImage',
      <View key="" style={{ height: 54 }}>
        <Button
          onPress={() =>
            pickImage(
              {
                title: '选择图片',
              },
              () => {},
            )
          }
        >
          选择图片
        </Button>
      </View>,
    ],
  ],
};
