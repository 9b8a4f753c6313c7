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
      const isPaid = async () => {
        const { paymentIntent, error } = await retrievePaymentIntent(clientSecret);
        if (!paymentIntent) throw new Error(error.message);
        return [Succeeded, Processing, RequiresCapture].includes(paymentIntent.status);
      };

      if (await isPaid()) return true;
      // Its own reply can get lost after the payment.
      await confirmPayment(clientSecret, {
        paymentMethodType: 'Card',
        paymentMethodData: { paymentMethodId },
      });
      return isPaid();
    },
  },

  get CardEntry() {
    return (require('./CardEntry') as typeof import('./CardEntry')).CardEntry;
  },
};
