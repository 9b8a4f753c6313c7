import { use, useEffect, type ReactNode } from 'react';
import { Animated, Easing, KeyboardAvoidingView, ScrollView } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CloseButton, Corner, FittingCard, Ground, LargeCard, Paper } from './styles';
import { DimmedContext } from '@/presentation/components/overlays/customModal';
import {
  useAnimatedValue,
  useEntrySpring,
  useNativeDriver,
} from '@/presentation/components/basics/motion';
import { shadow } from '@/presentation/components/basics/shadow';
import { moderateScale } from '@/presentation/theme';
import { isAndroid } from '@/presentation/theme/device';

type PopupFrameProps = {
  children?: ReactNode;
  /** Only the backdrop, with the content centred. */
  baseOnly?: boolean;
  /** A card as high as its content; otherwise it takes most of the screen. */
  modalWrapsContent?: boolean;
  /** Shows a close button in the card's corner. */
  onClose?: () => void;
  /** On Android, lets a `modalWrapsContent` card scroll when the keyboard leaves too little room. */
  keyboardAvoid?: boolean;
  keyboardVerticalOffset?: number;
};

const FramedCard = ({
  children,
  modalWrapsContent = false,
  onClose,
  keyboardAvoid,
  keyboardVerticalOffset = 0,
}: PopupFrameProps) => {
  const insets = useSafeAreaInsets();
  const scale = useEntrySpring();
  const closeScale = useAnimatedValue(0);
  useEffect(() => {
    Animated.timing(closeScale, {
      toValue: 1,
      delay: 150,
      duration: 500,
      easing: Easing.inOut(Easing.ease),
      useNativeDriver,
    }).start();
  }, [closeScale]);

  const Card = modalWrapsContent ? FittingCard : LargeCard;
  return (
    <KeyboardAvoidingView
      behavior="padding"
      keyboardVerticalOffset={keyboardVerticalOffset}
      style={{
        flex: 1,
        alignSelf: 'stretch',
        justifyContent: 'center',
        marginTop: insets.top,
        marginBottom: insets.bottom,
      }}
    >
      <Card style={{ transform: [{ scale }] }}>
        <Paper $fills={!modalWrapsContent} style={shadow(4, 0.1, moderateScale(12))}>
          {modalWrapsContent && keyboardAvoid && isAndroid ? (
            <ScrollView keyboardShouldPersistTaps="handled">{children}</ScrollView>
          ) : (
            children
          )}
          {onClose && (
            <Corner style={{ transform: [{ scale: closeScale }] }}>
              <CloseButton
                name="close"
                label="button:close"
                width={20}
                height={20}
                onPress={onClose}
              />
            </Corner>
          )}
        </Paper>
      </Card>
    </KeyboardAvoidingView>
  );
};

/** The dimmed backdrop of a popup, with a card around the content unless `baseOnly`. */
export const PopupFrame = ({ baseOnly, ...card }: PopupFrameProps) => (
  <Ground accessibilityViewIsModal $dims={!use(DimmedContext)}>
    {baseOnly ? card.children : <FramedCard {...card} />}
  </Ground>
);
