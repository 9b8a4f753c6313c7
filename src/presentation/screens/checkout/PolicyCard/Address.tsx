import { CustomFields } from './CustomFields';
import { Indented } from '@/presentation/screens/checkout/parts/styles';
import { AppText } from '@/presentation/components/basics/AppText';
import { Spacer } from '@/presentation/components/basics/Spacer';
import type { SummaryAddress } from '@/domain/checkout/quoteSummary';
import { useTexts } from '@/state/translation';

/** The home that is insured. */
export const Address = ({ address }: { address: SummaryAddress }) => {
  const { strings } = useTexts();
  const { streetName, city, provinceOrState, postal, detail } = address;
  if (!streetName) return null;
  return (
    <>
      <Spacer height={15} />
      <AppText role="heading" aria-level={3} fontSize={16} mediumWeight>
        {strings('signup_confirmation:p:address')}
      </AppText>
      <AppText fontSize={14}>{streetName}</AppText>
      {city && <AppText fontSize={14}>{`${city}, ${provinceOrState ?? ''}`}</AppText>}
      {postal && <AppText fontSize={14}>{postal}</AppText>}
      <Indented>
        <CustomFields fields={detail.customField} />
      </Indented>
    </>
  );
};
