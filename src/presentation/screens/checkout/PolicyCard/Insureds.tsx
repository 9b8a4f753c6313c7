import { View } from 'react-native';
import { CustomFields } from './CustomFields';
import { Indented } from '@/presentation/screens/checkout/parts/styles';
import { AppText } from '@/presentation/components/basics/AppText';
import { Spacer } from '@/presentation/components/basics/Spacer';
import { colors } from '@/presentation/theme';
import { productNameOf } from '@/domain/checkout/products';
import type { SummaryPolicy } from '@/domain/checkout/quoteSummary';
import { useAppSelector } from '@/state/hooks';
import { useTexts } from '@/state/translation';

type InsuredsProps = Pick<SummaryPolicy, 'providerId' | 'insureds' | 'beneficiaries'>;

/** Who is insured, for what, and who is paid if it comes to that. */
export const Insureds = ({ providerId, insureds = [], beneficiaries }: InsuredsProps) => {
  const { strings, i18n } = useTexts();
  const providers = useAppSelector((state) => state.provider.provider);
  return (
    <>
      <AppText role="heading" aria-level={3} fontSize={16} mediumWeight>
        {strings('life:quote_summary:p:insured')}
      </AppText>
      <Spacer height={10} />
      {insureds.map(({ id, name, products = [] }) => (
        <View key={id}>
          <AppText fontSize={14}>{name}</AppText>
          <Indented>
            {products.map(({ productGroupName, show_beneficiaries, customField }, place) => (
              <View key={`${productGroupName} ${place}`}>
                {productGroupName && (
                  <AppText fontSize={13} color={colors.greyDark}>
                    {i18n(productNameOf(providers, providerId, productGroupName))}
                  </AppText>
                )}
                <CustomFields fields={customField} />
                {show_beneficiaries && beneficiaries.length > 0 && (
                  <>
                    <AppText fontSize={13} color={colors.greyDark}>
                      {strings('quote_summary:p:label', false, {
                        title: strings('quote_summary:beneficiaries'),
                      })}
                    </AppText>
                    {beneficiaries.map((beneficiary, line) => (
                      <AppText key={line} fontSize={13} color={colors.greyDark}>
                        {beneficiary.name}
                        {beneficiary.disbursement
                          ? ` - ${strings('p:percent', false, { share: beneficiary.disbursement })}`
                          : ''}
                      </AppText>
                    ))}
                  </>
                )}
              </View>
            ))}
          </Indented>
          <Spacer height={5} />
        </View>
      ))}
    </>
  );
};
