/** Both screens that end every flow, for the navigators that register them. */
export { FinishedPurchaseScreen } from './FinishedPurchase';
export { QuoteSummaryScreen } from './QuoteSummary';
