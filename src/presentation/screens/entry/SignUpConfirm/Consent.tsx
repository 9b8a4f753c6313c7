import { useState } from 'react';
import { AppText } from '@/presentation/components/basics/AppText';
import { InlineLink } from '@/presentation/components/basics/InlineLink';
import { PrivacyPolicyModal, TermsOfServiceModal } from '@/presentation/shared/legal';
import { useTexts } from '@/state/translation';

/** What the customer agrees to, with both documents behind links. */
export const Consent = () => {
  const { strings } = useTexts();
  const [open, setOpen] = useState<'terms' | 'privacy'>();
  const close = () => setOpen(undefined);
  return (
    <>
      <AppText fontSize={14} lineHeight={20}>
        {strings('signup_confirmation:p:fineprint_1')}{' '}
        <InlineLink onPress={() => setOpen('terms')}>
          {strings('signup_confirmation:p:fineprint_2')}
        </InlineLink>{' '}
        {strings('signup_confirmation:p:fineprint_3')}{' '}
        <InlineLink onPress={() => setOpen('privacy')}>
          {`${strings('signup_confirmation:p:fineprint_4')}.`}
        </InlineLink>
      </AppText>
      {open === 'terms' && <TermsOfServiceModal closeModalHandler={close} />}
      {open === 'privacy' && <PrivacyPolicyModal closeModalHandler={close} />}
    </>
  );
};
