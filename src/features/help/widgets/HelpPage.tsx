/*
 * Lays out a help page: a scrolling column with one card per section and the footer below, plus an
 * optional button that returns to the top. Scroll events set a flag, the flag shows the button,
 * and the button scrolls through the ref, which in turn brings the offset back to 0 and hides it.
 */
import { type ReactNode, useMemo, useRef, useState } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type ScrollView,
  View,
} from 'react-native';
import { ScrollPage } from '@/ui/kit/insets/ScrollPage';
import type { Section } from '../content/blocks';
import { helpStyles } from '../helpTheme';
import { BackToTopButton } from './BackToTopButton';
import { Blocks } from './Blocks';
import { HelpSection } from './HelpSection';
import { SmallPrintContext } from './Sentence';

/**
 * Section titles serve as React keys, so they must differ within a page.
 */
type Props = { sections: Section[]; renderFooter: () => ReactNode; hasBackToTop?: boolean };

export function HelpPage({ sections, renderFooter, hasBackToTop }: Props) {
  const scroll = useRef<ScrollView>(null);
  const [showBackToTopButton, setShowBackToTopButton] = useState(false);
  // Setting the same boolean again changes nothing, so the page re-renders when the offset leaves
  // or reaches 0, not on each event.
  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
    setShowBackToTopButton(nativeEvent.contentOffset.y > 0);

  // Memoised, so that showing the back-to-top button doesn't re-render the cards during a scroll.
  const cards = useMemo(
    () =>
      sections.map(({ icon, isTinted, title, isSmallPrint = false, blocks }) => (
        <HelpSection
          key={title}
          icon={icon}
          iconStyle={isTinted && helpStyles.tinted}
          title={title}
        >
          <SmallPrintContext value={isSmallPrint}>
            <Blocks blocks={blocks} />
          </SmallPrintContext>
        </HelpSection>
      )),
    [sections],
  );

  // Without `hasBackToTop` no handler is attached, so the flag stays false and the button never
  // appears. The button sits outside the scroll view and so keeps its place.
  return (
    <View style={helpStyles.page}>
      <ScrollPage
        ref={scroll}
        onScroll={hasBackToTop ? onScroll : undefined}
        scrollEventThrottle={16}
      >
        {cards}
        {renderFooter()}
      </ScrollPage>
      {showBackToTopButton ? (
        <BackToTopButton onPress={() => scroll.current?.scrollTo({ y: 0 })} />
      ) : null}
    </View>
  );
}
