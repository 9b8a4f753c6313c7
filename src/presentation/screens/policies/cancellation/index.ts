export { DateScreen, TravelDateScreen } from './DateScreens';
export { NoticeScreen, ReceivedScreen } from './MessageScreens';
export { ReasonScreen } from './ReasonScreen';
