import { Dimensions, View } from 'react-native';
import { PopupCard } from './PopupCard';
import { usePopup } from '@/presentation/hooks/usePopup';
import { moderateScale } from '@/presentation/theme';
import { pdf } from '@/platform/pdf';
import { useTexts } from '@/state/translation';

const height = Dimensions.get('window').height - moderateScale(320);

const DocumentPopup = ({
  uri,
  title,
  onClose,
}: {
  uri: string;
  title: string;
  onClose: () => void;
}) => {
  const { strings } = useTexts();
  return (
    <PopupCard onClose={onClose} buttons={[{ text: strings('button:got_it'), onClick: onClose }]}>
      <View style={{ height }}>
        <pdf.Viewer source={{ uri, cache: true }} title={title} />
      </View>
    </PopupCard>
  );
};

/** Shows a document over the flow; without an address nothing happens. */
export const useDocument = () => {
  const popup = usePopup();
  return (uri: string | undefined, title: string) => {
    if (!uri) return;
    popup.open(<DocumentPopup uri={uri} title={title} onClose={popup.close} />);
  };
};
