import { View, type ViewStyle } from 'react-native';
import { colors, moderateScale } from '@/presentation/theme';
import { useTexts } from '@/state/translation';

export type ProgressIndicatorConfig = {
  type?: 'dot' | 'bar' | 'slider';
  /** Number of steps. */
  length?: number;
  /** The step that the customer is at, counted from 1. */
  activeItem?: number;
};

type Place = { isActive: boolean; isFirst: boolean; isLast: boolean };
type Sizes = { dotSize: number; segmentWidth: number };

const outlined = (isActive: boolean, width: number, height: number, radius: number): ViewStyle => ({
  width: moderateScale(width),
  height: moderateScale(height),
  borderRadius: moderateScale(radius),
  borderWidth: moderateScale(2),
  borderColor: colors.persianRose,
  marginHorizontal: moderateScale(5),
  backgroundColor: isActive ? colors.persianRose : colors.white,
});

const looks: Record<
  NonNullable<ProgressIndicatorConfig['type']>,
  (place: Place, sizes: Sizes) => ViewStyle
> = {
  dot: ({ isActive }, { dotSize }) => outlined(isActive, dotSize, dotSize, 20),
  bar: ({ isActive }) => outlined(isActive, 40, 5, 5),
  slider: ({ isActive, isFirst, isLast }, { segmentWidth }) => {
    const left = isFirst ? moderateScale(4) : 0;
    const right = isLast ? moderateScale(4) : 0;
    return {
      width: segmentWidth,
      height: moderateScale(5),
      backgroundColor: colors.persianRose,
      opacity: isActive ? 1 : 0.15,
      borderTopLeftRadius: left,
      borderBottomLeftRadius: left,
      borderTopRightRadius: right,
      borderBottomRightRadius: right,
    };
  },
};

type ProgressIndicatorProps = ProgressIndicatorConfig & {
  dotSize?: number;
  /** The width of one segment of the slider, in points. */
  segmentWidth?: number;
};

export const ProgressIndicator = ({
  type = 'dot',
  length = 1,
  activeItem = 0,
  dotSize = 8,
  segmentWidth = 20,
}: ProgressIndicatorProps) => {
  const { strings } = useTexts();
  return (
    <View
      accessible
      role="progressbar"
      aria-label={strings('p:step')}
      aria-valuemin={0}
      aria-valuemax={length}
      aria-valuenow={Math.min(activeItem, length)}
      style={{
        flexDirection: 'row',
        width: '100%',
        height: 40,
        alignItems: 'center',
        justifyContent: 'center',
      }}
    >
      {Array.from({ length }, (_, index) => {
        const place = {
          isActive: index < activeItem,
          isFirst: index === 0,
          isLast: index === length - 1,
        };
        return <View key={index} style={looks[type](place, { dotSize, segmentWidth })} />;
      })}
    </View>
  );
};
