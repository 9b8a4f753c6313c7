/** One priced choice of a page: a person who can get a cover, or an amount of it. */
export type OfferRow = {
  /** Unique among the rows of a page. */
  id: string | number;
  label: string;
  /** Without it the row shows no price. */
  price?: number;
  isTicked: boolean;
  /** Small capitals after the label, such as "(Recommended)". */
  remark?: string;
  /** A badge on the row's top edge, such as "Popular". */
  badge?: string;
  isDisabled?: boolean;
  /** Has this cover already: the row can't be ticked, and says so in place of a price. */
  isCovered?: boolean;
};

/** "No thanks" must never buy anything, so it works only while no row is ticked. */
export const canDecline = (rows: readonly OfferRow[]) => !rows.some((row) => row.isTicked);

/** The rows of a collapsed list: the first `count`, and every ticked one, since that is being paid for. */
export const collapsedRows = <Row extends OfferRow>(rows: readonly Row[], count: number) =>
  rows.filter((row, index) => index < count || row.isTicked);
