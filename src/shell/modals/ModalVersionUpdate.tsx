import type { ReleaseConfig } from '@/foundation/records';
import { links } from '@/platform/links';
import { NoticeButton } from './NoticeButton';
import { NoticeCard } from './NoticeCard';

type Props = { release: ReleaseConfig; onClose: () => void };

/** Announces a newer version of the app. A mandatory update can't be dismissed. */
function ModalVersionUpdate({ release, onClose }: Props) {
  const { mandatoryUpdate, updateDesc, updateUrl } = release;
  const update = () => {
    if (updateUrl) links.open(updateUrl);
  };
  if (mandatoryUpdate) {
    return (
      <NoticeCard badge="更新" text={updateDesc || '为了您更好的体验 ，我们需要您更新到最新版本~'}>
        <NoticeButton label="立即更新" onPress={update} />
      </NoticeCard>
    );
  }
  return (
    <NoticeCard badge="更新" text={updateDesc || '有新的版本可以更新哦~'} onClose={onClose}>
      <NoticeButton isQuiet label="暂不更新" onPress={onClose} />
      <NoticeButton label="现在更新" onPress={update} />
    </NoticeCard>
  );
}

/** Content for the overlay. */
export const modalNotificationVersionUpdateCreator = (
  close: () => void,
  release: ReleaseConfig,
) => <ModalVersionUpdate release={release} onClose={close} />;
