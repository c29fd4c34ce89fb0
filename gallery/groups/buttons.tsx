/*
 * Shows the button widgets, along with menus, selectors and a tree that are used with them, as one
 * group for the gallery. The data and the elements are created once, on import, but a widget
 * mounts only when the gallery shows this group. No sample passes a press handler, so a widget can
 * change only through state of its own.
 */
import { Text } from 'react-native';
import { Button } from '@/ui/kit/buttons/Button';
import { MenuBtn } from '@/ui/kit/buttons/MenuBtn';
import { OutlinedButton } from '@/ui/kit/buttons/OutlinedButton';
import { RoundButton } from '@/ui/kit/buttons/RoundButton';
import { SubmitFooter } from '@/ui/kit/buttons/SubmitFooter';
import { TwoStateButton } from '@/ui/kit/buttons/TwoStateButton';
import { RadioButtonGroup } from '@/ui/kit/forms/RadioButtonGroup';
import { Selector } from '@/ui/kit/forms/Selector';
import { TreeView } from '@/ui/kit/list/TreeView';
import { Icon } from '@/ui/kit/pictures/Icon';
import { IonIcon } from '@/ui/kit/pictures/IonIcon';
import { TabStyleMenu } from '@/ui/kit/tabs/TabStyleMenu';
import { colors, text } from '@/ui/kit/theme';
import { Row } from '../Row';
import { type Group, Sample } from '../Sample';
import { longName } from '../samples';

/**
 * The keys are the positions 0, 1 and 2, so `activeKey={1}` below marks 进行中.
 */
const tabs = ['未开始', '进行中', '已结束'].map((textLabel, key) => ({ key, textLabel }));
/**
 * Size and colour shared by the choices that have a label; each spreads it.
 */
const choice = { buttonStyle: { width: 96, height: 40 }, textStyle: { color: colors.action } };
/**
 * 864e5 ms are 24 hours. The time is fixed on import and doesn't move on while the gallery stays
 * open.
 */
const tomorrow = new Date(Date.now() + 864e5).toISOString();
/**
 * 9e6 ms are two and a half hours, which gives a start time much nearer than the one above.
 */
const soon = new Date(Date.now() + 9e6).toISOString();
/**
 * One entry for each state of a cell: two with start times, one disabled, one with nothing but a
 * key for the empty cell, and one whose label is too long. `targetValue="cba"` selects the second
 * by its `value`, not by its key.
 */
const choices = [
  { key: 1, value: 'nba', textLabel: 'NBA', ...choice, earliestStartTime: tomorrow },
  { key: 2, value: 'cba', textLabel: 'CBA', ...choice, earliestStartTime: soon },
  { key: 3, value: 'epl', textLabel: '英超', disabled: true, ...choice },
  { key: -1 },
  { key: 5, value: 'long', textLabel: longName, ...choice },
];
/**
 * A line height equal to the height centres the single line, and `numberOfLines` keeps a long
 * label from making the row taller. The label is also the key, so labels within one tree have to
 * differ. Heights of 40 and 60 let the tree show rows of unequal size.
 */
const row = (height: number, label: string) => (
  <Text
    key={label}
    numberOfLines={1}
    style={[text.body, { height, lineHeight: height, color: colors.dark.text }]}
  >
    {label}
  </Text>
);

/**
 * The empty keys are enough because each element becomes the only child of its titled container,
 * which carries the key that counts. Titles therefore have to be unique within the group. Samples
 * that begin with `SubmitFooter` have no `Sample` around them, and so neither a store nor a ground
 * from it.
 */
export const buttons: Group = {
  name: 'buttons',
  samples: [
    [
      'SubmitFooter with Button',
      <SubmitFooter key="">
        <Button />
        <Button disabled>已满员</Button>
      </SubmitFooter>,
    ],
    [
      'Button, long',
      <SubmitFooter key="">
        <Button>{longName}</Button>
      </SubmitFooter>,
    ],
    [
      'TabStyleMenu, MenuBtn',
      <Sample key="">
        <Row>
          <TabStyleMenu items={tabs} activeKey={1} />
        </Row>
        <Row>
          <MenuBtn item={{ key: 1, textLabel: '篮球' }} />
          <MenuBtn item={{ key: 2, textLabel: '电竞', disabled: true }} />
        </Row>
      </Sample>,
    ],
    [
      'RadioButtonGroup: start times, disabled, an empty cell, long',
      <Sample key="" ground="light">
        <RadioButtonGroup
          items={choices}
          targetValue="cba"
          containerWidth="100%"
          itemWidth="33%"
          buttonContainerStyle={{ marginVertical: 8 }}
          showRadioButton
        />
      </Sample>,
    ],
    [
      'Selector, Icon, IonIcon',
      <Sample key="">
        <Row>
          <Selector isSelected checkIconRadius={10} iconSize={12} />
          <Selector checkIconRadius={10} iconSize={12} />
          {(['angle-left', 'search', 'star', 'sort-amount-desc', 'minus-circle'] as const).map(
            name => (
              <Icon key={name} name={name} size={20} color={colors.accent} />
            ),
          )}
          <IonIcon name="ios-basketball-outline" size={20} color={colors.prize} />
          <IonIcon name="ios-football-outline" size={20} color={colors.prize} />
        </Row>
      </Sample>,
    ],
    [
      'TwoStateButton over a TreeView',
      <Sample key="">
        <Row>
          <TwoStateButton
            renderTrue={() => <Text style={{ color: colors.accent }}>展开</Text>}
            renderFalse={() => <Text style={{ color: colors.accent }}>收起</Text>}
          />
        </Row>
        <TreeView expand lineWidth={25}>
          {row(40, 'NBA 锦标赛')}
          {row(40, longName)}
          {row(60, '英超 入门赛')}
        </TreeView>
      </Sample>,
    ],
    [
      'OutlinedButton',
      <SubmitFooter key="">
        <OutlinedButton>取消</OutlinedButton>
        <OutlinedButton>{longName}</OutlinedButton>
      </SubmitFooter>,
    ],
    [
      'RoundButton',
      <Sample key="">
        <Row>
          <RoundButton label="登录" />
        </Row>
      </Sample>,
    ],
  ],
};
