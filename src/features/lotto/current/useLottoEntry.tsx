import { useDispatch } from 'react-redux';
import { GENERAL_HTTP_ERROR } from '@/foundation/appConstants';
import { createUserLotto, getLatestLotto, getLottoDetail } from '@/service/endpoints/leaderboards';
import { toggleOverlayContainer } from '@/service/state/popupUI';
import { NOT_ENOUGH_FUNDS } from '@/shell/modals/show';
import { changeOf } from '@/shell/screen/changes';
import { usePaidRequest } from '@/shell/screen/usePaidRequest';
import { useToast } from '@/ui/kit/hooks/useToast';
import { LottoNoLineupView } from './LottoNoLineupView';

const NO_LINEUP = 952;
const ENTERED = '成功参加本轮最佳阵容评选';

/** Enters a period with one press. The server enters all of the user's lineups of that day. */
export function useLottoEntry(id: number | undefined, onCreateLineup: () => void) {
  const dispatch = useDispatch();
  const toast = useToast();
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
    doneText: ENTERED,
    // The page may fail to reload.
    onDone: () => toast(ENTERED),
    changes: [changeOf(getLatestLotto), changeOf(getLottoDetail, { id })],
    // Any other refusal means that the period has closed, or that another device has entered it.
    provesChange: ({ code }) => ![NO_LINEUP, NOT_ENOUGH_FUNDS].includes(Number(code)),
    onRefused: ({ code, message }) => {
      if (Number(code) !== NO_LINEUP) return toast(message || GENERAL_HTTP_ERROR);
      dispatch(toggleOverlayContainer({ visible: true, componentCreator: renderNoLineup }));
    },
    // A user can enter a period only once, so `participated` proves that this payment went through.
    onLost: async (read, { id }) => {
      const { participated } = await read(getLottoDetail, { id, expand: 'participated' });
      return participated ? {} : undefined;
    },
  });
  const enter = () => id !== undefined && send({ id, disableErrorInfo: true });
  return { enter, isBusy };
}
