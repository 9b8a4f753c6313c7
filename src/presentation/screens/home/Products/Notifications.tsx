import { useEffect, useEffectEvent } from 'react';
import { useOnReturn } from '@/presentation/hooks/useOnReturn';
import { SupportChat } from '@/services/supportChat';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { updateToastStatus } from '@/state/slices/ui';
import { useTexts } from '@/state/translation';

const pauseBeforeCount = 1000;

/** Keeps the customer in touch with the support chat for as long as home exists. */
export const Notifications = () => {
  const { strings } = useTexts();
  const dispatch = useAppDispatch();
  const token = useAppSelector((state) => state.userAppInfo.token);
  const chatToken = useAppSelector((state) => state.userAppInfo.zendeskToken);

  const signIn = useEffectEvent(() => SupportChat.init(dispatch, chatToken));
  useEffect(() => {
    if (token) signIn();
  }, [token]);
  useOnReturn(() => {
    setTimeout(() => void SupportChat.getUnreadMessageCount(dispatch), pauseBeforeCount);
  });

  const showReply = useEffectEvent(({ name, text }: { name?: string; text?: string }) => {
    if (!name || !text) return;
    dispatch(
      updateToastStatus({
        toastActive: true,
        toastStatus: 'info',
        toastMessage: strings('contact:p:replied', false, { name, text }),
      }),
    );
  });
  useEffect(() => {
    if (!chatToken) return;
    const stop = [
      SupportChat.registerNotificationReceivedForeground(showReply, dispatch),
      SupportChat.registerNotificationReceivedBackground(dispatch),
    ];
    return () => stop.forEach((end) => end());
  }, [chatToken, dispatch]);

  return null;
};
