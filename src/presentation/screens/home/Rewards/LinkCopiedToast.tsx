import { useEffect, useEffectEvent } from 'react';
import { Animated } from 'react-native';
import { Notice, Pill } from './styles';
import { AppText } from '@/presentation/components/basics/AppText';
import { glide, useAnimatedValue } from '@/presentation/components/basics/motion';
import { colors } from '@/presentation/theme';
import { Announcement } from '@/presentation/components/basics/Announcement';

type LinkCopiedToastProps = {
  message: string;
  /** Called when it has faded out. */
  callbackFunc: () => void;
};

/** A short notice for iOS and browsers; Android shows its own toast. */
export const LinkCopiedToast = ({ message, callbackFunc }: LinkCopiedToastProps) => {
  const opacity = useAnimatedValue(0);
  const leave = useEffectEvent(callbackFunc);
  useEffect(() => {
    const showing = Animated.sequence([glide(opacity, 1), Animated.delay(700), glide(opacity, 0)]);
    showing.start(({ finished }) => finished && leave());
    return () => showing.stop();
  }, [opacity]);
  return (
    <Notice role="status" style={{ opacity }}>
      <Announcement text={message} />
      <Pill>
        <AppText fontSize={14} mediumWeight color={colors.white} textAlign="center">
          {message}
        </AppText>
      </Pill>
    </Notice>
  );
};
