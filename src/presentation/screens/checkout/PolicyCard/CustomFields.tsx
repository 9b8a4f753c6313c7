import { Label } from '@/presentation/screens/checkout/parts/Label';
import type { SummaryCustomField } from '@/domain/checkout/quoteSummary';
import { useTexts } from '@/state/translation';

export const CustomFields = ({ fields }: { fields: SummaryCustomField[] }) => {
  const { strings, i18n } = useTexts();
  return fields.map(({ id, title, value }) => {
    const name = i18n(title);
    const label = name && strings('quote_summary:p:label', false, { title: name });
    return <Label key={id} title={label} value={value} />;
  });
};
