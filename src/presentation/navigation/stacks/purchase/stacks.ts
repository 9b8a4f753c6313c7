export { ProductLineFlowStack } from '@/presentation/navigation/stacks/ProductLineFlowStack';
export { QuoteSummaryStack } from '@/presentation/navigation/stacks/QuoteSummaryStack';
