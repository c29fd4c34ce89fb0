import { useEffect } from 'react';
import { AnalyticsInstance } from '@/foundation/startup';
import type { ScreenProps } from '@/shell/navigation/routes';
import { PostPage } from './PostPage';

/** One forum post with its comments. Without the post's id the page stays empty. */
export function Post({
  post: { uniqueId, title },
  jump,
  navigator,
}: ScreenProps<'Community.Post'>) {
  useEffect(() => {
    AnalyticsInstance.trackEvent('community', 'posts', { label: title || 'post-title', value: 1 });
  }, [title]);
  return uniqueId ? <PostPage uniqueId={uniqueId} jump={jump} navigator={navigator} /> : null;
}
