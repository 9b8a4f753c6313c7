import type { TranslationKey } from '@/config/texts';
import { StopPage } from '@/presentation/components/flowPages/StopPage';
import { useContactBlock } from '@/presentation/components/flowPages/useContactBlock';
import { useCloseFlow } from '@/presentation/hooks/useCloseFlow';
import { useTexts } from '@/state/translation';

type StopProps = {
  titles: 'life:bind_stop:p' | 'covid:bind_stop:p';
  reason: TranslationKey;
  /** What can still be bought. Its "Buy Now" only closes the flow, which shows the products again. */
  alternative: TranslationKey;
  contactTitle?: TranslationKey;
};

const Stop = ({ titles, reason, alternative, contactTitle }: StopProps) => {
  const { strings } = useTexts();
  const closeFlow = useCloseFlow();
  const contact = useContactBlock(contactTitle);
  const link = { label: strings('button:buy_now'), onPress: closeFlow };
  return (
    <StopPage
      blocks={[
        { title: strings(`${titles}:title_1`), text: strings(reason) },
        { title: strings(`${titles}:title_2`), text: strings(alternative), link },
        contact,
      ]}
      onClose={closeFlow}
    />
  );
};

/** A child of 18 or more isn't in school full-time. */
export const BindingStopKids = () => (
  <Stop
    titles="life:bind_stop:p"
    reason="ca:kids_insurance:no_service:p:unfortunately_text"
    alternative="ca:kids_insurance:no_service:p:however_text"
  />
);

/** The person has no job, or a dangerous one. */
export const BindingStopIncomeProtection = () => (
  <Stop
    titles="covid:bind_stop:p"
    reason="ca:incomeprotection_insurance:bind_stop:p:text_1"
    alternative="ca:incomeprotection_insurance:bind_stop:p:text_2"
    contactTitle="p:contact_us"
  />
);
