import { KeyboardAvoidingView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { PriceBar } from './PriceBar';
import { StickyButton, type StickyButtonProps } from './StickyButton';
import { isIOS } from '@/presentation/theme/device';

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
  /** Keeps the focused field and the button above the keyboard. */
  keyboardAvoid?: boolean;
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

/** The line for gestures fits below a label, a bar with the phone's own buttons would cover it. */
const clearOfPhoneButtons = (inset: number) => (inset > 40 ? inset : 0);

export const BottomZone = ({
  fixedButtonText,
  fixedButtonAction,
  fixedButtonDisabled,
  fixedButtonTextWithPrice,
  fixedButtonSuffixText,
  keyboardAvoid,
  variant,
  floatsAt,
  staysDown,
}: BottomZoneProps) => {
  const { bottom } = useSafeAreaInsets();
  const button = { onClick: fixedButtonAction, disabled: fixedButtonDisabled };
  return (
    <KeyboardAvoidingView
      behavior="padding"
      enabled={!staysDown && (isIOS || keyboardAvoid)}
      style={[styles.zone, { marginBottom: clearOfPhoneButtons(bottom) }]}
    >
      {fixedButtonTextWithPrice ? (
        <PriceBar {...button} price={fixedButtonTextWithPrice} suffix={fixedButtonSuffixText} />
      ) : fixedButtonText ? (
        <View style={floatsAt !== undefined && [styles.floating, { bottom: floatsAt }]}>
          <StickyButton {...button} text={fixedButtonText} variant={variant} />
        </View>
      ) : null}
    </KeyboardAvoidingView>
  );
};
