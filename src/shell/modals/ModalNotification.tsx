import type { AlertConfig } from '@/foundation/records';
import { NoticeButton } from './NoticeButton';
import { NoticeCard } from './NoticeCard';

type Props = Partial<AlertConfig> & { onCloseHandler: () => void };

/** A message with one button. A tap outside the card closes it too. */
export function ModalNotification(props: Props) {
  const { onCloseHandler, text, textButton = 'OK，知道了', textBubble = 'INFO' } = props;
  return (
    <NoticeCard text={text} badge={textBubble} onClose={onCloseHandler}>
      <NoticeButton label={textButton} onPress={onCloseHandler} />
    </NoticeCard>
  );
}

/** Content for the overlay. */
export const modalNotificationCreator = (close: () => void, alert: Partial<AlertConfig>) => (
  <ModalNotification {...alert} onCloseHandler={close} />
);
