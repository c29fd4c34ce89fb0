import { type ReactNode, useDeferredValue, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { PictureSource } from '@/foundation/records';
import type { BaseScreenProps } from '@/shell/navigation/routes';
import { RetryView } from '@/ui/kit/feedback/RetryView';
import { colors } from '@/ui/kit/theme';
import type { ContestInfoContext, ContestInfoFooterContext } from './context';
import { InfoFooter } from './InfoFooter';
import { InfoHeader } from './InfoHeader';
import { CHAT_TAB, InfoTabs } from './InfoTabs';
import { useFullScreenChat } from './useFullScreenChat';

type Props = Pick<BaseScreenProps, 'navigator' | 'jump'> & {
  context: ContestInfoContext;
  /** Without it there is no footer. */
  footerContext?: ContestInfoFooterContext;
  disableReuseButton?: boolean;
  /** Whether a free contest is offered with a video. */
  offersVideos?: boolean;
  sportsId?: number;
  /** Marks the user's own row among the participants. */
  userId?: number;
  tbg?: PictureSource;
  createRightButton?: () => ReactNode;
  /** Set when the contest could not be loaded. */
  onRetry?: () => void;
  /** Drawn over everything: the host's dialogs. */
  children?: ReactNode;
};

/** A contest before the user enters it: its games, its prizes, who takes part, and the chat. */
export function ContestInfoBody(props: Props) {
  const { navigator, context, footerContext, sportsId, onRetry } = props;
  const isThere = !!context.startTime;
  // The header is there at once, and the pages under it a moment later.
  const hasPages = useDeferredValue(isThere);
  const [tabIndex, setTabIndex] = useState(0);
  const fullScreen = useFullScreenChat(navigator);
  const isFullScreen = isThere && fullScreen.hideContestInfo;
  return (
    <View style={styles.page}>
      {isFullScreen ? null : (
        <InfoHeader
          navigator={navigator}
          sportsId={sportsId}
          tbg={props.tbg}
          context={context}
          createRightButton={props.createRightButton}
        />
      )}
      <View style={styles.pages}>
        {isThere && hasPages ? (
          <InfoTabs
            navigator={navigator}
            jump={props.jump}
            context={context}
            sportsId={sportsId}
            userId={props.userId}
            index={tabIndex}
            onIndexChange={setTabIndex}
            fullScreen={fullScreen}
          />
        ) : null}
        {onRetry ? <RetryView ground="light" onRetry={onRetry} /> : null}
      </View>
      {isThere && footerContext && tabIndex !== CHAT_TAB ? (
        <InfoFooter
          {...footerContext}
          status={context.status}
          entryFee={context.entryFee}
          disableReuseButton={props.disableReuseButton ?? false}
          offersVideos={props.offersVideos ?? false}
        />
      ) : null}
      {props.children}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.light.card },
  pages: { flex: 1 },
});
