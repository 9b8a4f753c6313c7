import { Example, Frame, Remembering, Section } from './Example';
import { nothing } from './samples';
import { AppText } from '@/presentation/components/basics/AppText';
import {
  ClassicScreenLayout,
  type ClassicScreenLayoutProps,
} from '@/presentation/components/layouts/classic/ClassicScreenLayout';
import { HeaderTitle } from '@/presentation/components/layouts/classic/headings';
import {
  PricedFlowLayout,
  type PricedFlowLayoutProps,
} from '@/presentation/components/layouts/classic/PricedFlowLayout';
import { ProgressDots } from '@/presentation/components/layouts/classic/ProgressDots';
import { StickyButton } from '@/presentation/components/layouts/classic/StickyButton';
import { useMoney } from '@/state/rules/money';
import { formatDay } from '@/domain/dates';
import { useAppDispatch } from '@/state/hooks';
import { toggleDateOpen } from '@/state/slices/ui';

const navigation = { navBackAction: nothing, navCloseAction: nothing };
const long = 'Combien de temps durera le plus long voyage que vous pensez faire ?';
const answer = <AppText fontSize={14}>What the page asks</AppText>;
const answers = Array.from({ length: 20 }, (_, place) => (
  <AppText key={place} fontSize={14} lineHeight={40}>
    {`Answer ${place + 1}`}
  </AppText>
));

const classicPages: Record<string, ClassicScreenLayoutProps> = {
  'heading, scrolling body and button': {
    ...navigation,
    navStyle: 'back-close',
    headerType: 'heading',
    headerTitle: 'Who will be going on the trip?',
    headerSubtitle: 'You can add more people later.',
    contentScrolls: true,
    fixedButtonText: 'Continue',
    fixedButtonAction: nothing,
    children: answers,
  },
  'two titles, disabled light button': {
    ...navigation,
    navStyle: 'close',
    headerType: 'heading',
    headerTitle: 'Single trip',
    headerTitleRight: 'Multi trip',
    fixedButtonText: 'Continue',
    fixedButtonVariant: 'light',
    fixedButtonDisabled: true,
    children: answer,
  },
  'steps, filled header, body as high as its content': {
    ...navigation,
    navStyle: 'back-close',
    navNoLogo: true,
    isWhiteBackground: true,
    title: 'Marie-Ève Tremblay-Desrosiers',
    dotSwiper: true,
    dotSwiperLength: 23,
    dotSwiperActiveItem: 4,
    isSlider: true,
    headerFill: true,
    headerContent: <HeaderTitle>{long}</HeaderTitle>,
    contentWrap: true,
    children: <StickyButton text="Oui" onClick={nothing} />,
  },
  'floating button': {
    navStyle: 'back',
    navBackAction: nothing,
    headerContent: <HeaderTitle>No close button</HeaderTitle>,
    noButtonStick: true,
    fixedButtonText: 'Continue',
    children: answer,
  },
  'logo bar': { headerType: 'heading', headerTitle: 'No navigation named', children: answer },
};

/** A page needs the height of a phone. */
const phone = 560;

/** The pages that products are made of. */
export const ClassicPages = () => {
  const dispatch = useAppDispatch();
  const { convertToCurrency } = useMoney();
  const pricedPages: Record<string, PricedFlowLayoutProps> = {
    'price of a trip': {
      contentScrolls: true,
      fixedButtonTextWithPrice: convertToCurrency(1234.5),
      children: answers,
    },
    'price of a month': {
      navHasLogo: false,
      dotSwiper: true,
      dotSwiperLength: 5,
      dotSwiperActiveItem: 2,
      title: 'John Doe',
      fixedButtonTextWithPrice: convertToCurrency(4),
      fixedButtonSuffixText: ' / mo',
      fixedButtonDisabled: true,
      children: answer,
    },
    'button alone': { fixedButtonText: 'Continuer sans cette protection', children: answer },
  };
  return (
    <>
      <Section title="ProgressDots">
        <ProgressDots length={4} activeItem={1} title="John Doe" />
        <ProgressDots length={4} activeItem={0} isBar />
        <ProgressDots length={43} activeItem={4} isSlider />
      </Section>
      <Section title="ClassicScreenLayout">
        {Object.entries(classicPages).map(([title, page]) => (
          <Example key={title} title={title}>
            <Frame height={phone}>
              <ClassicScreenLayout {...page} />
            </Frame>
          </Example>
        ))}
      </Section>
      <Section title="DatePickerSheet">
        <Frame height={phone}>
          <Remembering<Date | undefined> initial={undefined}>
            {(date, setDate) => (
              <PricedFlowLayout {...navigation} datePickerDate={date} datePickerAction={setDate}>
                <StickyButton
                  text={date ? formatDay(date) : 'Pick a date'}
                  onClick={() => dispatch(toggleDateOpen())}
                />
              </PricedFlowLayout>
            )}
          </Remembering>
        </Frame>
      </Section>

      <Section title="PricedFlowLayout">
        {Object.entries(pricedPages).map(([title, page]) => (
          <Example key={title} title={title}>
            <Frame height={phone}>
              <PricedFlowLayout {...navigation} {...page} />
            </Frame>
          </Example>
        ))}
      </Section>
    </>
  );
};
