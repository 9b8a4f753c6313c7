import type { ReactNode } from 'react';
import { View } from 'react-native';
import { ClassicScreenLayout, type ClassicScreenLayoutProps } from './ClassicScreenLayout';
import { HeaderTitle } from './headings';
import { PricedFlowLayout, type PricedFlowLayoutProps } from './PricedFlowLayout';
import { ProgressDots } from './ProgressDots';
import { StickyButton } from './StickyButton';
import { AppText } from '../AppText';
import { colors } from '../../theme';
import { useMoney } from '@/state/rules/money';

const Example = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={{ gap: 6, paddingTop: 24 }}>
    <AppText fontSize={11} color={colors.greyMidDarkMedium}>
      {title}
    </AppText>
    {children}
  </View>
);

/** A page needs the height of a phone. */
const Phone = ({ children }: { children: ReactNode }) => (
  <View style={{ height: 560, overflow: 'hidden', borderWidth: 1, borderColor: colors.silver }}>
    {children}
  </View>
);

const press = () => undefined;
const navigation = { navBackAction: press, navCloseAction: press };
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
    fixedButtonAction: press,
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
    children: <StickyButton text="Oui" onClick={press} />,
  },
  'floating button': {
    navStyle: 'back',
    navBackAction: press,
    headerContent: <HeaderTitle>No close button</HeaderTitle>,
    noButtonStick: true,
    fixedButtonText: 'Continue',
    children: answer,
  },
  'logo bar': { headerType: 'heading', headerTitle: 'No navigation named', children: answer },
};

/** The older pages in their states, for the page on which developers look before they write a new one. */
export const ClassicKit = () => {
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
      <Example title="ProgressDots">
        <ProgressDots length={4} activeItem={1} title="John Doe" />
        <ProgressDots length={4} activeItem={0} isBar />
        <ProgressDots length={43} activeItem={4} isSlider />
      </Example>
      {Object.entries(classicPages).map(([title, page]) => (
        <Example key={title} title={`ClassicScreenLayout: ${title}`}>
          <Phone>
            <ClassicScreenLayout {...page} />
          </Phone>
        </Example>
      ))}
      {Object.entries(pricedPages).map(([title, page]) => (
        <Example key={title} title={`PricedFlowLayout: ${title}`}>
          <Phone>
            <PricedFlowLayout {...navigation} {...page} />
          </Phone>
        </Example>
      ))}
    </>
  );
};
