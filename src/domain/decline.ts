type Navigator = { reset(state: { index: 0; routes: { name: 'BindingStop' }[] }): void };

/** Ends a purchase that can't go on: from here customers reach an agent, but not the questions again. */
export const declineScreenContactAgent = (navigation: Navigator) =>
  navigation.reset({ index: 0, routes: [{ name: 'BindingStop' }] });
