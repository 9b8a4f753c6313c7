import { useRef, useState } from 'react';
import { Keyboard, View } from 'react-native';
import { Face } from './Face';
import type { FaceProps } from './faces';
import { AppButton } from '@/presentation/components/buttons/AppButton';
import { AppText } from '@/presentation/components/basics/AppText';
import { IconButton } from '@/presentation/components/buttons/IconButton';
import { Spacer } from '@/presentation/components/basics/Spacer';
import { useSubmit } from '@/presentation/hooks/useSubmit';
import { colors, moderateScale } from '@/presentation/theme';
import { payments } from '@/platform/payments';
import type { CardEntryHandle, CardToken } from '@/platform/payments/types';
import { saveCard } from '@/services/checkout/saveCard';
import { useTexts } from '@/state/translation';

/** The number, expiry date and code stay inside the payment service's own field. */
export const AddCard = ({ closeModal, setActiveSide, actionButtonCallback }: FaceProps) => {
  const { strings } = useTexts();
  const entry = useRef<CardEntryHandle>(null);
  const [isComplete, setComplete] = useState(false);

  const save = useSubmit(async (token: Promise<CardToken>) => {
    if (await saveCard(await token)) actionButtonCallback();
  });
  const add = () => {
    const token = entry.current?.makeToken();
    if (token) void save(token);
    // The token is under way: the field may go.
    closeModal();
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
      <payments.CardEntry
        ref={entry}
        borderColor={colors.downy}
        labels={{
          number: strings('quote_payment:p:cc_number_text'),
          expiry: strings('quote_payment:p:cc_expiry_mmyy_text'),
          code: strings('quote_payment:p:cc_cvc_text'),
        }}
        onChange={(isValid) => {
          setComplete(isValid);
          if (isValid) Keyboard.dismiss();
        }}
      />
      <Spacer height={20} />
      <AppButton
        text={strings('quote_payment:button:add_card')}
        disabled={!isComplete}
        onClick={add}
      />
    </Face>
  );
};
