/** The way through a flow, as seen from one of its screens. Once that screen has gone, nothing moves. */
export type FlowNavigator = {
  /** Opens a screen on top of this one, also when one of that name is open already. */
  push: (screen: string, params?: object) => void;
  /** Closes what lies on top of this screen or, with nothing there, the screen itself. */
  stepBack: () => void;
};
