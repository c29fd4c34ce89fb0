import { useDispatch } from 'react-redux';
import { createUserLotto, getLottoDetail } from '@/service/endpoints/leaderboards';
import { toggleOverlayContainer } from '@/service/state/popupUI';
import { usePaidRequest } from '@/shell/screen/usePaidRequest';
import { LottoNoLineupView } from './LottoNoLineupView';

const NO_LINEUP = 952;

type Handlers = { onEntered: () => void; onCreateLineup: () => void };

/** Enters a period with one press. The server enters all of the user's lineups of that day. */
export function useLottoEntry({ onEntered, onCreateLineup }: Handlers) {
  const dispatch = useDispatch();
  const renderNoLineup = (close: () => void) => (
    <LottoNoLineupView
      closeHandler={close}
      onPressHandler={() => {
        onCreateLineup();
        close();
      }}
    />
  );

  const { send, isBusy } = usePaidRequest(createUserLotto, {
    doneText: '成功参加本轮最佳阵容评选',
    onDone: onEntered,
    onRefused: ({ code }) => {
      if (Number(code) !== NO_LINEUP) return;
      dispatch(toggleOverlayContainer({ visible: true, componentCreator: renderNoLineup }));
    },
    // A user can enter a period only once, so `participated` proves that this payment went through.
    onLost: async (read, { id }) => {
      const { participated } = await read(getLottoDetail, { id, expand: 'participated' });
      return participated ? {} : undefined;
    },
  });
  return { enter: (id: number) => send({ id, disableErrorInfo: true }), isBusy };
}
