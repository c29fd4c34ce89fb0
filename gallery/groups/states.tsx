/*
 * Shows the feedback views for waiting, failure and emptiness, on dark and light grounds and with
 * short and long texts. Some views are driven by props alone. The loading indicator and the error
 * message instead depend on state, which the sample sets through the actions handed to its
 * wrapper. The sample list is written out first, with one part generated from status names, and
 * then wrapped into a group.
 */
import { StyleSheet, Text } from 'react-native';
import { toggleErrorInfo, toggleLoadingMask } from '@/service/state/commonUI';
import { AsyncComponent } from '@/ui/kit/appearing/AsyncComponent';
import { NoEntries } from '@/ui/kit/contest/lists/NoEntries';
import { NoMembers } from '@/ui/kit/contest/lists/NoMembers';
import { ErrorInfo } from '@/ui/kit/feedback/ErrorInfo';
import { Loadable } from '@/ui/kit/feedback/Loadable';
import { Loading } from '@/ui/kit/feedback/Loading';
import { NoData, NoDataTheme } from '@/ui/kit/feedback/NoData';
import { RetryView } from '@/ui/kit/feedback/RetryView';
import { icons } from '@/ui/kit/registries/icons';
import { type Group, Sample } from '../Sample';
import { longName, nothing, paragraph } from '../samples';

/**
 * Absolute, so the indicator takes no part in the layout; the sample's own height has to make room
 * for it.
 */
const centred = { position: 'absolute', alignSelf: 'center', top: 30 } as const;
/**
 * `text` is `unknown` on purpose of the samples below, one of which passes the number 500 where a
 * string is usual. The result is an array because `actions` takes a list.
 */
const toast = (text: unknown) => [toggleErrorInfo({ visible: true, text })];

/**
 * `ErrorInfo` gets no props here, so its message can reach it only through the action of its
 * sample. The three `Loadable` samples at the end differ only in `status`: with `hasData` false in
 * each, they show what appears in place of the children. `as const` keeps the status names as
 * literal types instead of widening them to `string`.
 */
const samples: Group['samples'] = [
  [
    'Loading',
    <Sample key="" height={100} actions={[toggleLoadingMask(true)]}>
      <Loading style={centred} />
    </Sample>,
  ],
  [
    'ErrorInfo',
    <Sample key="" height={70} ground="light" actions={toast('复制成功')}>
      <ErrorInfo />
    </Sample>,
  ],
  [
    'ErrorInfo, long',
    <Sample key="" height={140} actions={toast(paragraph)}>
      <ErrorInfo />
    </Sample>,
  ],
  [
    'ErrorInfo, not a text',
    <Sample key="" height={70} actions={toast(500)}>
      <ErrorInfo />
    </Sample>,
  ],
  [
    'AsyncComponent',
    <Sample key="" height={90}>
      <AsyncComponent fetching style={StyleSheet.absoluteFill} />
    </Sample>,
  ],
  [
    'NoData, dark',
    <Sample key="" height={240}>
      <NoData theme={NoDataTheme.Dark} imageSource={icons.trophy} text="暂无进行中的比赛" />
    </Sample>,
  ],
  [
    'NoData, light, two long texts',
    <Sample key="" height={280} ground="light">
      <NoData
        theme={NoDataTheme.Light}
        imageSource={icons.trophy}
        text={longName}
        subText={longName}
      />
    </Sample>,
  ],
  [
    'NoEntries',
    <Sample key="" height={180}>
      <NoEntries pageName="进行中" />
    </Sample>,
  ],
  [
    'NoMembers',
    <Sample key="" ground="light" height={180}>
      <NoMembers />
    </Sample>,
  ],
  [
    'RetryView, dark',
    <Sample key="" height={260}>
      <RetryView onRetry={nothing} />
    </Sample>,
  ],
  [
    'RetryView, light, long message',
    <Sample key="" height={300} ground="light">
      <RetryView ground="light" message={paragraph} onRetry={nothing} />
    </Sample>,
  ],
  ...(['fetching', 'failure', 'success'] as const).map((status): Group['samples'][0] => [
    `Loadable, ${status} without data`,
    <Sample key="" height={240}>
      <Loadable status={status} hasData={false} empty="暂无订单" onRetry={nothing}>
        <Text />
      </Loadable>
    </Sample>,
  ]),
];

export const states: Group = { name: 'states', samples };
