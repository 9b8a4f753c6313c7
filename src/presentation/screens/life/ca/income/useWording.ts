import { useDocument } from '@/presentation/components/overlays/DocumentPopup';
import { useAppSelector } from '@/state/hooks';
import { selectInsuredPerson } from '@/state/rules/lifePurchase';
import { getAIGolicyPdfSource } from '@/state/rules/policyDocuments';
import { useTexts } from '@/state/translation';

/** Returns a function that shows a plan's policy wording for the insured person's province, above any open popup. */
export const useWording = (plan: string) => {
  const { strings } = useTexts();
  const showDocument = useDocument({ opensEmpty: true });
  const province = useAppSelector((state) => selectInsuredPerson(state)?.province);
  return () =>
    showDocument(
      getAIGolicyPdfSource(plan, province, 'AIG_CANADA'),
      strings('link:policy_wording'),
    );
};
