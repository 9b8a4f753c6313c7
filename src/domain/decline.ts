type Navigator = { reset(state: { index: 0; routes: { name: string }[] }): void };

/** Ends a purchase on a stop page: from there customers reach an agent, but not the questions again. */
export const declineScreenContactAgent = (navigation: Navigator, stopPage: string) =>
  navigation.reset({ index: 0, routes: [{ name: stopPage }] });
