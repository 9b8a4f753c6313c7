import { useEffect, useEffectEvent, useState } from 'react';
import { Vibration } from 'react-native';
import { trackPurchaseStep } from '@/services/analytics';
import { RewardsService } from '@/services/api/rewardsService';
import { noTotalPrice } from '@/state/slices/payment';
import { store } from '@/state/store';
import { showSuccess } from '@/state/toast';
import { useTexts } from '@/state/translation';

const pauseBeforeCongratulation = 1000;

const reportPurchase = () => {
  const { payment, settings } = store.getState();
  // The cart was bought earlier, and reported then.
  if (payment.totalPrice === noTotalPrice) return;
  const total = String(payment.totalPrice);
  const af_currency = settings.countryResidence === 'CA' ? 'CAD' : 'USD';
  trackPurchaseStep(
    'af_purchase',
    { af_revenue: total, af_currency },
    { eventNameWithProvider: total, af_currency },
  );
};

/** Reports the purchase and congratulates, once. Gives the customer's referral link when it is known. */
export const useFirstDisplay = (congratulates: boolean) => {
  const { strings } = useTexts();
  const [link, setLink] = useState('');
  const begin = useEffectEvent(() => {
    reportPurchase();
    if (!congratulates) return undefined;
    return setTimeout(() => {
      Vibration.vibrate();
      showSuccess(strings('p:policy_purchase_text'));
    }, pauseBeforeCongratulation);
  });
  useEffect(() => {
    let isShown = true;
    const timer = begin();
    RewardsService.coupomLink().then(
      (found) => isShown && setLink(found ?? ''),
      // An invitation goes out without a link too.
      () => undefined,
    );
    return () => {
      isShown = false;
      clearTimeout(timer);
    };
  }, []);
  return link;
};
