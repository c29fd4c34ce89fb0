import { useState } from 'react';
import { useIsCovered } from '@/platform/navigation';
import type { ScreenProps } from '@/shell/navigation/routes';
import { useLoaded } from '@/shell/screen/useLoaded';
import { Loadable } from '@/ui/kit/feedback/Loadable';
import { useCommunityTab } from './useCommunityTab';

const loadPage = () => import('./CommunityPage').then(m => m.CommunityPage);

/**
 * The root of the community tab. It mounts when the app starts, so all of its visible content
 * is in `CommunityPage`, whose code and posts are fetched when the tab is first shown.
 */
export function CommunityLobby({ navigator, jump }: ScreenProps<'Community'>) {
  useCommunityTab(navigator, jump);
  const isCovered = useIsCovered();
  const [wasShown, setWasShown] = useState(false);
  if (!isCovered && !wasShown) setWasShown(true);

  const { code: Page, hasFailed, retry } = useLoaded(loadPage, wasShown);
  if (Page) return <Page navigator={navigator} jump={jump} />;
  if (!wasShown) return null;
  const status = hasFailed ? 'failure' : 'fetching';
  return <Loadable status={status} hasData={false} onRetry={retry} empty={null} />;
}
