import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import type { TravelRoute } from '@/domain/travellers/nextStep';
import type { PlanRoute } from '@/domain/travellers/tripDates';

/** What the travel stacks of both countries have in common. */
export type TravelRoutes = Record<
  'TripTravellers' | TravelRoute | PlanRoute | 'NoServiceAreaCA',
  undefined
> & { 'tab-profile': undefined };

export type TravelScreenProps<Route extends keyof TravelRoutes> = NativeStackScreenProps<
  TravelRoutes,
  Route
>;
