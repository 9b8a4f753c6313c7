import {
  CommonActions,
  findFocusedRoute,
  useNavigation,
  type NavigationProp,
} from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, type ComponentType, type ReactNode } from 'react';
import { enablePush } from './enablePush';
import { ModalPushOptIn } from './ModalPushOptIn';
import { Notifications } from './Notifications';
import { ProductsTabBar } from './ProductsTabBar';
import { HeaderWrapper, ProductsWrapper, Wrapper } from './styles';
import { useFirstDisplay } from './useFirstDisplay';
import { useHomeModals, type HomeModal } from './useHomeModals';
import { isChosen, useLinks } from './useLinks';
import { useStoreReview } from './useStoreReview';
import { RewardsScreen } from '@/presentation/screens/home/Rewards';
import { AppText } from '@/presentation/components/basics/AppText';
import { FullScreenModal } from '@/presentation/components/overlays/FullScreenModal';
import { LoadingIndicator } from '@/presentation/components/overlays/LoadingIndicator';
import { ScreenLayout } from '@/presentation/components/layouts/ScreenLayout';
import { usePurchaseStacks } from '@/presentation/navigation/stacks/purchase';
import { useOnReturn } from '@/presentation/hooks/useOnReturn';
import type { TabRoutes } from '@/presentation/navigation/routes';
import { colors } from '@/presentation/theme';
import type { LinkedPlace } from '@/domain/links';
import { sleep } from '@/domain/sleep';
import { renewAccount } from '@/services/account/accountLoads';
import { findBlockingPurchase } from '@/services/checkout/purchases';
import { flowClosed } from '@/state/flowClosed';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { updateShoppingCart } from '@/state/slices/payment';
import {
  updateProductLineFlowSelected,
  type SelectedProductLineFlow,
} from '@/state/slices/products';
import { updateShowModalEnablePush } from '@/state/slices/settings';
import { updateOpenModalProductName } from '@/state/slices/ui';
import { useTexts } from '@/state/translation';

/** Lets the customer see where they are before something opens over it. */
const pause = 500;

export const ProductsScreen = () => {
  const { strings } = useTexts();
  const dispatch = useAppDispatch();
  const navigation = useNavigation<NavigationProp<TabRoutes>>();
  const firstName = useAppSelector((state) => state.user.firstName);
  const country = useAppSelector((state) => state.user.country);
  const mayAskForPush = useAppSelector((state) => state.settings.showModalEnablePush);
  const selectedFlow = useAppSelector((state) => state.products.productLineFlowSelected);
  const isLoading = useAppSelector((state) => state.ui.isLoading);
  const requestedProduct = useAppSelector((state) => state.ui.openModalProductName);
  const productLines = useAppSelector((state) => state.products.productLines);
  const { open, opening, inTurn, unlessBusy } = useHomeModals();
  const stacks = usePurchaseStacks(opening);

  useFirstDisplay(country);
  useStoreReview();
  useOnReturn(renewAccount);

  const goHome = async () => {
    navigation.navigate('tab-home');
    await sleep(pause);
    // The customer may have opened another tab meanwhile, and iOS shows no modal of a hidden one.
    navigation.navigate('tab-home');
  };

  const openCart = (id: number): HomeModal => {
    // With the app in front, nothing else has: the customer may have added a card elsewhere.
    renewAccount();
    dispatch(updateShoppingCart({ id, items: [] }));
    return 'quoteSummary';
  };

  /** A purchase whose outcome the customer hasn't seen comes first: they may be about to buy the same again. */
  const beginFlow = (selected: SelectedProductLineFlow): HomeModal => {
    const cart = findBlockingPurchase();
    if (cart) return openCart(cart);
    dispatch(updateProductLineFlowSelected(selected));
    return 'productFlow';
  };

  const openProduct = (selected: SelectedProductLineFlow) => unlessBusy(() => beginFlow(selected));

  const findOnSale = (lineId?: string, flowId?: string): SelectedProductLineFlow | undefined => {
    const line = productLines.find(({ id }) => id === lineId);
    const flow = line?.product_line_flows.find(({ id }) => id === flowId);
    return line && flow && { productLineID: flow.id, productLineFlowID: line.id };
  };

  const openRequestedProduct = useEffectEvent((name: string) =>
    inTurn(async () => {
      await goHome();
      dispatch(updateOpenModalProductName(null));
      const selected = findOnSale(...name.split('#'));
      return selected && beginFlow(selected);
    }),
  );
  useEffect(() => {
    if (requestedProduct) openRequestedProduct(requestedProduct);
  }, [requestedProduct]);

  /** The carts that a link asked for and that haven't opened yet. */
  const waitingCarts = useRef(new Set<number>());

  useLinks((place: LinkedPlace) => {
    const [{ state: stack } = {}] = navigation.getState().routes;
    const page = stack && findFocusedRoute(stack)?.name;
    // It would open again after it is closed, also a cart that has been bought by then.
    if (open && isChosen(place, page)) {
      // The customer may have gone back from the cart's summary to a question.
      if ('cart' in place && open.name === 'productFlow' && page !== 'finished-purchase')
        navigation.dispatch({
          ...CommonActions.navigate('quote-summary', undefined, { pop: true }),
          target: stack?.key,
        });
      return;
    }
    if ('product' in place) {
      dispatch(updateOpenModalProductName(`${place.product.line}#${place.product.flow}`));
      return;
    }
    if ('cart' in place) {
      if (waitingCarts.current.has(place.cart)) return;
      waitingCarts.current.add(place.cart);
    }
    inTurn(async () => {
      if ('tab' in place) {
        navigation.navigate(`tab-${place.tab}`);
        return;
      }
      await goHome();
      waitingCarts.current.delete(place.cart);
      return openCart(place.cart);
    });
  });

  const askForPush = useEffectEvent(() => {
    if (mayAskForPush) inTurn(() => 'pushOptIn');
  });
  useEffect(() => {
    const timer = setTimeout(() => askForPush(), pause);
    return () => clearTimeout(timer);
  }, []);

  const close = () => open?.close();
  const leaveFlow = () => {
    flowClosed();
    close();
    renewAccount();
  };
  /**
   * An agent can move the customer to the other country, which sells other products, while one of this country opens. It
   * closes once it has loaded, since only its own screens end the loading overlay.
   */
  const leaveUnsoldFlow = useEffectEvent(() => {
    if (open?.name !== 'productFlow' || !selectedFlow) return;
    if (!findOnSale(selectedFlow.productLineFlowID, selectedFlow.productLineID)) leaveFlow();
  });
  useEffect(() => {
    if (!isLoading) leaveUnsoldFlow();
  }, [productLines, isLoading]);

  const answerPushOptIn = () => {
    dispatch(updateShowModalEnablePush(false));
    close();
  };

  const modal = (
    name: HomeModal,
    content: ReactNode,
    onRequestClose = close,
    animationType: 'slide' | 'none' = 'slide',
  ) => (
    <FullScreenModal
      key={`${name}-${opening}`}
      visible={open?.name === name}
      animationType={animationType}
      onRequestClose={onRequestClose}
    >
      {content}
    </FullScreenModal>
  );

  const flow = (name: HomeModal, Stack?: ComponentType<{ closeModalHandler: () => void }>) =>
    modal(name, Stack ? <Stack closeModalHandler={leaveFlow} /> : <LoadingIndicator />, leaveFlow);

  return (
    <Wrapper>
      <Notifications />
      <ScreenLayout
        hasLogo
        logoPosition="left"
        backgroundColor={colors.background}
        backgroundBottomColor={colors.background}
        navigationBackgroundColor={colors.background}
        navigationIconNameRight="rewards"
        navigationOnPressIconRight={() => unlessBusy(() => 'rewards')}
      >
        <HeaderWrapper>
          <AppText
            role="heading"
            aria-level={1}
            fontSize={15}
            lineHeight={17}
            color={colors.greyMidDarkMedium}
          >
            {strings('home:p:welcome', false, { first_name: firstName })}
          </AppText>
        </HeaderWrapper>
        <ProductsWrapper>
          <ProductsTabBar showModalProduct={openProduct} />
        </ProductsWrapper>
      </ScreenLayout>
      {flow('productFlow', stacks?.ProductLineFlowStack)}
      {flow('quoteSummary', stacks?.QuoteSummaryStack)}
      {modal('rewards', <RewardsScreen onCloseButton={close} />)}
      {modal(
        'pushOptIn',
        <ModalPushOptIn
          onClose={answerPushOptIn}
          onContinue={() => {
            answerPushOptIn();
            void enablePush();
          }}
        />,
        close,
        'none',
      )}
    </Wrapper>
  );
};
