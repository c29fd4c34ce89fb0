import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { wechatAccount } from '@/features/account';
import { bindWechatUser } from '@/service/endpoints/account';
import { getUserInfo } from '@/service/endpoints/user';
import { callSocialNetworkApi } from '@/service/sagaActions';
import { selectUserInfo } from '@/service/selectors';
import { useRequest } from '@/shell/screen/useRequest';
import { useSubmit } from '@/shell/screen/useSubmit';
import { useIsMounted } from '@/ui/kit/hooks/useIsMounted';
import { useStableCallback } from '@/ui/kit/hooks/useStableCallback';

/**
 * Returns a function that runs `onBound` once the user has a bound WeChat account. Without one, it
 * authorises through WeChat, binds the account and refetches the user. A step that fails shows its
 * toast and ends the flow.
 */
export function useWechatBinding(onBound: () => void): () => void {
  const dispatch = useDispatch();
  const isMounted = useIsMounted();
  const { wechatUser } = useSelector(selectUserInfo);
  const [isReadingUser, setIsReadingUser] = useState(false);

  const binding = useSubmit(bindWechatUser, { onDone: () => setIsReadingUser(true) });
  useRequest(getUserInfo, isReadingUser ? { refreshing: true } : undefined, {
    keepResult: true,
    onFailure: () => setIsReadingUser(false),
    onSuccess: () => {
      setIsReadingUser(false);
      onBound();
    },
  });

  return useStableCallback(() => {
    if (binding.isBusy || isReadingUser) return;
    if (wechatUser) return onBound();
    const { platform, functionName, args, read } = wechatAccount;
    const callback = (result: Parameters<typeof read>[0]) => {
      const code = read(result)?.code;
      if (code && isMounted()) binding.send({ code });
    };
    dispatch(
      callSocialNetworkApi({ type: platform, functionName, args: args(), onSuccess: { callback } }),
    );
  });
}
