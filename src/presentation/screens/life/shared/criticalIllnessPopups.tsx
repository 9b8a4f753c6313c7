import { InfoPopup, type InfoPopupProps } from '@/presentation/components/overlays/InfoPopup';
import { useTexts } from '@/state/translation';

type Props = Pick<InfoPopupProps, 'onClose' | 'onContinue'>;

/** Explains which amount of critical illness cover goes with which age. For `usePopup`. */
export const CICoverageInfoModal = (props: Props) => {
  const { strings } = useTexts();
  return (
    <InfoPopup
      title={strings('ci_coverage:modal:p:title')}
      body={strings('ci_coverage:modal:p:text')}
      {...props}
    />
  );
};

/** Explains the exclusion of pre-existing conditions. For `usePopup`. */
export const PreExistingInfoModal = (props: Props) => {
  const { strings } = useTexts();
  return (
    <InfoPopup
      title={strings('ci_upsell:modal:p:pre_existing_title')}
      body={strings('ci_upsell:modal:p:pre_existing_text')}
      {...props}
    />
  );
};
