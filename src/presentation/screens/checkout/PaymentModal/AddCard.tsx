import { View } from 'react-native';
import { Face } from './Face';
import type { FaceProps } from './faces';
import { AppText } from '@/presentation/components/basics/AppText';
import { IconButton } from '@/presentation/components/buttons/IconButton';
import { Spacer } from '@/presentation/components/basics/Spacer';
import { CardForm } from '@/presentation/shared/cards/CardForm';
import { colors, moderateScale } from '@/presentation/theme';
import { saveCard } from '@/services/checkout/saveCard';
import { useAppDispatch } from '@/state/hooks';
import { updateCardSelectedForPayment } from '@/state/slices/payment';
import { useTexts } from '@/state/translation';

/** The back of the payment picker: saves a new card and chooses it for the purchase. */
export const AddCard = ({ closeModal, setActiveSide, actionButtonCallback }: FaceProps) => {
  const { strings } = useTexts();
  const dispatch = useAppDispatch();

  const add = async (token: string) => {
    closeModal();
    dispatch(updateCardSelectedForPayment(await saveCard(token)));
    actionButtonCallback();
  };

  const band = moderateScale(60);
  return (
    <Face name={strings('quote_payment:p:cc_details_text')}>
      <View
        style={{
          position: 'absolute',
          top: 0,
          left: 0,
          right: 0,
          height: band,
          zIndex: 1,
          paddingHorizontal: moderateScale(50),
          alignItems: 'center',
          justifyContent: 'center',
          backgroundColor: colors.greyXDark,
        }}
      >
        <AppText fontSize={14} color={colors.white} textAlign="center">
          {strings('quote_payment:p:cc_details_text')}
        </AppText>
        <IconButton
          name="arrowleft"
          label="button:go_back"
          width={20}
          height={18}
          color={colors.white}
          onPress={() => setActiveSide('front')}
          style={{ position: 'absolute', left: moderateScale(15) }}
        />
      </View>
      <View style={{ height: band }} />
      <AppText role="heading" fontSize={18} mediumWeight textAlign="center">
        {strings('quote_payment:p:title')}
      </AppText>
      <Spacer height={15} />
      <CardForm onToken={add} />
    </Face>
  );
};
