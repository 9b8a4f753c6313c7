import { View } from 'react-native';
import { DateStartAndEnd } from '@/presentation/screens/checkout/parts/DateStartAndEnd';
import { PolicyPanel } from '@/presentation/screens/checkout/parts/PolicyPanel';
import { ProductIcon } from '@/presentation/screens/checkout/parts/ProductIcon';
import { BesideIcon, Flexible, Row } from '@/presentation/screens/checkout/parts/styles';
import { AppText } from '@/presentation/components/basics/AppText';
import { Icon } from '@/presentation/components/basics/Icon';
import { LineHorizontal } from '@/presentation/components/basics/LineHorizontal';
import { Spacer } from '@/presentation/components/basics/Spacer';
import { colors, moderateScale } from '@/presentation/theme';
import type { PurchasedPolicy } from '@/domain/checkout/finishedPurchase';
import { productNameOf } from '@/domain/checkout/products';
import { useAppSelector } from '@/state/hooks';
import { useTexts } from '@/state/translation';

type PurchasedProductNameProps = { providerId: string; productGroupsId: string[] };

const PurchasedProductName = ({ providerId, productGroupsId }: PurchasedProductNameProps) => {
  const { i18n } = useTexts();
  const providers = useAppSelector((state) => state.provider.provider);
  return (
    <AppText role="heading" aria-level={2} fontSize={18} mediumWeight>
      {productGroupsId.map((id) => i18n(productNameOf(providers, providerId, id))).join(', ')}
    </AppText>
  );
};

export const PurchasedPolicyCard = ({ policy }: { policy: PurchasedPolicy }) => {
  const { strings, i18n } = useTexts();
  const { provider_friendly_id, product_group_ids, insured_label, insured_names = [] } = policy;
  if (!Array.isArray(product_group_ids)) return null;
  return (
    <PolicyPanel>
      <ProductIcon providerId={provider_friendly_id} groupId={policy.product_group_id} />
      <BesideIcon>
        <View
          style={{
            paddingVertical: moderateScale(3),
            paddingHorizontal: moderateScale(10),
            borderRadius: moderateScale(10),
            backgroundColor: colors.gin,
          }}
        >
          <AppText fontSize={10} mediumWeight color={colors.seaGreen}>
            {strings('ca:my_policies:my_policies:p:active')}
          </AppText>
        </View>
        {policy.reference_number && (
          <AppText
            fontSize={13}
            style={{ letterSpacing: 0.5 }}
          >{`#${policy.reference_number}`}</AppText>
        )}
      </BesideIcon>
      <Spacer height={20} />
      <PurchasedProductName providerId={provider_friendly_id} productGroupsId={product_group_ids} />
      <Spacer height={8} />
      <DateStartAndEnd date={policy.dates} />
      {policy.auto_renew && (
        <>
          <Spacer height={10} />
          <Row>
            <Icon name="greentick" width={13} height={13} resizeMode="contain" />
            <Flexible>
              <AppText fontSize={12}>{strings('ca:my_policies:my_policies:p:auto_renew')}</AppText>
            </Flexible>
          </Row>
        </>
      )}
      <Spacer height={20} />
      <LineHorizontal />
      <Spacer height={20} />
      <AppText fontSize={14} mediumWeight>
        {insured_label ? i18n(insured_label) : strings('covid_coverage:p:insured_title')}
      </AppText>
      {insured_names.map((name, place) => (
        // Father and son can have the same name.
        <Row key={place} style={{ marginTop: moderateScale(8) }}>
          <Icon name="checkgreen" width={17} height={17} resizeMode="contain" />
          <Flexible>
            <AppText fontSize={14}>{name}</AppText>
          </Flexible>
        </Row>
      ))}
    </PolicyPanel>
  );
};
