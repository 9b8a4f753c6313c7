import { PopupCard, type PopupCardProps } from './PopupCard';
import { useTexts } from '@/state/translation';

export type InfoPopupProps = Pick<
  PopupCardProps,
  'title' | 'label' | 'band' | 'body' | 'hasPlainClose' | 'children'
> & {
  onClose: () => void;
  /** Called by "Got It", in place of `onClose`. */
  onContinue?: () => void;
};

/** An explanation with "Got It" and a close button, for `usePopup`. Texts come translated. */
export const InfoPopup = ({ onContinue, ...props }: InfoPopupProps) => {
  const { strings } = useTexts();
  return (
    <PopupCard
      {...props}
      buttons={[{ text: strings('button:got_it'), onClick: onContinue ?? props.onClose }]}
    />
  );
};
