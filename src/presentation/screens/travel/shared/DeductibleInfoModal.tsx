/*
 * Picks a title and a body by country and shows them in an `InfoPopup`, which reports closing
 * through the caller's `onClose`.
 */
import type { TranslationKey } from '@/config/texts';
import { InfoPopup } from '@/presentation/components/overlays/InfoPopup';
import { useTexts } from '@/state/translation';

/**
 * The entries define what `country` may be. `satisfies` checks that the texts are translation
 * keys, yet keeps 'CA' and 'US' as the exact names.
 */
const texts = {
  CA: {
    title: 'ca:deductible_modal:p:what_deductible_title',
    body: 'ca:deductible_modal:p:what_deductible_text',
  },
  US: {
    title: 'deductible_usa:modal:p:what_deductible_title',
    body: 'deductible_usa:modal:p:what_deductible_text',
  },
} satisfies Record<string, Record<string, TranslationKey>>;

type DeductibleInfoModalProps = { country: keyof typeof texts; onClose: () => void };

/** Explains what a deductible is. `DeductibleChooser` opens it from its tip. */
export const DeductibleInfoModal = ({ country, onClose }: DeductibleInfoModalProps) => {
  const { strings } = useTexts();
  const { title, body } = texts[country];
  return <InfoPopup title={strings(title)} body={strings(body)} hasPlainClose onClose={onClose} />;
};
