import { View } from 'react-native';
import { InfoPopup } from './InfoPopup';
import { PopupCard } from './PopupCard';
import { usePopup } from '@/presentation/hooks/usePopup';
import { moderateScale } from '@/presentation/theme';
import { appWindow } from '@/presentation/theme/window';
import type { DocumentSource } from '@/domain/policyDocuments';
import { pdf } from '@/platform/pdf';
import type { PdfViewerProps } from '@/platform/pdf/types';
import { showUnreachable } from '@/services/http/httpClient';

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

/**
 * Returns a function that shows a document, above any open popup. It takes an address, which is cached, or a
 * `{ uri, cache }`. Without either nothing happens, unless `opensEmpty` is set.
 */
export const useDocument = ({ opensEmpty = false, noButton = false } = {}) => {
  const popup = usePopup();
  return (document: string | DocumentSource | undefined, title: string) => {
    const { uri, cache = true } =
      typeof document === 'string' ? { uri: document } : (document ?? {});
    const source = uri ? { uri, cache } : undefined;
    if (!source && !opensEmpty) return;
    popup.open(
      <DocumentPopup source={source} title={title} noButton={noButton} onClose={popup.close} />,
    );
  };
};
