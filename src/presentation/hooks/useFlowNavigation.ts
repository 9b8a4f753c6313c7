import { useNavigation, type ParamListBase } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useIsInFront } from './useIsInFront';
import { declineScreenContactAgent } from '@/domain/decline';
import { isStepLeft } from '@/services/http/loadingStep';

/** A route's name, and its parameters if it has any. */
type Destination<Routes extends ParamListBase> = {
  [Name in keyof Routes & string]: undefined extends Routes[Name]
    ? [name: Name, params?: Routes[Name]]
    : [name: Name, params: Routes[Name]];
}[keyof Routes & string];

/** The names of the routes that need no parameters. */
export type PlainRoute<Routes extends ParamListBase> = {
  [Name in keyof Routes & string]: undefined extends Routes[Name] ? Name : never;
}[keyof Routes & string];

export type FlowNavigation<Routes extends ParamListBase> = {
  /** Returns to the route if it is in the stack, and pushes it otherwise. Also reaches the stacks around this one. */
  goTo: (...to: Destination<Routes> | [PlainRoute<Routes>]) => void;
  /** Pushes the route even if it is in the stack. */
  push: (...to: Destination<Routes> | [PlainRoute<Routes>]) => void;
  replace: (...to: Destination<Routes> | [PlainRoute<Routes>]) => void;
  goBack: () => void;
  /** Makes a stop page the stack's only route, so that the questions can't be answered again. */
  decline: (stopPage: PlainRoute<Routes>) => void;
};

/**
 * How a screen moves on. Only the focused screen can, so a double tap or a late reply opens nothing. Nor does a step that
 * the customer has left, even if it could do without what was loading.
 */
export const useFlowNavigation = <Routes extends ParamListBase>() => {
  const navigation = useNavigation<NativeStackNavigationProp<ParamListBase>>();
  const isInFront = useIsInFront();
  const ifWanted =
    (move: (name: string, params?: object) => void) => (name: string, params?: object) => {
      if (isInFront() && !isStepLeft()) move(name, params);
    };
  return {
    goTo: ifWanted((name, params) => navigation.navigate(name, params, { pop: true })),
    push: ifWanted((name, params) => navigation.push(name, params)),
    replace: ifWanted((name, params) => navigation.replace(name, params)),
    goBack: () => {
      if (isInFront()) navigation.goBack();
    },
    decline: ifWanted((name) => declineScreenContactAgent(navigation, name)),
  } as FlowNavigation<Routes>;
};
