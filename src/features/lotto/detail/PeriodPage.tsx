import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import type { LottoDto } from '@/foundation/records';
import type { Loaded } from '@/shell/screen/useRequest';
import { RetryView } from '@/ui/kit/feedback/RetryView';
import { ScrollPage } from '@/ui/kit/insets/ScrollPage';
import { MyLineupsBar } from '../lineups/MyLineupsBar';

type Props = { period: Loaded<LottoDto>; children: ReactNode };

/** The body of both detail screens. A user who entered the period also gets the lineups footer. */
export function PeriodPage({ period: { data: lotto, status, reload }, children }: Props) {
  // While the request is in flight, the screen's loading mask is shown.
  if (!lotto) return status === 'failure' ? <RetryView onRetry={reload} /> : null;
  return (
    <>
      <ScrollPage contentContainerStyle={styles.content}>{children}</ScrollPage>
      {lotto.participated ? <MyLineupsBar lotto={lotto} /> : null}
    </>
  );
}

const styles = StyleSheet.create({ content: { flexGrow: 1 } });
