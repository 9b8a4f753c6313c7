import type { Payments } from './types';

const kit = (): typeof import('@stripe/stripe-react-native') =>
  require('@stripe/stripe-react-native');

export const payments: Payments = {
  start: async ({ publishableKey, merchantId }) => {
    try {
      await kit().initStripe({ publishableKey, merchantIdentifier: merchantId });
    } catch {
      // Without it the wallets are unavailable and a card gives no token, which is when customers are told.
    }
  },

  wallet: {
    isAvailable: async (isTest) => {
      try {
        return await kit().isPlatformPaySupported({ googlePay: { testEnv: isTest } });
      } catch {
        return false;
      }
    },

    pay: async ({ amount, currency, country, merchantName, isTest }) => {
      const { createPlatformPayPaymentMethod, PlatformPay, PlatformPayError } = kit();
      const cents = Math.round(amount * 100);
      const place = { merchantCountryCode: country, currencyCode: currency };
      const { paymentMethod, error } = await createPlatformPayPaymentMethod({
        applePay: {
          ...place,
          cartItems: [
            {
              label: merchantName,
              amount: String(cents / 100),
              paymentType: PlatformPay.PaymentType.Immediate,
            },
          ],
        },
        googlePay: {
          ...place,
          amount: cents,
          merchantName,
          testEnv: isTest,
          existingPaymentMethodRequired: false,
          isEmailRequired: false,
          billingAddressConfig: {
            format: PlatformPay.BillingAddressFormat.Full,
            isPhoneNumberRequired: false,
            isRequired: false,
          },
        },
      });
      if (paymentMethod) return { paymentMethodId: paymentMethod.id };
      return error.code === PlatformPayError.Canceled ? {} : { error: error.message };
    },

    confirm: async (clientSecret, paymentMethodId) => {
      const { confirmPayment, PaymentIntent, retrievePaymentIntent } = kit();
      const { Processing, RequiresCapture, Succeeded } = PaymentIntent.Status;
      const isPaid = (status?: string) =>
        status === Succeeded || status === Processing || status === RequiresCapture;

      const prepared = await retrievePaymentIntent(clientSecret);
      if (isPaid(prepared.paymentIntent?.status)) return true;
      const confirmed = await confirmPayment(clientSecret, {
        paymentMethodType: 'Card',
        paymentMethodData: { paymentMethodId },
      });
      return isPaid(confirmed.paymentIntent?.status);
    },
  },

  get CardEntry() {
    return (require('./CardEntry') as typeof import('./CardEntry')).CardEntry;
  },
};
