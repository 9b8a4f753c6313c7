import { chooseCard, type NewPolicyState, slice } from './slice';
import { without } from '@/state/slices/entries';

const property = slice.at('property');

type PropertyState = NewPolicyState['property'];

export const addPetOnPolicy = property.on(
  'ADD_PET_ON_POLICY',
  ['id', 'petName'],
  ({ pets }, id: number, petName: string) => {
    pets.push({ petName, id });
  },
);
export const removePetOnPolicy = property.on('REMOVE_PET_ON_POLICY', ['id'], (part, id: number) => {
  part.pets = without(part.pets, id);
});
export const updatePropertyQuote = property.on(
  'UPDATE_PROPERTY_QUOTE',
  [
    'monthlyPrice',
    'taxAmount',
    'discount',
    'referenceNumber',
    'policyId',
    'quoteId',
    'initialPayment',
    'initialFees',
  ],
  (
    part,
    monthlyPrice: number,
    taxAmount: number,
    discount: number,
    referenceNumber: PropertyState['referenceNumber'],
    policyId: PropertyState['policyId'],
    quoteId: PropertyState['quoteId'],
    initialPayment: number,
    initialFees: number,
  ) => ({
    ...part,
    monthlyPrice,
    taxAmount,
    discount,
    referenceNumber,
    policyId,
    quoteId,
    initialPayment,
    initialFees,
  }),
);
export const updatePropertyPolicyPaymentCard = property.on(
  'UPDATE_PROPERTY_POLICY_PAYMENT_CARD',
  ['card'],
  chooseCard,
);
