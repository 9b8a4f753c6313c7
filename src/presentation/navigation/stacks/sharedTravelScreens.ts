import { confidential } from '@/presentation/navigation/confidential';
import { pandemicQuestions } from '@/presentation/screens/travel/pandemic/pandemicQuestions';
import { CovidCoverage } from '@/presentation/screens/travel/pandemic/CovidCoverage';
import { TravelBindingStop } from '@/presentation/screens/travel/shared/TravelBindingStop';
import { TripDatesScreen } from '@/presentation/screens/travel/shared/TripDates';
import { TripTravellersScreen } from '@/presentation/screens/travel/shared/TripTravellers';

/** The rows that the travel stacks of both countries have. They come first, since both open on the travellers. */
export const sharedTravelScreens = {
  TripTravellers: () => TripTravellersScreen,
  TripDates: () => TripDatesScreen,
  ...confidential({ ...pandemicQuestions, BindingStop: () => TravelBindingStop }),
  CovidCoverage: () => CovidCoverage,
};
