import { View } from 'react-native';
import { InfoPopup } from './InfoPopup';
import { PopupCard } from './PopupCard';
import { usePopup } from '@/presentation/hooks/usePopup';
import { useSubmit } from '@/presentation/hooks/useSubmit';
import { moderateScale } from '@/presentation/theme';
import { appWindow } from '@/presentation/theme/window';
import type { DocumentSource } from '@/domain/policyDocuments';
import { pdf } from '@/platform/pdf';
import type { PdfViewerProps } from '@/platform/pdf/types';
import { loadProviderSettings } from '@/services/flow/providerSettings';
import { showFailure, showUnreachable } from '@/services/http/httpClient';
import { useTexts } from '@/state/translation';

const height = appWindow.height - moderateScale(320);

type DocumentPopupProps = Pick<PdfViewerProps, 'source' | 'title'> & {
  /** Leaves out "Got It": only the close button closes the popup. */
  noButton?: boolean;
  onClose: () => void;
};

/** A PDF with "Got It", for `usePopup`. Without a source it opens empty. */
export const DocumentPopup = ({ noButton, onClose, ...document }: DocumentPopupProps) => {
  const Popup = noButton ? PopupCard : InfoPopup;
  return (
    <Popup label={document.title} onClose={onClose}>
      <View style={{ height }}>
        <pdf.Viewer {...document} onError={showUnreachable} />
      </View>
    </Popup>
  );
};

type DocumentAddress = string | DocumentSource | undefined;

/**
 * Returns a function that shows a document, above any open popup. It takes an address, which is cached, or a
 * `{ uri, cache }`. Without either it returns false and nothing happens, unless `opensEmpty` is set.
 */
export const useDocument = ({ opensEmpty = false, noButton = false } = {}) => {
  const popup = usePopup();
  return (document: DocumentAddress, title: string) => {
    const { uri, cache = true } =
      typeof document === 'string' ? { uri: document } : (document ?? {});
    const source = uri ? { uri, cache } : undefined;
    if (!source && !opensEmpty) return false;
    popup.open(
      <DocumentPopup source={source} title={title} noButton={noButton} onClose={popup.close} />,
    );
    return true;
  };
};

/**
 * The same for a document that a provider's settings may name: `find` looks it up. They come with the provider's own product,
 * so beside another one, or in a cart that a link has opened, they are loaded first. If they don't name it, a toast says so.
 */
export const useProviderDocument = () => {
  const { strings } = useTexts();
  const openDocument = useDocument();
  const loadAndOpen = useSubmit(
    async (providerId: string | undefined, find: () => DocumentAddress, title: string) => {
      if (providerId) await loadProviderSettings(providerId);
      if (!openDocument(find(), title)) showFailure(strings('p:unavailable'));
    },
  );
  return (...[providerId, find, title]: Parameters<typeof loadAndOpen>) => {
    if (!openDocument(find(), title)) void loadAndOpen(providerId, find, title);
  };
};
