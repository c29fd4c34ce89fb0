import type { ComponentType, ReactNode } from 'react';
import type { BaseScreenProps } from '@/shell/navigation/routes';
import { FeedbackFooter } from './widgets/FeedbackFooter';

type FooterProps = { renderFooter: () => ReactNode };

/** Passes a help page the `renderFooter` prop, which renders the feedback footer. */
export function aboutDetailPageEnhance<Params>(Page: ComponentType<Params & FooterProps>) {
  return function AboutDetailPage(props: Params & BaseScreenProps) {
    const renderFooter = () => <FeedbackFooter onMore={() => props.jump('Setting.Feedbacks')} />;
    return <Page {...props} renderFooter={renderFooter} />;
  };
}
