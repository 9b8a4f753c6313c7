import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import type { Closable } from './routes';
import type { TravelRoute } from '@/domain/travellers/nextStep';
import type { PlanRoute } from '@/domain/travellers/tripDates';

/**
 * What the travel stacks of both countries have in common. Each registers its screens with `closeModalHandler` as an
 * initial parameter, so nobody passes it on.
 */
export type TravelRoutes = Record<
  'TripTravellers' | TravelRoute | PlanRoute | 'NoServiceAreaCA',
  Closable | undefined
> & { 'tab-profile': undefined };

export type TravelScreenProps<Route extends keyof TravelRoutes> = NativeStackScreenProps<
  TravelRoutes,
  Route
>;
