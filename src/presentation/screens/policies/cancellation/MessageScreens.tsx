import { View } from 'react-native';
import { useCancellationStep } from './useCancellationStep';
import { Html } from '@/presentation/components/basics/Html';
import { Image } from '@/presentation/components/basics/Image';
import { ScreenTitle } from '@/presentation/components/basics/ScreenTitle';
import { Spacer } from '@/presentation/components/basics/Spacer';
import { PricedFlowLayout } from '@/presentation/components/layouts/classic/PricedFlowLayout';
import { ScreenLayout } from '@/presentation/components/layouts/ScreenLayout';
import { colors, moderateScale } from '@/presentation/theme';
import type { TranslationKey } from '@/config/texts';
import type { PolicyType } from '@/domain/policies/kinds';
import { useAppSelector } from '@/state/hooks';
import { useTexts } from '@/state/translation';

/** Pieces of text that are joined by spaces. Every second piece is bold. */
type Paragraph = TranslationKey[];

const notices: Record<PolicyType, TranslationKey> = {
  'add-usa-insurance': 'cancel_add_usa:p:text',
  'term-life-insurance': 'cancel_term_life:p:text',
  'kids-insurance': 'cancel_kids:p:text',
  'hospital-cash-insurance': 'cancel_hospitalcash:p:text',
  'income-protection-insurance': 'cancel_incomeprotection:p:text',
  'life-insurance': 'cancel_life:p:text',
  'covid-insurance': 'cancel_covid:p:text',
  'pets-insurance': 'cancel_pets:p:text',
  'renters-insurance': 'cancel_renters:p:text',
};

const canadianTravelNotice: Paragraph[] = [
  ['cancel_policy:p:text_1', 'cancel_policy:p:text_2', 'cancel_policy:p:text_3'],
];
const usTravelNotice: Paragraph[] = [
  [
    'cancel_us_policy:p:text_1',
    'cancel_us_policy:p:text_2',
    'cancel_us_policy:p:text_3',
    'cancel_us_policy:p:text_4',
    'cancel_us_policy:p:text_5',
  ],
  ['cancel_us_policy:p:text_6', 'cancel_us_policy:p:text_7', 'cancel_us_policy:p:text_8'],
];

type MessageProps = { title: TranslationKey; paragraphs: Paragraph[]; belowLogo: number };

const Message = ({ title, paragraphs, belowLogo }: MessageProps) => {
  const { strings } = useTexts();
  return (
    <>
      <Image
        name="velkologolgshadow"
        resizeMode="contain"
        style={{ width: 120, height: 124, alignSelf: 'center' }}
      />
      <Spacer height={belowLogo} />
      <ScreenTitle style={{ textAlign: 'center' }}>{strings(title)}</ScreenTitle>
      <Spacer height={24} />
      <View style={{ gap: moderateScale(16) }}>
        {paragraphs.map((pieces) => (
          <Html
            key={pieces[0]}
            text={pieces
              .map((key, index) => (index % 2 ? `<bold>${strings(key)}</bold>` : strings(key)))
              .join(' ')}
            fontSize={16}
            lineHeight={20}
            color={colors.greyXDark}
          />
        ))}
      </View>
    </>
  );
};

/** The first step: what cancelling means for a refund. */
export const NoticeScreen = () => {
  const { strings } = useTexts();
  const { policyType, goOn, close } = useCancellationStep();
  const isAmerican = useAppSelector((state) => state.settings.countryResidence === 'US');
  const travelNotice = isAmerican ? usTravelNotice : canadianTravelNotice;
  return (
    <ScreenLayout
      contentScrolls
      onPressCloseButton={close}
      fixedButtonText={strings('button:continue')}
      fixedButtonAction={goOn}
    >
      <Message
        title={policyType ? 'cancel:p:title' : 'cancel_policy:p:title'}
        paragraphs={policyType ? [[notices[policyType]]] : travelNotice}
        belowLogo={24}
      />
    </ScreenLayout>
  );
};

/** The last step: the agency has the request. */
export const ReceivedScreen = () => {
  const { strings } = useTexts();
  const { policyType, close } = useCancellationStep();
  const text =
    policyType === 'add-usa-insurance'
      ? 'cancel_received_add_usa:p:text'
      : 'cancel_received:p:text';
  return (
    <PricedFlowLayout
      contentScrolls
      navHasLogo={false}
      navCloseAction={close}
      fixedButtonText={strings('button:finish')}
      fixedButtonAction={close}
    >
      <Message title="cancel_received:p:title" paragraphs={[[text]]} belowLogo={35} />
    </PricedFlowLayout>
  );
};
