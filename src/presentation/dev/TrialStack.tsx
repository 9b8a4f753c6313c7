import { NavigationContainer } from '@react-navigation/native';
import { useState } from 'react';
import { AppButton } from '@/presentation/components/buttons/AppButton';
import { FullScreenModal } from '@/presentation/components/overlays/FullScreenModal';
import { ScreenLayout } from '@/presentation/components/layouts/ScreenLayout';
import { Spacer } from '@/presentation/components/basics/Spacer';
import { createFlowStack, type Screens } from '@/presentation/navigation/createFlowStack';
import { CloseFlowContext } from '@/presentation/hooks/useCloseFlow';
import type { TravelRoutes, TravelScreenProps } from '@/presentation/navigation/travelRoutes';
import type { TravelFlowType } from '@/domain/flowTypes';
import { flowClosed } from '@/state/flowClosed';
import { useAppDispatch } from '@/state/hooks';
import { updateFlowType } from '@/state/slices/newPolicy';
import { updateProductSelected } from '@/state/slices/products';

const later: (keyof TravelRoutes)[] = [
  'NoServiceAreaUS',
  'TotalCost',
  'OutsideUsa',
  'PandemicSmokingQuestion',
  'TripProtection',
  'TravelMedical',
  'tab-profile',
];

const flows: TravelFlowType[] = [
  'single-trip',
  'covid-insurance',
  'trip-protection',
  'velko-usa-plus',
];

/** Stands for a screen of a travel stack: says its name, and leads to the dates. */
const LaterScreen = ({ navigation, route }: TravelScreenProps<keyof TravelRoutes>) => (
  <ScreenLayout
    title={route.name}
    onPressBackButton={() => navigation.goBack()}
    fixedButtonText="TripDates"
    fixedButtonAction={() => navigation.navigate('TripDates')}
  />
);

const Stack = createFlowStack({
  TripTravellers: () =>
    (
      require('@/presentation/screens/travel/shared/TripTravellers') as typeof import('@/presentation/screens/travel/shared/TripTravellers')
    ).TripTravellersScreen,
  TripDates: () =>
    (
      require('@/presentation/screens/travel/shared/TripDates') as typeof import('@/presentation/screens/travel/shared/TripDates')
    ).TripDatesScreen,
  ...Object.fromEntries(later.map((name) => [name, () => LaterScreen])),
} as unknown as Screens<TravelRoutes>);

/** For developers: the screens of a US trip that stand ready, before the travel stack that will show them. */
export const TrialStack = () => {
  const dispatch = useAppDispatch();
  const [isOpen, setOpen] = useState(false);
  const closeModalHandler = () => {
    setOpen(false);
    flowClosed();
  };
  const begin = (flowType: TravelFlowType) => {
    dispatch(updateProductSelected({ providerId: 'IMG', productGroupId: 'international' }));
    dispatch(updateFlowType(flowType));
    setOpen(true);
  };
  return (
    <ScreenLayout title="Trial" contentScrolls>
      {flows.map((flowType) => (
        <AppButton key={flowType} text={flowType} height={44} onClick={() => begin(flowType)} />
      ))}
      <Spacer height={20} />
      <FullScreenModal visible={isOpen} onRequestClose={closeModalHandler}>
        <NavigationContainer documentTitle={{ formatter: () => 'Velko' }}>
          <CloseFlowContext value={closeModalHandler}>
            <Stack />
          </CloseFlowContext>
        </NavigationContainer>
      </FullScreenModal>
    </ScreenLayout>
  );
};
