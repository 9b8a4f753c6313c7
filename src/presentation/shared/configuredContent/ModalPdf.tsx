import type { Described } from './described';
import { useDocument } from '@/presentation/components/overlays/DocumentPopup';
import { Html } from '@/presentation/components/basics/Html';
import { toPlainText } from '@/domain/markup';
import { Touchable } from '@/presentation/components/buttons/Touchable';
import { useAppSelector } from '@/state/hooks';
import { getPdfUrlByProviderIdAndPdfName } from '@/state/rules/policyDocuments';
import { useTexts } from '@/state/translation';

/** A link to a document; nothing where the customer's language has none. */
export const ModalPdf = ({ text, url, extraDocName }: Described<'modalPdf'>) => {
  const { i18n, strings } = useTexts();
  const openDocument = useDocument();
  const title = toPlainText(i18n(text));
  const extraDocument = useAppSelector(
    () => extraDocName && getPdfUrlByProviderIdAndPdfName(extraDocName),
  );
  const address = (url && strings(url)) || extraDocument;
  if (!title || !address) return null;
  return (
    <Touchable
      role="link"
      aria-label={title}
      hitSlop={14}
      onPress={() => openDocument(address, title)}
    >
      <Html text={text} fontSize={12} lineHeight={18} />
    </Touchable>
  );
};
