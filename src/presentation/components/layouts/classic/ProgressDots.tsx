import { View, type ViewStyle } from 'react-native';
import { AppText } from '@/presentation/components/basics/AppText';
import { ProgressIndicator } from '@/presentation/components/basics/ProgressIndicator';
import { LegacyColors } from '@/presentation/theme/legacyColors';
import { appWindow } from '@/presentation/theme/window';

const windowWidth = appWindow.width;

export type ProgressDotsProps = {
  length?: number;
  /** The last active step, counted from 0. */
  activeItem?: number;
  /** Usually whom the questions are about. */
  title?: string;
  isBar?: boolean;
  isSlider?: boolean;
  style?: ViewStyle;
};

/** The step indicator of a `ClassicNavBar`. A slider is half as wide as the screen, however many steps it has. */
export const ProgressDots = ({
  length = 0,
  activeItem = -1,
  title,
  isBar,
  isSlider,
  style,
}: ProgressDotsProps) => (
  // Grows from its own size, so that it stands in a row as well as in a header that is as high as its content.
  <View style={{ flexGrow: 1, flexShrink: 1, ...style }}>
    <ProgressIndicator
      type={isSlider ? 'slider' : isBar ? 'bar' : 'dot'}
      length={length}
      activeItem={activeItem + 1}
      dotSize={10}
      segmentWidth={Math.round(windowWidth / 2 / length)}
    />
    {title !== undefined && (
      <AppText fontSize={12} lineHeight={13} color={LegacyColors.greyMidDark} textAlign="center">
        {title}
      </AppText>
    )}
  </View>
);
