import { View, type ViewStyle } from 'react-native';
import { colors, moderateScale } from '../theme';
import { useTexts } from '@/state/translation';

export type ProgressIndicatorConfig = {
  type?: 'dot' | 'bar' | 'slider';
  /** Number of steps. */
  length?: number;
  /** The step that the customer is at, counted from 1. */
  activeItem?: number;
};

const outlined = (width: number, height: number, borderRadius: number): ViewStyle => ({
  width: moderateScale(width),
  height: moderateScale(height),
  borderRadius: moderateScale(borderRadius),
  borderWidth: moderateScale(2),
  borderColor: colors.persianRose,
  marginHorizontal: moderateScale(5),
});
const filled = (isActive: boolean) => ({
  backgroundColor: isActive ? colors.persianRose : colors.white,
});

type Place = { isActive: boolean; isFirst: boolean; isLast: boolean };

const looks: Record<
  NonNullable<ProgressIndicatorConfig['type']>,
  (place: Place) => ViewStyle | ViewStyle[]
> = {
  dot: ({ isActive }) => [outlined(8, 8, 20), filled(isActive)],
  bar: ({ isActive }) => [outlined(40, 5, 5), filled(isActive)],
  slider: ({ isActive, isFirst, isLast }) => {
    const left = isFirst ? moderateScale(4) : 0;
    const right = isLast ? moderateScale(4) : 0;
    return {
      width: 20,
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

export const ProgressIndicator = ({
  type = 'dot',
  length = 1,
  activeItem = 0,
}: ProgressIndicatorConfig) => {
  const { strings } = useTexts();
  return (
    <View
      role="progressbar"
      aria-label={strings('p:step')}
      aria-valuemin={0}
      aria-valuemax={length}
      aria-valuenow={activeItem}
      style={{
        flexDirection: 'row',
        width: '100%',
        height: 40,
        alignItems: 'center',
        justifyContent: 'center',
      }}
    >
      {Array.from({ length }, (_, index) => (
        <View
          key={index}
          style={looks[type]({
            isActive: index < activeItem,
            isFirst: index === 0,
            isLast: index === length - 1,
          })}
        />
      ))}
    </View>
  );
};
