import { pandemicQuestions } from '@/presentation/screens/travel/pandemic/pandemicQuestions';

/** The rows that the travel stacks of both countries have. They come first, since both open on the travellers. */
export const sharedTravelScreens = {
  TripTravellers: () =>
    (
      require('@/presentation/screens/travel/shared/TripTravellers') as typeof import('@/presentation/screens/travel/shared/TripTravellers')
    ).TripTravellersScreen,
  TripDates: () =>
    (
      require('@/presentation/screens/travel/shared/TripDates') as typeof import('@/presentation/screens/travel/shared/TripDates')
    ).TripDatesScreen,
  ...pandemicQuestions,
  CovidCoverage: () =>
    (
      require('@/presentation/screens/travel/pandemic/CovidCoverage') as typeof import('@/presentation/screens/travel/pandemic/CovidCoverage')
    ).CovidCoverage,
  BindingStop: () =>
    (
      require('@/presentation/screens/travel/shared/TravelBindingStop') as typeof import('@/presentation/screens/travel/shared/TravelBindingStop')
    ).TravelBindingStop,
};
