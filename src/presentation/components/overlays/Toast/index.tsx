import { useEffect, useState } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { slideIn } from './slideIn';
import { Banner, CloseButton, Message, Row, StatusIcon } from './styles';
import { Announcement } from '@/presentation/components/basics/Announcement';
import { AppText } from '@/presentation/components/basics/AppText';
import { Icon } from '@/presentation/components/basics/Icon';
import { colors, moderateScale } from '@/presentation/theme';
import { isLatestIphoneModel, statusBarHeight } from '@/presentation/theme/device';
import type { IconName } from '@/presentation/assets/icons';
import { SupportChat } from '@/services/supportChat';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { closeToastStatus, type ToastStatus } from '@/state/slices/ui';

const looks: Record<NonNullable<ToastStatus['toastStatus']>, { color: string; icon: IconName }> = {
  success: { color: colors.downy, icon: 'circlecheck' },
  info: { color: colors.downy, icon: 'connectagent' },
  warning: { color: colors.mySin, icon: 'circlewarning' },
  danger: { color: colors.torchRed, icon: 'trianglewarning' },
};

const belowStatusBar =
  moderateScale(statusBarHeight) + (isLatestIphoneModel ? moderateScale(15) : 0);

const ToastBanner = () => {
  const dispatch = useAppDispatch();
  const message = useAppSelector((state) => state.ui.toastMessage);
  const status = useAppSelector((state) => state.ui.toastStatus);
  // Newer phones have higher cut-outs than the banner was drawn for.
  const { top } = useSafeAreaInsets();
  const [slide] = useState(() => slideIn(() => dispatch(closeToastStatus())));

  useEffect(() => slide.show(), [slide, message, status]);
  useEffect(() => () => slide.stop(), [slide]);

  const openChat = () => {
    void SupportChat.openChat(dispatch);
    slide.leave();
  };

  const { color, icon } = looks[status ?? 'success'];
  return (
    <Banner
      role="alert"
      $color={color}
      style={{ opacity: slide.opacity, transform: [{ translateY: slide.offset }] }}
    >
      <Announcement text={message} />
      <Row style={{ paddingTop: Math.max(belowStatusBar, top) }}>
        <StatusIcon>
          <Icon name={icon} width={20} height={20} resizeMode="contain" />
        </StatusIcon>
        <Message
          role={status === 'info' ? 'button' : undefined}
          disabled={status !== 'info'}
          onPress={openChat}
        >
          <AppText fontSize={14} lineHeight={16} mediumWeight color={colors.white}>
            {message}
          </AppText>
        </Message>
        <CloseButton
          name="close"
          label="button:close"
          width={15}
          height={15}
          color={colors.white}
          onPress={() => slide.leave()}
        />
      </Row>
    </Banner>
  );
};

/** The app's one way to say that something worked or failed: `showDanger` and `showSuccess` raise it from anywhere. */
export const Toast = () =>
  useAppSelector((state) => state.ui.toastActive) ? <ToastBanner /> : null;
