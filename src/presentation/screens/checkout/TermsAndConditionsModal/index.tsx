import { ScrollView, View } from 'react-native';
import { StepCard } from '@/presentation/screens/checkout/parts/StepCard';
import { Flexible } from '@/presentation/screens/checkout/parts/styles';
import type { StepProps } from '@/presentation/screens/checkout/steps';
import { AppButton } from '@/presentation/components/buttons/AppButton';
import { AppText } from '@/presentation/components/basics/AppText';
import { TextProvider } from '@/presentation/components/basics/Html';
import { RenderComponent } from '@/presentation/shared/configuredContent';
import { Expander } from '@/presentation/components/basics/Expander';
import { Icon } from '@/presentation/components/basics/Icon';
import { LineHorizontal } from '@/presentation/components/basics/LineHorizontal';
import { Spacer } from '@/presentation/components/basics/Spacer';
import { colors, moderateScale } from '@/presentation/theme';
import { productGroupOf } from '@/domain/checkout/products';
import type { ComponentDescriptor } from '@/domain/providers';
import type { I18nText } from '@/domain/texts';
import { useAppSelector } from '@/state/hooks';
import { useTexts } from '@/state/translation';

type SectionProps = { title: I18nText; components?: ComponentDescriptor[] };

const Section = ({ title, components }: SectionProps) => {
  const { i18n } = useTexts();
  return (
    <>
      <LineHorizontal />
      <Spacer height={10} />
      <Expander
        arrowPosition="right"
        arrowSize="small"
        header={
          <Flexible>
            <AppText fontSize={14} lineHeight={24}>
              {i18n(title)}
            </AppText>
          </Flexible>
        }
      >
        {components && (
          <View style={{ padding: moderateScale(10), backgroundColor: colors.whiteXLight }}>
            {RenderComponent.execute(components)}
          </View>
        )}
      </Expander>
      <Spacer height={10} />
    </>
  );
};

const general: SectionProps = {
  title: 'i18n:general',
  components: [{ type: 'text', value: 'i18n:quote_terms:general', bullet: 'dot' }],
};

/** What the customer agrees to, for everything in the cart. */
export const TermsAndConditionsModal = ({
  closeModal,
  actionButtonCallback,
  content,
}: StepProps<'terms_and_conditions'>) => {
  const { strings } = useTexts();
  const providers = useAppSelector((state) => state.provider.provider);
  return (
    <StepCard name={strings('life:purchase_term:p:title')} onClose={closeModal}>
      <ScrollView showsVerticalScrollIndicator={false} style={{ flex: 1 }}>
        <Icon
          name="shadowdoc"
          width={70}
          height={70}
          resizeMode="contain"
          style={{ alignSelf: 'center' }}
        />
        <Spacer height={10} />
        <AppText role="heading" fontSize={18} mediumWeight textAlign="center">
          {strings('life:purchase_term:p:title')}
        </AppText>
        <Spacer height={10} />
        <AppText fontSize={14} lineHeight={20}>
          {strings('life:purchase_term:p:text')}
        </AppText>
        <Spacer height={20} />
        {strings('quote_terms:general') !== '' && <Section {...general} />}
        {content.terms_and_conditions?.map(({ provider_friendly_id, product_group_id }, place) => {
          const group = productGroupOf(providers, provider_friendly_id, product_group_id);
          const terms = group?.screen?.quote_summary?.terms_and_conditions;
          return (
            <TextProvider key={place} value={provider_friendly_id}>
              <Section title={terms?.title} components={terms?.components} />
            </TextProvider>
          );
        })}
        <LineHorizontal />
        <Spacer height={30} />
      </ScrollView>
      <LineHorizontal />
      <Spacer height={15} />
      <AppButton
        text={strings('life:purchase_term:modal:button:accept_continue')}
        onClick={() => {
          closeModal();
          actionButtonCallback(true);
        }}
      />
    </StepCard>
  );
};
