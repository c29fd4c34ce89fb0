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
  /** The footer renders only when this is set. */
  footerContext?: ContestInfoFooterContext;
  disableReuseButton?: boolean;
  /** Whether a free contest may offer a rewarded video. */
  offersVideos?: boolean;
  sportsId?: number;
  /** Highlights the user's own row among the participants. */
  userId?: number;
  tbg?: PictureSource;
  createRightButton?: () => ReactNode;
  /** Set when the contest could not be loaded. */
  onRetry?: () => void;
  /** The host screen's dialogs, rendered on top. */
  children?: ReactNode;
};

/**
 * The layout of a contest's detail: header, tabs (games, prizes, participants, chat) and footer.
 */
export function ContestInfoBody(props: Props) {
  const { navigator, context, footerContext, sportsId, onRetry } = props;
  const isLoaded = !!context.startTime;
  // The header renders first; the heavier tabs follow in a deferred render.
  const hasPages = useDeferredValue(isLoaded);
  const [tabIndex, setTabIndex] = useState(0);
  const fullScreen = useFullScreenChat(navigator);
  const isFullScreen = isLoaded && fullScreen.hideContestInfo;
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
        {isLoaded && hasPages ? (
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
      {isLoaded && footerContext && tabIndex !== CHAT_TAB ? (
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
