import type { ReactNode } from 'react';
import { View } from 'react-native';
import { layers } from '@/presentation/components/basics/layers';
import { IconButton } from '@/presentation/components/buttons/IconButton';
import { ViewZoom } from '@/presentation/components/basics/ViewZoom';
import { colors, moderateScale, spaces } from '@/presentation/theme';
import { appWindow } from '@/presentation/theme/window';

const { width, height } = appWindow;
const corner = moderateScale(50);

type StepCardProps = {
  /** What a screen reader calls the step. */
  name: string;
  onClose: () => void;
  children: ReactNode;
};

/** One step of the checkout: a large card over the summary. */
export const StepCard = ({ name, onClose, children }: StepCardProps) => (
  <View style={[layers.fill, { justifyContent: 'center' }]}>
    <ViewZoom>
      <View
        role="dialog"
        aria-modal
        aria-label={name}
        style={{
          width: width - 2 * spaces.margin,
          height: height - 120,
          alignSelf: 'center',
          padding: moderateScale(20),
          borderRadius: moderateScale(12),
          backgroundColor: colors.white,
        }}
      >
        <IconButton
          name="close"
          label="button:close"
          width={18}
          height={18}
          onPress={onClose}
          style={{
            position: 'absolute',
            top: 0,
            right: 0,
            zIndex: 1,
            width: corner,
            height: corner,
            alignItems: 'center',
            justifyContent: 'center',
          }}
        />
        {children}
      </View>
    </ViewZoom>
  </View>
);
