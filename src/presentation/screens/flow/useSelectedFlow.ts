import { useAppSelector } from '@/state/hooks';

/** The product that the customer opened on the home screen. */
export const useSelectedFlow = () =>
  useAppSelector(({ products: { productLines, productLineFlowSelected: selected } }) =>
    productLines
      .find(({ id }) => id === selected?.productLineFlowID)
      ?.product_line_flows.find(({ id }) => id === selected?.productLineID),
  );
