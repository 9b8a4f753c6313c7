/** What opens over home and isn't built yet: each says what it will be about, and closes. */
import { AppText } from '../components/AppText';
import { ScreenLayout } from '../components/ScreenLayout';
import { Spacer } from '../components/Spacer';
import { useAppSelector } from '@/state/hooks';
import { useTexts } from '@/state/translation';

type StackProps = { closeModalHandler: () => void };

export const ProductLineFlowStack = ({ closeModalHandler }: StackProps) => {
  const { i18n, strings } = useTexts();
  const { productLines, productLineFlowSelected } = useAppSelector((state) => state.products);
  const flow = productLines
    .flatMap((line) => line.product_line_flows)
    .find(({ id }) => id === productLineFlowSelected?.productLineID);
  const introduction = flow?.screens?.product_introduction_screen;
  return (
    <ScreenLayout
      title={i18n(introduction?.title)}
      contentScrolls
      onPressCloseButton={closeModalHandler}
    >
      <Spacer height={20} />
      <AppText fontSize={16} lineHeight={22}>
        {i18n(introduction?.description)}
      </AppText>
      <Spacer height={20} />
      <AppText fontSize={16}>{strings('p:coming_soon')}</AppText>
    </ScreenLayout>
  );
};

export const QuoteSummaryStack = ({ closeModalHandler }: StackProps) => {
  const { strings } = useTexts();
  return (
    <ScreenLayout title={strings('quote_summary:p:title')} onPressCloseButton={closeModalHandler}>
      <AppText fontSize={16} textAlign="center">
        {strings('p:coming_soon')}
      </AppText>
    </ScreenLayout>
  );
};
