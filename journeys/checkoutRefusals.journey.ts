import { covers } from './support/customer';
import { buyDespite, everything, payWithSavedCard } from './support/purchaseTroubles';

buyDespite({
  'the server fails before it charges': {
    fault: { kind: 'fail' },
    bought: 0,
    sees: 'The agency is closed for a moment.',
  },
  'the card is refused': { card: '0002', bought: 0, sees: 'Your card was declined.' },
  'one policy of two is refused': {
    cart: [covers.visitor, covers.superVisa],
    fault: { kind: 'refusePayment', provider: 'LLOYDS_SUPER_VISA' },
    bought: 1,
    sees: 'Purchased',
  },
  'one policy of two is refused and then paid': {
    cart: [covers.visitor, covers.superVisa],
    fault: { kind: 'refusePayment', provider: 'LLOYDS_SUPER_VISA' },
    way: async (customer) => {
      const { read } = customer;
      await payWithSavedCard(customer);
      await read('Purchased');
      await payWithSavedCard(customer);
    },
    bought: 2,
    sees: everything,
  },
});
