import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { IconButton } from '@/presentation/components/buttons/IconButton';
import { moderateScale, moderateScaleUnrounded } from '@/presentation/theme';
import { baseMargin, isTablet } from '@/presentation/theme/device';
import { LegacyColors } from '@/presentation/theme/legacyColors';
import { appWindow } from '@/presentation/theme/window';

const { width, height } = appWindow;
export const panelMargin = moderateScaleUnrounded(baseMargin);

const styles = StyleSheet.create({
  panel: {
    width: width - (isTablet ? 4 : 2) * panelMargin,
    maxHeight: height - 120,
    borderRadius: moderateScale(16),
    overflow: 'hidden',
    backgroundColor: LegacyColors.white,
  },
  close: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: Math.max(50, moderateScale(50)),
    aspectRatio: 1,
    alignItems: 'center',
    justifyContent: 'center',
  },
});

type PanelProps = { name: string; onClose?: () => void; children: ReactNode };

/** The white panel of a policy's popups. It scrolls when the screen is too short for it. */
export const Panel = ({ name, onClose, children }: PanelProps) => (
  <View role="dialog" aria-modal aria-label={name} style={styles.panel}>
    <ScrollView alwaysBounceVertical={false} keyboardShouldPersistTaps="handled">
      {children}
    </ScrollView>
    {onClose && (
      <IconButton
        name="close"
        label="button:close"
        width={16}
        height={16}
        color={LegacyColors.grey}
        onPress={onClose}
        style={styles.close}
      />
    )}
  </View>
);
