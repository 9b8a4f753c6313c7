import type { ReactNode } from 'react';
import { KeyboardAvoidingView, StyleSheet, View } from 'react-native';
import { DatePickerSheet, type DatePickerSheetProps } from './DatePickerSheet';
import { PriceBar } from './PriceBar';
import { StickyButton, type StickyButtonProps } from './StickyButton';
import { useBottomInset } from '@/presentation/hooks/useBottomInset';
import { LegacyColors } from '@/presentation/theme/legacyColors';
import { useAppSelector } from '@/state/hooks';

/** The props of the bottom zone that both classic layouts take. */
export type FixedButtonProps = {
  /** Without a text there is no button. */
  fixedButtonText?: string;
  /** Also the action of "Continue" in the price bar. */
  fixedButtonAction?: () => void;
  fixedButtonDisabled?: boolean;
  /** See `focusAfter` of `Touchable`. */
  fixedButtonFocusAfter?: string;
  /** A price from `convertToCurrency`. Shows the price bar in place of the button. */
  fixedButtonTextWithPrice?: string;
  /** Small text after the price, such as " / mo". */
  fixedButtonSuffixText?: string;
  /** Scrolls the focused field above the keyboard. The button rises with the keyboard in any case. */
  keyboardAvoid?: boolean;
  /** Stays in sight above the button, such as a `Callout` that says why it is disabled. */
  aboveButton?: ReactNode;
  datePickerDate?: DatePickerSheetProps['date'];
  /** Gets each picked date. With it, `toggleDateOpen` opens a picker of past days below the button. */
  datePickerAction?: DatePickerSheetProps['onDateChange'];
};

type BottomZoneProps = FixedButtonProps & {
  variant?: StickyButtonProps['variant'];
  vibration?: boolean;
  /** Lets the button float over the page, this far above its edge. */
  floatsAt?: number;
  /** Shows the button alone, and leaves it where it is when the keyboard comes. */
  staysDown?: boolean;
};

const styles = StyleSheet.create({
  zone: { zIndex: 20 },
  floating: { position: 'absolute', left: 0, right: 0 },
});

/** A home indicator fits below the button's label; a higher inset is Android's three buttons, which would cover it. */
const highestIndicator = 40;

export const BottomZone = ({
  fixedButtonText,
  fixedButtonAction,
  fixedButtonDisabled,
  fixedButtonFocusAfter,
  fixedButtonTextWithPrice,
  fixedButtonSuffixText,
  aboveButton,
  datePickerDate,
  datePickerAction,
  variant,
  vibration,
  floatsAt,
  staysDown,
}: BottomZoneProps) => {
  const bottom = useBottomInset();
  const isDatePickerActive = useAppSelector((state) => state.ui.datePickerActive);
  const price = staysDown ? undefined : fixedButtonTextWithPrice;
  const endsWithButton = Boolean(price || (fixedButtonText && floatsAt === undefined));
  const button = { onClick: fixedButtonAction, disabled: fixedButtonDisabled };
  return (
    <>
      {/* Android draws edge to edge, so it doesn't resize the window for the keyboard either. */}
      <KeyboardAvoidingView behavior="padding" enabled={!staysDown} style={styles.zone}>
        {aboveButton}
        {price ? (
          <PriceBar {...button} price={price} suffix={fixedButtonSuffixText} />
        ) : fixedButtonText ? (
          <View
            style={
              floatsAt !== undefined && [
                styles.floating,
                { bottom: Math.max(0, floatsAt - bottom) },
              ]
            }
          >
            <StickyButton
              {...button}
              text={fixedButtonText}
              focusAfter={fixedButtonFocusAfter}
              variant={variant}
              vibration={vibration}
            />
          </View>
        ) : null}
        {isDatePickerActive && datePickerAction && !staysDown && (
          <DatePickerSheet date={datePickerDate} onDateChange={datePickerAction} />
        )}
      </KeyboardAvoidingView>
      {(!endsWithButton || bottom > highestIndicator) && (
        <View style={{ height: bottom, backgroundColor: LegacyColors.white }} />
      )}
    </>
  );
};
