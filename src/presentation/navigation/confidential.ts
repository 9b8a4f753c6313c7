const routes = new Set<string>();

/**
 * Marks screens of a stack that analytics knows by one common name: those that ask about health or can end in a refusal, and
 * the stop pages. Which of them opened, in what order and which was the last would tell what the customer answered.
 */
export const confidential = <Screens extends object>(screens: Screens) => {
  for (const route of Object.keys(screens)) routes.add(route);
  return screens;
};

export const isConfidential = (route: string) => routes.has(route);
