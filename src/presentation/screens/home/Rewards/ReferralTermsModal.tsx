import { LegalDocumentModal, LegalText } from '../../../components/LegalDocuments';
import { Spacer } from '../../../components/Spacer';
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
