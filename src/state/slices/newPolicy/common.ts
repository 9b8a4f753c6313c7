import { initialPolicy, type NewPolicyState, slice } from './slice';
import type { FlowType } from '@/domain/flowTypes';

export const updateFlowType = slice.on(
  'UPDATE_FLOW_TYPE',
  ['flowType'],
  (policy, flowType?: FlowType | '') => {
    policy.flowType = flowType;
  },
);
export const updateProviderIdAndGroupId = slice.on(
  'UPDATE_PROVIDER_ID_AND_GROUP_ID',
  ['providerId', 'groupId'],
  (policy, providerId: string, groupId: string) => {
    policy.providerId = providerId;
    policy.groupId = groupId;
  },
);
export const updateShoppingCartPolicies = slice.set(
  'UPDATE_SHOPPING_CART_POLICIES',
  'shoppingCartPolicies',
  'policies',
);

const takeWhole = (_: NewPolicyState, state: NewPolicyState) => state;
const replacePolicy = slice.on('RESET_NEW_POLICY', ['state'], takeWhole);
export const resetNewPolicy = () => replacePolicy(initialPolicy);
slice.on('RESET_LIFE_NEW_POLICY', ['state'], takeWhole);
