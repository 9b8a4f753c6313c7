import type { TranslationKey } from '@/config/texts';
import { NoteWithLink } from '@/presentation/components/flowPages/CoveragePage';
import { useDocument } from '@/presentation/components/overlays/DocumentPopup';
import { getKidsPolicyPdfSource } from '@/state/rules/policyDocuments';
import { useTexts } from '@/state/translation';

/** Small print that ends in a link to the policy wording, which opens above any open popup. */
export const KidsWordingNote = ({ text }: { text: TranslationKey }) => {
  const { strings } = useTexts();
  const showDocument = useDocument({ opensEmpty: true });
  const openWording = () => showDocument(getKidsPolicyPdfSource(), strings('link:policy_wording'));
  return <NoteWithLink text={text} link="link:policy_wording" onPress={openWording} />;
};
