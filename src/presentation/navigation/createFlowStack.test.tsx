import {
  createNavigationContainerRef,
  NavigationContainer,
  StackActions,
  type ParamListBase,
} from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Button } from 'react-native';
import { createFlowStack } from './createFlowStack';
import { BackHandlersContext, createBackHandlers } from '@/presentation/hooks/systemBack';
import { useBackAction } from '@/presentation/hooks/useBackAction';
import { useFlowNavigation, type FlowNavigation } from '@/presentation/hooks/useFlowNavigation';
import { holdLoading, releaseLoading, updateLoadingStep } from '@/state/slices/ui';
import { store } from '@/state/store';

type Outer = Record<'introduction' | 'product' | 'summary' | 'finished', undefined>;
type Inner = Record<'people' | 'dates' | 'plan' | 'stop', undefined>;

/** Opens a product's stack inside a flow's stack, on a page of dates that has a back action of its own. */
const openDates = () => {
  const container = createNavigationContainerRef<ParamListBase>();
  const handlers = createBackHandlers();
  const discardDates = jest.fn();
  const navigations: Record<string, FlowNavigation<Outer & Inner>> = {};
  const remember = (name: string, navigation: FlowNavigation<Outer & Inner>) => {
    navigations[name] = navigation;
  };
  const Page = ({ route }: { route: { name: string } }) => {
    const navigation = useFlowNavigation<Outer & Inner>();
    remember(route.name, navigation);
    const leaveDates = () => {
      discardDates();
      navigation.goBack();
    };
    const goBack = useBackAction(route.name === 'dates' ? leaveDates : undefined);
    return <Button title={`Back from ${route.name}`} onPress={goBack} />;
  };
  const page = () => Page;
  const Product = createFlowStack<Inner>({ people: page, dates: page, plan: page, stop: page });
  const Flow = createFlowStack<Outer>(
    { introduction: page, product: () => Product, summary: page, finished: page },
    { lastPages: ['finished'] },
  );
  render(
    <NavigationContainer ref={container}>
      <BackHandlersContext value={handlers}>
        <Flow />
      </BackHandlersContext>
    </NavigationContainer>,
  );
  const shown = () => container.getCurrentRoute()!.name;
  const goTo = (name: keyof (Outer & Inner)) => act(() => navigations[shown()]!.goTo(name));
  goTo('product');
  goTo('dates');
  return {
    shown,
    goTo,
    navigations,
    discardDates,
    arrow: () => fireEvent.press(screen.getByRole('button', { name: `Back from ${shown()}` })),
    system: () => act(() => void handlers.goBack()),
    closesModal: () => !handlers.goBack(),
    swipe: () => {
      const target = container.getRootState()!.routes[1]!.state!.key;
      const source = container.getCurrentRoute()!.key;
      act(() => container.dispatch({ ...StackActions.pop(), source, target }));
    },
  };
};

test.each(['arrow', 'system', 'swipe'] as const)('%s back runs the page’s action once', (way) => {
  const flow = openDates();
  flow[way]();
  expect(flow.shown()).toBe('people');
  expect(flow.discardDates).toHaveBeenCalledTimes(1);
});

test('system back goes through the stack in front, page by page', () => {
  const flow = openDates();
  flow.goTo('plan');
  flow.goTo('summary');
  for (const page of ['plan', 'dates', 'people', 'introduction']) {
    flow.system();
    expect(flow.shown()).toBe(page);
  }
  expect(flow.closesModal()).toBe(true);
});

test('there is no way back from a last page', () => {
  const flow = openDates();
  flow.goTo('finished');
  expect(flow.closesModal()).toBe(true);
});

test('going to an earlier page returns to it, and a covered page opens nothing', () => {
  const flow = openDates();
  act(() => flow.navigations.people!.goTo('plan'));
  expect(flow.shown()).toBe('dates');
  flow.goTo('people');
  flow.system();
  expect(flow.shown()).toBe('introduction');
  expect(flow.discardDates).not.toHaveBeenCalled();
});

test('a step that the customer has left opens nothing', () => {
  const flow = openDates();
  store.dispatch(holdLoading());
  store.dispatch(updateLoadingStep('left'));
  flow.goTo('plan');
  expect(flow.shown()).toBe('dates');
  store.dispatch(releaseLoading());
  flow.goTo('plan');
  expect(flow.shown()).toBe('plan');
});

test('a decline removes the questions', () => {
  const flow = openDates();
  act(() => flow.navigations.dates!.decline('stop'));
  expect(flow.shown()).toBe('stop');
  flow.system();
  expect(flow.shown()).toBe('introduction');
});

test('a reply that comes after its modal has closed opens nothing', () => {
  const container = createNavigationContainerRef<ParamListBase>();
  const remember = jest.fn<void, [FlowNavigation<Outer>]>();
  const Page = () => void remember(useFlowNavigation<Outer>());
  const Modal = createFlowStack<{ people: undefined }>({ people: () => Page });
  const Home = () => {
    const [isOpen, setOpen] = useState(true);
    return (
      <>
        <Button title="Close" onPress={() => setOpen(false)} />
        {isOpen && <Modal />}
      </>
    );
  };
  const Tabs = createFlowStack<Record<'home' | 'summary', undefined>>({
    home: () => Home,
    summary: () => () => null,
  });
  render(
    <NavigationContainer ref={container}>
      <Tabs />
    </NavigationContainer>,
  );
  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  act(() => remember.mock.lastCall![0].goTo('summary'));
  expect(container.getRootState()!.routes.map(({ name }) => name)).toEqual(['home']);
});
