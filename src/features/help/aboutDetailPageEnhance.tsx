import type { ComponentType, ReactNode } from 'react';
import type { BaseScreenProps } from '@/shell/navigation/routes';
import { FeedbackFooter } from './widgets/FeedbackFooter';

export type FooterProps = { renderFooter: () => ReactNode };

/** Gives a help page `renderFooter`, with which it ends its scroll view. */
export function aboutDetailPageEnhance<Params>(Page: ComponentType<Params & FooterProps>) {
  return function AboutDetailPage(props: Params & BaseScreenProps) {
    const renderFooter = () => <FeedbackFooter onMore={() => props.jump('Setting.Feedbacks')} />;
    return <Page {...props} renderFooter={renderFooter} />;
  };
}
