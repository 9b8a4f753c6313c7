import { LegalDocumentModal, LegalText } from '@/presentation/shared/legal';
import { Spacer } from '@/presentation/components/basics/Spacer';
import { useTexts } from '@/state/translation';

export const ReferralTermsModal = ({ closeModalHandler }: { closeModalHandler: () => void }) => {
  const { strings } = useTexts();
  return (
    <LegalDocumentModal
      title={strings('intro:p:terms_referral')}
      buttonText={strings('button:got_it')}
      onClose={closeModalHandler}
      bottomContent={
        <>
          <LegalText>{strings('intro_terms_referral_ca:p:text')}</LegalText>
          <Spacer height={20} />
        </>
      }
    />
  );
};
