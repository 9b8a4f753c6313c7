import { useFlowNavigator } from './useFlowNavigator';
import { useLeaveFlow } from '@/presentation/hooks/useLeaveFlow';
import type { FlowAction } from '@/domain/productLines';
import type { ProductGroupScreens } from '@/domain/providers';
import { ProcessActions } from '@/services/flow/processActions';
import { useAppSelector } from '@/state/hooks';

/** What configuration says about the product being bought. */
export const useSelectedGroup = () =>
  useAppSelector(({ products: { productSelected: product }, provider }) =>
    product
      ? provider.provider?.[product.providerId]?.productGroup[product.productGroupId]
      : undefined,
  );

/** A screen of the product being bought: what configuration says about it, and the ways on and out. */
export const useConfiguredScreen = <Route extends keyof ProductGroupScreens>(route: Route) => {
  const product = useAppSelector((state) => state.products.productSelected);
  const group = useSelectedGroup();
  const navigator = useFlowNavigator();
  return {
    product,
    group,
    screen: group?.screen?.[route],
    stepBack: navigator.stepBack,
    push: navigator.push,
    leaveFlow: useLeaveFlow(),
    /** Runs an action list and returns whether it succeeded. After a failure the customer has already been told. */
    run: async (actions: readonly FlowAction[] = []) => {
      if (!actions.length) return true;
      return ProcessActions.execute(actions, navigator).then(
        () => true,
        () => false,
      );
    },
  };
};
