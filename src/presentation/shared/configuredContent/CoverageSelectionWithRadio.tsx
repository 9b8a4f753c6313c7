import type { Described } from './described';
import { CoverageRadioList } from './CoverageRadioList';
import { Margins, SectionHeader } from './styles';
import { AppText } from '@/presentation/components/basics/AppText';
import { useCustomModalContext } from '@/presentation/components/overlays/customModal';
import { IconButton } from '@/presentation/components/buttons/IconButton';
import { PopupCard } from '@/presentation/components/overlays/PopupCard';
import { useTexts } from '@/state/translation';

export const CoverageSelectionWithRadio = ({
  title,
  popup,
  recommendedCoverage,
}: Described<'coverageSelectionWithRadio'>) => {
  const { i18n, strings } = useTexts();
  const { openCustomModal, closeCustomModal } = useCustomModalContext();
  const explain = () =>
    openCustomModal?.({
      visibleCustomModal: true,
      childrenCustomModal: (
        <PopupCard
          title={i18n(popup.title)}
          body={i18n(popup.description)}
          onClose={closeCustomModal}
          buttons={[{ text: strings('button:got_it'), onClick: closeCustomModal }]}
        />
      ),
    });
  return (
    <Margins>
      <SectionHeader>
        <AppText role="heading" fontSize={16} mediumWeight style={{ flex: 1 }}>
          {i18n(title)}
        </AppText>
        {popup?.description && (
          <IconButton
            name="info"
            label="link:learn_more"
            width={20}
            height={20}
            onPress={explain}
          />
        )}
      </SectionHeader>
      <CoverageRadioList {...recommendedCoverage} />
    </Margins>
  );
};
