import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useBottomInset } from '@/presentation/hooks/useBottomInset';
import { colors } from '@/presentation/theme';
import { isLatestIphoneModel, isTablet } from '@/presentation/theme/device';

type SafeAreaWrapperProps = {
  children?: ReactNode;
  backgroundColor?: string;
  /** The colour of the band behind the home indicator. */
  backgroundBottomColor?: string;
  enableSafeAreaViewBottom?: boolean;
};

export const SafeAreaWrapper = ({
  children,
  backgroundColor = colors.background,
  backgroundBottomColor = colors.background,
  enableSafeAreaViewBottom = false,
}: SafeAreaWrapperProps) => {
  const { top, left, right } = useSafeAreaInsets();
  const bottom = useBottomInset();
  const band = Math.max(bottom, isLatestIphoneModel || isTablet ? 35 : 0);
  return (
    <View style={{ flex: 1, paddingTop: top, paddingLeft: left, paddingRight: right }}>
      <View style={StyleSheet.absoluteFill}>
        <View style={{ flex: 1, backgroundColor }} />
        <View style={{ height: band, backgroundColor: backgroundBottomColor }} />
      </View>
      <View style={{ flex: 1, marginBottom: enableSafeAreaViewBottom ? bottom : 0 }}>
        {children}
      </View>
    </View>
  );
};
