import type { PlanLine } from '@/domain/pricing';

/** Chooses one amount of a product, or with null all of its lines. Other products stay as they are. */
export const enablePlan = <Line extends PlanLine>(
  lines: readonly Line[],
  code: string,
  coverage: number | null,
  isOn: boolean,
): Line[] =>
  lines.map((line) =>
    line.code === code
      ? { ...line, enabled: isOn && (coverage === null || line.coverage === coverage) }
      : line,
  );

export const disableAllPlans = <Line extends PlanLine>(lines: readonly Line[]): Line[] =>
  lines.map((line) => ({ ...line, enabled: false }));
