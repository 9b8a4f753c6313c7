import type { TranslationKey } from '@/config/texts';
import { StopPage } from '@/presentation/components/flowPages/StopPage';
import { useContactBlock } from '@/presentation/components/flowPages/useContactBlock';
import { useCloseFlow } from '@/presentation/hooks/useCloseFlow';
import { useAccidentBlock } from '@/presentation/screens/life/shared/useAccidentBlock';
import { useTexts } from '@/state/translation';

type DeclineProps = {
  /** The start of the keys of the first two titles. */
  titles: 'life:bind_stop:p' | 'covid:bind_stop:p';
  reason: TranslationKey;
  /** What can still be bought. */
  alternative: TranslationKey;
  /** "Buy Now" only closes the flow, which shows the products again. Otherwise it opens accident cover. */
  showsProducts?: boolean;
  contactTitle?: TranslationKey;
};

const Decline = (props: DeclineProps) => {
  const { strings } = useTexts();
  const closeFlow = useCloseFlow();
  const accident = useAccidentBlock(`${props.titles}:title_2`, props.alternative);
  const contact = useContactBlock(props.contactTitle);
  const products = {
    title: strings(`${props.titles}:title_2`),
    text: strings(props.alternative),
    link: { label: strings('button:buy_now'), onPress: closeFlow },
  };
  return (
    <StopPage
      blocks={[
        { title: strings(`${props.titles}:title_1`), text: strings(props.reason) },
        ...(props.showsProducts ? [products] : accident),
        contact,
      ]}
      onClose={closeFlow}
    />
  );
};

/** The health check for group life, critical illness or term life has failed. */
export const BindingStopIA = () => (
  <Decline
    titles="life:bind_stop:p"
    reason="life:bind_stop:p:text_1"
    alternative="life:bind_stop:p:text_2"
  />
);

/** An answer to the health questions rules out term life. */
export const TermLifeBindingStop = () => (
  <Decline
    titles="covid:bind_stop:p"
    reason="ca:termlife_insurance:bind_stop:p:text"
    alternative="ca:incomeprotection_insurance:bind_stop:p:text_2"
    contactTitle="p:contact_us"
  />
);

/** A child of 18 or more isn't in school full-time. */
export const BindingStopKids = () => (
  <Decline
    titles="life:bind_stop:p"
    reason="ca:kids_insurance:no_service:p:unfortunately_text"
    alternative="ca:kids_insurance:no_service:p:however_text"
    showsProducts
  />
);

/** The person has no job, or a dangerous one. */
export const BindingStopIncomeProtection = () => (
  <Decline
    titles="covid:bind_stop:p"
    reason="ca:incomeprotection_insurance:bind_stop:p:text_1"
    alternative="ca:incomeprotection_insurance:bind_stop:p:text_2"
    contactTitle="p:contact_us"
  />
);
