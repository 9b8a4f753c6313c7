import { Address } from './Address';
import { Autorenew } from './Autorenew';
import { Insureds } from './Insureds';
import { ProductName } from './ProductName';
import { DateStartAndEnd } from '@/presentation/screens/checkout/parts/DateStartAndEnd';
import { PolicyPanel } from '@/presentation/screens/checkout/parts/PolicyPanel';
import { ProductIcon } from '@/presentation/screens/checkout/parts/ProductIcon';
import { BesideIcon, Flexible, Row } from '@/presentation/screens/checkout/parts/styles';
import { AppText } from '@/presentation/components/basics/AppText';
import { Expander } from '@/presentation/components/basics/Expander';
import { Icon } from '@/presentation/components/basics/Icon';
import { LineHorizontal } from '@/presentation/components/basics/LineHorizontal';
import { Spacer } from '@/presentation/components/basics/Spacer';
import { useCurrency } from '@/presentation/hooks/useCurrency';
import { colors } from '@/presentation/theme';
import type { SummaryPolicy } from '@/domain/checkout/quoteSummary';
import type { I18nText } from '@/domain/texts';
import { useAppSelector } from '@/state/hooks';
import { useTexts } from '@/state/translation';

const ProviderDescription = ({ providerId }: { providerId: string }) => {
  const { i18n } = useTexts();
  const text = i18n(useAppSelector((state) => state.provider.provider?.[providerId]?.description));
  return text ? (
    <>
      <Spacer height={15} />
      <AppText fontSize={11} lineHeight={15} color={colors.greyDark}>
        {text}
      </AppText>
    </>
  ) : null;
};

const FooterText = ({ footerText }: { footerText: I18nText }) => {
  const { i18n } = useTexts();
  return footerText ? (
    <>
      <Spacer height={13} />
      <AppText fontSize={13} lineHeight={15} textAlign="center" color={colors.greyDark}>
        {i18n(footerText)}
      </AppText>
      <Spacer height={10} />
    </>
  ) : null;
};

type PolicyCardProps = {
  policy: SummaryPolicy;
  /** A part of the cart was refused, so the policies that weren't are paid. */
  quoteSummaryContainsPaymentFailure?: boolean;
};

export const PolicyCard = ({
  policy,
  quoteSummaryContainsPaymentFailure = false,
}: PolicyCardProps) => {
  const { strings } = useTexts();
  const Currency = useCurrency();
  const { providerId, productGroupsId, referenceNumber, save, total } = policy;
  if (!Array.isArray(productGroupsId)) return null;
  const isPurchased = quoteSummaryContainsPaymentFailure && !policy.payment_failure;
  return (
    <>
      <PolicyPanel borderColor={isPurchased ? colors.downy : undefined}>
        <ProductIcon providerId={providerId} groupId={policy.productGroupId} />
        <BesideIcon>
          {referenceNumber && (
            <AppText fontSize={13} color={colors.greyDark}>{`#${referenceNumber}`}</AppText>
          )}
          {!isPurchased && save && (
            <AppText fontSize={11} color={colors.keppel}>
              {strings('quote_summary:p:save', false, {
                amount: Currency.format({ currency: save }),
              })}
            </AppText>
          )}
        </BesideIcon>
        <Spacer height={20} />
        <Row>
          <Flexible>
            <ProductName providerId={providerId} productGroupsId={productGroupsId} />
          </Flexible>
          {isPurchased ? (
            <>
              <Icon name="checkgreen" width={17} height={17} />
              <AppText fontSize={14}>{strings('purchased')}</AppText>
            </>
          ) : (
            total && (
              <AppText fontSize={18} mediumWeight>
                {Currency.format({ currency: total })}
              </AppText>
            )
          )}
        </Row>
        <Spacer height={8} />
        <DateStartAndEnd date={policy.dates} />
        {!isPurchased && <Autorenew policyId={policy.policyId} autoRenew={policy.autoRenew} />}
        <Spacer height={20} />
        <LineHorizontal />
        <Spacer height={10} />
        <Expander
          bodyPosition="top"
          arrowPosition="right"
          header={
            <Flexible>
              <AppText fontSize={13} lineHeight={24}>
                {strings('quote_summary:coverage_details')}
              </AppText>
            </Flexible>
          }
        >
          <Insureds
            providerId={providerId}
            insureds={policy.insureds}
            beneficiaries={policy.beneficiaries}
          />
          <Address address={policy.address} />
          <ProviderDescription providerId={providerId} />
          <Spacer height={20} />
          <LineHorizontal />
          <Spacer height={10} />
        </Expander>
      </PolicyPanel>
      {!isPurchased && <FooterText footerText={policy.footerText} />}
    </>
  );
};
