import { Platform } from 'react-native';
import { Touchable, type TouchableProps } from '@/presentation/components/buttons/Touchable';
import { formatWholeDay } from '@/domain/dates';

const isWeb = Platform.OS === 'web';

const passedOver = isWeb
  ? { tabIndex: -1 as const }
  : { accessible: false, focusable: false, 'aria-hidden': true };

type DayButtonProps = Omit<TouchableProps, 'disabled'> & {
  /** "YYYY-MM-DD". */
  day: string;
  /** Whether it can be chosen. */
  isOpen: boolean;
  isChosen?: boolean;
  /** Nothing more has to be chosen, though a tap still counts. */
  isDone?: boolean;
};

/**
 * One day of a calendar. Keyboards, switches and screen readers pass over the days that can't or needn't be chosen, so that
 * nobody steps through a year of them.
 */
export const DayButton = ({ day, isOpen, isChosen, isDone, onPress, ...rest }: DayButtonProps) => (
  <Touchable
    {...rest}
    {...(!isChosen && (isDone || !isOpen) && passedOver)}
    aria-label={formatWholeDay(day)}
    // Android takes the focus from what is disabled, and the day just chosen has it.
    disabled={!isOpen && (isWeb || !isChosen)}
    onPress={isOpen ? onPress : undefined}
  />
);
