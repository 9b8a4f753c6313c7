import { LinearGradient } from 'expo-linear-gradient';
import { AppText } from './AppText';
import { gradients, moderateScale } from '@/presentation/theme';

const vertical = {
  colors: [gradients.gold[0], ...gradients.gold],
  locations: [0, 0.35, 1],
} as const;
const diagonal = {
  colors: gradients.gold,
  start: { x: 0, y: 0 },
  end: { x: 1, y: 1 },
} as const;

/** Stands beside a name or, with `isOverCard`, on the upper edge of a card. */
export const RecommendedBadge = ({
  text,
  isOverCard = false,
  isDiagonal = false,
}: {
  text: string;
  isOverCard?: boolean;
  /** The gradient runs from corner to corner instead of downwards. */
  isDiagonal?: boolean;
}) => (
  <LinearGradient
    {...(isDiagonal ? diagonal : vertical)}
    style={{
      paddingHorizontal: moderateScale(8),
      paddingVertical: moderateScale(3),
      borderRadius: moderateScale(10),
      ...(isOverCard && {
        position: 'absolute',
        top: moderateScale(-5),
        right: moderateScale(10),
        zIndex: 1,
      }),
    }}
  >
    <AppText fontSize={8} mediumWeight>
      {text.toUpperCase()}
    </AppText>
  </LinearGradient>
);
