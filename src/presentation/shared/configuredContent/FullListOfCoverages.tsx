import type { Described } from './described';
import { ModalPdf } from './ModalPdf';
import { ListLink } from './styles';
import { AppText } from '@/presentation/components/basics/AppText';
import { usePopup } from '@/presentation/hooks/usePopup';
import { Icon } from '@/presentation/components/basics/Icon';
import { BenefitsPopup } from '@/presentation/components/overlays/BenefitsPopup';
import { colors } from '@/presentation/theme';
import { useTexts } from '@/state/translation';

type FullList = Described<'fullListOfCoverages'>;

const CoverageTable = ({
  title,
  subTitle,
  benefits = [],
  modalPdf,
  onClose,
}: FullList & { onClose: () => void }) => {
  const { i18n, strings } = useTexts();
  return (
    <BenefitsPopup
      title={i18n(title)}
      subTitle={i18n(subTitle)}
      onClose={onClose}
      sections={[
        {
          heading: strings('text:benefits_1', true),
          limitHeading: strings('text:limits'),
          rows: benefits.map(({ texLeft, textRight }) => ({
            benefit: i18n(texLeft),
            limit: i18n(textRight),
          })),
          notes: modalPdf && <ModalPdf {...modalPdf} />,
        },
      ]}
    />
  );
};

export const FullListOfCoverages = (list: FullList) => {
  const { strings } = useTexts();
  const popup = usePopup();
  const open = () => popup.open(<CoverageTable {...list} onClose={popup.close} />);
  return (
    <ListLink onPress={open}>
      <Icon name="pluspink" width={12} height={12} resizeMode="contain" />
      <AppText fontSize={12} color={colors.greyDark}>
        {strings('covid_coverage:p:see_full_list')}
      </AppText>
    </ListLink>
  );
};
