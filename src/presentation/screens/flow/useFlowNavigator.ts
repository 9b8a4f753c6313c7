import { useNavigation, useRoute, type ParamListBase } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import type { FlowNavigator } from '@/domain/flow/navigator';
import { useIsMounted } from '@/presentation/hooks/useIsInFront';

/** Routes come from configuration, so any name will do. */
export const useAnyNavigation = () => useNavigation<NativeStackNavigationProp<ParamListBase>>();

/** The navigation that configured action lists use. */
export const useFlowNavigator = (): FlowNavigator => {
  const navigation = useAnyNavigation();
  const { key } = useRoute();
  const isMounted = useIsMounted();
  /** How many screens lie on top of this one; -1 once it has gone. */
  const above = () => {
    const { routes } = navigation.getState();
    const own = routes.findIndex((route) => route.key === key);
    return own < 0 || !isMounted() ? -1 : routes.length - 1 - own;
  };
  return {
    // Only the screen on top opens another: the second tap on its button comes too late.
    push: (screen, params) => {
      if (above() === 0) navigation.push(screen, params);
    },
    stepBack: () => {
      if (above() >= 0) navigation.pop(above() || 1);
    },
  };
};
