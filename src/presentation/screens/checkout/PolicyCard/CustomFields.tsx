import { Label } from '@/presentation/screens/checkout/parts/Label';
import type { SummaryCustomField } from '@/domain/checkout/quoteSummary';
import { useTexts } from '@/state/translation';

export const CustomFields = ({ fields }: { fields: SummaryCustomField[] }) => {
  const { i18n } = useTexts();
  return fields.map(({ id, title, value }) => {
    const name = i18n(title);
    return <Label key={id} title={name && `${name}:`} value={value} />;
  });
};
