import { useEffect, useRef, useState } from 'react';
import { Row } from './parts';
import { PdfViewerModal } from './PdfViewerModal';
import { LineHorizontal } from '@/presentation/components/basics/LineHorizontal';
import { IconTextButton } from '@/presentation/components/buttons/IconTextButton';
import { IconRegistry } from '@/presentation/assets/icons';
import type { Policy } from '@/domain/policies';
import { share } from '@/platform/share';
import { showUnreachable } from '@/services/http/httpClient';
import { loadPolicyDocument } from '@/services/policies';
import { useTexts } from '@/state/translation';
import { usePopup } from '@/presentation/hooks/usePopup';

/** The insurer needs this long to make the document of a new policy. */
const newDocumentDelay = 15_000;
const shareDebounce = 500;

/** The links to view and share a policy's PDF. Renders nothing until its address is known. */
export const DocumentLinks = ({ policy }: { policy: Policy }) => {
  const { strings } = useTexts();
  const popup = usePopup();
  const [pdfUrl, setPdfUrl] = useState('');
  const shareTimer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const { id } = policy;
  const [delay] = useState('isNewPurchase' in policy ? newDocumentDelay : 0);

  useEffect(() => {
    const timer = setTimeout(() => void loadPolicyDocument(id).then(setPdfUrl), delay);
    return () => {
      clearTimeout(timer);
      clearTimeout(shareTimer.current);
    };
  }, [id, delay]);

  const shareNow = async () => {
    const fileName = `Velko-${String(policy.reference_number ?? policy.id).replace(/[^\w-]/g, '')}.pdf`;
    const title = strings('policy:p:share_title');
    const subject = strings('policy:p:share_email_subject');
    if (!(await share.document({ address: pdfUrl, fileName, title, subject }))) showUnreachable();
  };
  const shareDocument = () => {
    clearTimeout(shareTimer.current);
    shareTimer.current = setTimeout(() => void shareNow(), shareDebounce);
  };

  if (!pdfUrl) return null;
  return (
    <>
      <Row>
        <IconTextButton
          text={strings('policy:button:view_pdf')}
          icon={IconRegistry.viewpolicy}
          onClick={() => popup.open(<PdfViewerModal pdfUrl={pdfUrl} onClose={popup.close} />)}
          style={{ flexShrink: 1 }}
        />
        <IconTextButton
          text={strings('policy:link:share_policy')}
          icon={IconRegistry.sharepolicy}
          onClick={shareDocument}
          style={{ flexShrink: 1 }}
        />
      </Row>
      <LineHorizontal />
    </>
  );
};
