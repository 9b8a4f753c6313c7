import { useState } from 'react';
import { AppText } from '@/presentation/components/basics/AppText';
import { PrivacyPolicyModal, TermsOfServiceModal } from '@/presentation/shared/legal';
import { colors } from '@/presentation/theme';
import { useTexts } from '@/state/translation';

const Link = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <AppText
    role="link"
    fontSize={14}
    mediumWeight
    color={colors.persianRose}
    textDecorationLine="underline"
    onPress={onPress}
  >
    {text}
  </AppText>
);

/** What the customer agrees to, with both documents behind links. */
export const Consent = () => {
  const { strings } = useTexts();
  const [open, setOpen] = useState<'terms' | 'privacy'>();
  const close = () => setOpen(undefined);
  return (
    <>
      <AppText fontSize={14} lineHeight={20}>
        {strings('signup_confirmation:p:fineprint_1')}{' '}
        <Link
          text={strings('signup_confirmation:p:fineprint_2')}
          onPress={() => setOpen('terms')}
        />{' '}
        {strings('signup_confirmation:p:fineprint_3')}{' '}
        <Link
          text={`${strings('signup_confirmation:p:fineprint_4')}.`}
          onPress={() => setOpen('privacy')}
        />
      </AppText>
      {open === 'terms' && <TermsOfServiceModal closeModalHandler={close} />}
      {open === 'privacy' && <PrivacyPolicyModal closeModalHandler={close} />}
    </>
  );
};
