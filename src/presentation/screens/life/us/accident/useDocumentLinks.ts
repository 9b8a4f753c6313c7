import { contacts } from '@/config/contacts';
import { useDocument } from '@/presentation/components/overlays/DocumentPopup';
import { openLink } from '@/services/openLink';
import { getLifePolicyPdfSource } from '@/state/rules/policyDocuments';

/** The handlers for the links in the accident insurer's texts. A document's title is the link's words. */
export const useDocumentLinks = ({ noButton = false } = {}) => {
  const showDocument = useDocument({ opensEmpty: true, noButton });
  const show = (key: string) => (title: string) =>
    showDocument(getLifePolicyPdfSource(undefined, false, '', 'AIG_USA', key), title);
  return {
    exclusions: show('general_exclusions'),
    summary: show('benefits_summary'),
    funeral: show('funeral_benefits'),
    mail: () => openLink.mail(contacts.supportEmail),
  };
};
