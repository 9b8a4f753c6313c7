import type { ReactNode } from 'react';
import { KeyboardAvoidingView, StyleSheet, View } from 'react-native';
import { PriceBar } from './PriceBar';
import { StickyButton, type StickyButtonProps } from './StickyButton';
import { useBottomInset } from '@/presentation/hooks/useBottomInset';
import { LegacyColors } from '@/presentation/theme/legacyColors';

/** What the older pages say of the button at their lower edge. */
export type FixedButtonProps = {
  /** Without a text there is no button. */
  fixedButtonText?: string;
  /** Also of "Continue" beside a price. */
  fixedButtonAction?: () => void;
  fixedButtonDisabled?: boolean;
  /** A price as `convertToCurrency` writes it: it takes one half of the edge, "Continue" the other. */
  fixedButtonTextWithPrice?: string;
  /** Stands small after the price, such as " / mo". */
  fixedButtonSuffixText?: string;
  /** Scrolls the focused field above the keyboard. The button rises with the keyboard in any case. */
  keyboardAvoid?: boolean;
  /** Stays in sight above the button, such as a `Callout` that says why it is disabled. */
  aboveButton?: ReactNode;
};

type BottomZoneProps = FixedButtonProps & {
  variant?: StickyButtonProps['variant'];
  /** Lets the button float over the page, this far above its edge. */
  floatsAt?: number;
  /** Leaves the button where it is when the keyboard comes. */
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
  fixedButtonTextWithPrice,
  fixedButtonSuffixText,
  aboveButton,
  variant,
  floatsAt,
  staysDown,
}: BottomZoneProps) => {
  const bottom = useBottomInset();
  const endsWithButton = Boolean(
    fixedButtonTextWithPrice || (fixedButtonText && floatsAt === undefined),
  );
  const button = { onClick: fixedButtonAction, disabled: fixedButtonDisabled };
  return (
    <>
      {/* Android draws edge to edge, so it doesn't resize the window for the keyboard either. */}
      <KeyboardAvoidingView behavior="padding" enabled={!staysDown} style={styles.zone}>
        {aboveButton}
        {fixedButtonTextWithPrice ? (
          <PriceBar {...button} price={fixedButtonTextWithPrice} suffix={fixedButtonSuffixText} />
        ) : fixedButtonText ? (
          <View
            style={
              floatsAt !== undefined && [
                styles.floating,
                { bottom: Math.max(0, floatsAt - bottom) },
              ]
            }
          >
            <StickyButton {...button} text={fixedButtonText} variant={variant} />
          </View>
        ) : null}
      </KeyboardAvoidingView>
      {(!endsWithButton || bottom > highestIndicator) && (
        <View style={{ height: bottom, backgroundColor: LegacyColors.white }} />
      )}
    </>
  );
};
