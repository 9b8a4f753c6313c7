import { PopupCard, type PopupCardProps } from './PopupCard';
import { useTexts } from '@/state/translation';

type InfoPopupProps = Pick<PopupCardProps, 'title' | 'label' | 'band' | 'body' | 'children'> & {
  onClose: () => void;
};

/** An explanation with "Got It" and a close button, for `usePopup`. Texts come translated. */
export const InfoPopup = (props: InfoPopupProps) => {
  const { strings } = useTexts();
  return (
    <PopupCard {...props} buttons={[{ text: strings('button:got_it'), onClick: props.onClose }]} />
  );
};
