import type { Described } from './described';
import { ModalPdf } from './ModalPdf';
import { Benefit, Headings, ListLink } from './styles';
import { AppText } from '@/presentation/components/basics/AppText';
import { usePopup } from '@/presentation/hooks/usePopup';
import { Icon } from '@/presentation/components/basics/Icon';
import { PopupCard } from '@/presentation/components/overlays/PopupCard';
import { Spacer } from '@/presentation/components/basics/Spacer';
import { colors } from '@/presentation/theme';
import { useTexts } from '@/state/translation';

type FullList = Described<'fullListOfCoverages'>;

const CoverageTable = ({
  title,
  subTitle,
  benefits = [],
  modalPdf,
  onClose,
}: FullList & { onClose?: () => void }) => {
  const { i18n, strings } = useTexts();
  return (
    <PopupCard band={{ title: i18n(title), subTitle: i18n(subTitle) }} onClose={onClose}>
      <Spacer height={15} />
      <Headings>
        {(['text:benefits_1', 'text:limits'] as const).map((heading) => (
          <AppText key={heading} fontSize={12} mediumWeight>
            {strings(heading, true)}
          </AppText>
        ))}
      </Headings>
      <Spacer height={15} />
      {benefits.map(({ texLeft, textRight }, index) => (
        <Benefit key={`benefits-${index}`}>
          <Icon name="greentick" width={12} height={12} resizeMode="contain" />
          <AppText fontSize={12} lineHeight={16} style={{ flex: 1 }}>
            {i18n(texLeft)}
          </AppText>
          <AppText fontSize={12} lineHeight={16} textAlign="right" style={{ flex: 1 }}>
            {i18n(textRight)}
          </AppText>
        </Benefit>
      ))}
      {modalPdf && (
        <>
          <Spacer height={15} />
          <ModalPdf {...modalPdf} />
        </>
      )}
    </PopupCard>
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
