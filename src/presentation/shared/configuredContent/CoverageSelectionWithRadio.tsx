import type { Described } from './described';
import { CoverageRadioList } from './CoverageRadioList';
import { Margins, SectionHeader } from './styles';
import { AppText } from '@/presentation/components/basics/AppText';
import { usePopup } from '@/presentation/hooks/usePopup';
import { InfoButton } from '@/presentation/components/buttons/IconButton';
import { InfoPopup } from '@/presentation/components/overlays/InfoPopup';
import { useTexts } from '@/state/translation';

export const CoverageSelectionWithRadio = ({
  title,
  popup: explanation,
  recommendedCoverage,
}: Described<'coverageSelectionWithRadio'>) => {
  const { i18n } = useTexts();
  const popup = usePopup();
  const explain = () =>
    popup.open(
      <InfoPopup
        title={i18n(explanation.title)}
        body={i18n(explanation.description)}
        onClose={popup.close}
      />,
    );
  return (
    <Margins>
      <SectionHeader>
        <AppText role="heading" fontSize={16} mediumWeight style={{ flex: 1 }}>
          {i18n(title)}
        </AppText>
        {explanation?.description && <InfoButton onPress={explain} />}
      </SectionHeader>
      <CoverageRadioList {...recommendedCoverage} />
    </Margins>
  );
};
