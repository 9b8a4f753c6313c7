import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { LoadingIndicator } from './LoadingIndicator';
import { AppText } from '@/presentation/components/basics/AppText';
import { AppButton } from '@/presentation/components/buttons/AppButton';
import { moderateScale, spaces } from '@/presentation/theme';
import { useAppSelector } from '@/state/hooks';
import { useTexts } from '@/state/translation';

const WayOut = ({ onLeave }: { onLeave: () => void }) => {
  const { strings } = useTexts();
  const { bottom } = useSafeAreaInsets();
  return (
    <View
      style={{
        position: 'absolute',
        bottom: bottom + spaces.margin,
        left: spaces.margin,
        right: spaces.margin,
        gap: moderateScale(20),
      }}
    >
      <AppText role="alert" fontSize={15} lineHeight={22} textAlign="center">
        {strings('loading:p:slow')}
      </AppText>
      <AppButton variant="light" text={strings('loading:button:leave')} onClick={onLeave} />
    </View>
  );
};

/**
 * Covers the screen while `ui.isLoading` is set. With `onLeave` it says that loading takes long, and offers to stop.
 * `AppOverlays` gives system back the same meaning.
 */
export const LoadingModal = ({ onLeave }: { onLeave?: () => void }) => {
  const isLoading = useAppSelector((state) => state.ui.isLoading);
  return isLoading ? (
    <View accessibilityViewIsModal style={StyleSheet.absoluteFill}>
      <LoadingIndicator />
      {onLeave && <WayOut onLeave={onLeave} />}
    </View>
  ) : null;
};
