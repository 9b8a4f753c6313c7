import { Fragment } from 'react';
import { documents, paragraphsOf, type LegalDocument } from './documents';
import { LegalDocumentModal } from './LegalDocumentModal';
import { AppText } from '@/presentation/components/basics/AppText';
import { Spacer } from '@/presentation/components/basics/Spacer';
import { useAppSelector } from '@/state/hooks';
import { useTexts } from '@/state/translation';

export { FinePrint, FinePrintView } from './FinePrint';
export { LegalDocumentModal };

/** A paragraph of any document. */
export const LegalText = ({ children }: { children: string }) => (
  <AppText fontSize={12} lineHeight={20} style={{ opacity: 0.75 }}>
    {children}
  </AppText>
);

type DocumentModalProps = { closeModalHandler: () => void };

const DocumentModal = ({
  document,
  closeModalHandler,
}: DocumentModalProps & { document: LegalDocument }) => {
  const { strings, i18n } = useTexts();
  return (
    <LegalDocumentModal
      title={strings(document.title)}
      buttonText={strings('button:continue')}
      onClose={closeModalHandler}
      bottomContent={paragraphsOf(document).map(({ key, isHeading, mark, roomBelow }) => (
        <Fragment key={key}>
          {isHeading ? (
            <AppText role="heading" fontSize={14} lineHeight={20} mediumWeight>
              {i18n(key)}
            </AppText>
          ) : (
            <LegalText>{`${mark}${i18n(key)}`}</LegalText>
          )}
          <Spacer height={roomBelow} />
        </Fragment>
      ))}
    />
  );
};

export const PrivacyPolicyCAModal = (props: DocumentModalProps) => (
  <DocumentModal {...props} document={documents.privacyPolicyCA} />
);
export const PrivacyPolicyUSModal = (props: DocumentModalProps) => (
  <DocumentModal {...props} document={documents.privacyPolicyUS} />
);
export const TermsOfServiceCAModal = (props: DocumentModalProps) => (
  <DocumentModal {...props} document={documents.termsOfServiceCA} />
);
export const TermsOfServiceUSModal = (props: DocumentModalProps) => (
  <DocumentModal {...props} document={documents.termsOfServiceUS} />
);

const useLivesInCanada = () => useAppSelector((state) => state.settings.countryResidence === 'CA');

/** The one that holds where the customer lives. */
export const PrivacyPolicyModal = (props: DocumentModalProps) =>
  useLivesInCanada() ? <PrivacyPolicyCAModal {...props} /> : <PrivacyPolicyUSModal {...props} />;
export const TermsOfServiceModal = (props: DocumentModalProps) =>
  useLivesInCanada() ? <TermsOfServiceCAModal {...props} /> : <TermsOfServiceUSModal {...props} />;
