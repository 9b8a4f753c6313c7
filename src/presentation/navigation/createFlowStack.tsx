import { useIsFocused, type ParamListBase } from '@react-navigation/native';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import {
  createContext,
  createElement,
  use,
  useEffect,
  type ComponentType,
  type ReactNode,
} from 'react';
import { createStackNavigator } from './stackNavigator';
import {
  WindowHost,
  WindowHostContext,
} from '@/presentation/components/overlays/FullScreenModal/WindowHost';
import { useSystemBack } from '@/presentation/hooks/systemBack';

/**
 * A stack's screens by route, as `calendar: () => CalendarScreen`. Being functions, they leave a screen's code alone until
 * it is first opened. The first row is the initial route. `Outer` names the routes of the surrounding stacks that these
 * screens lead to.
 */
export type Screens<Routes extends ParamListBase, Outer extends ParamListBase = Routes> = {
  [Name in keyof Routes]: () => ComponentType<NativeStackScreenProps<Routes & Outer, Name>>;
};

const StackDepth = createContext(0);

type BackThroughPagesProps = { onBack?: () => void; children: ReactNode };

/** Lets system back pop this stack, unless a stack inside it can go back or another screen covers it. */
const BackThroughPages = ({ onBack, children }: BackThroughPagesProps) => {
  const depth = use(StackDepth);
  useSystemBack(depth, onBack);
  return <StackDepth value={depth + 1}>{children}</StackDepth>;
};

/** In a modal, each page draws what opens from it over itself. */
const pageOf = (getScreen: () => ComponentType) => {
  const Page = (props: object) => {
    'use no memo';
    const screen = createElement(getScreen(), props);
    return use(WindowHostContext) ? <WindowHost>{screen}</WindowHost> : screen;
  };
  return Page;
};

/** Long enough for the stack's first screen to slide in. */
const PRELOAD_DELAY = 400;

type StackOptions<Name> = {
  /** Nobody can go back from these: there, system back closes the modal. */
  lastPages?: readonly Name[];
  /** Heavy screens that follow a request. Their code runs soon after the stack opens, not while the customer waits. */
  preloads?: readonly Name[];
};

/** Creates a stack from its table of screens. It can be rendered in a modal or be a screen of another stack. */
export const createFlowStack = <Routes extends ParamListBase, Outer extends ParamListBase = Routes>(
  screens: Screens<Routes, Outer>,
  { lastPages = [], preloads = [] }: StackOptions<keyof Routes> = {},
) => {
  const Stack = createStackNavigator();
  const rows = (Object.entries(screens) as [string, () => ComponentType][]).map(
    ([name, getScreen]) => ({ name, Page: pageOf(getScreen) }),
  );
  const isLastPage = (name = '') => lastPages.includes(name);

  const FlowStack = () => {
    // The React Compiler would move the callbacks below out of this factory, away from `Stack`.
    'use no memo';
    const isInFront = useIsFocused();
    useEffect(() => {
      const timers = preloads.map((name) => setTimeout(screens[name], PRELOAD_DELAY));
      return () => timers.forEach(clearTimeout);
    }, []);
    return (
      <Stack.Navigator
        screenOptions={{ headerShown: false }}
        layout={({ state: { index, routes }, navigation, children }) => {
          const canGoBack = isInFront && index > 0 && !isLastPage(routes[index]?.name);
          return (
            <BackThroughPages onBack={canGoBack ? () => navigation.goBack() : undefined}>
              {children}
            </BackThroughPages>
          );
        }}
      >
        {rows.map(({ name, Page }) => (
          <Stack.Screen
            key={name}
            name={name}
            component={Page}
            options={{ gestureEnabled: !isLastPage(name) }}
          />
        ))}
      </Stack.Navigator>
    );
  };
  // The table stays readable for tests that check every stack.
  return Object.assign(FlowStack, { screens });
};
