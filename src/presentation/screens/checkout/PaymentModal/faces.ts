import type { CardSide } from './FlipCard';

export type FaceProps = {
  closeModal: () => void;
  setActiveSide: (side: CardSide) => void;
  /** A card is chosen. */
  actionButtonCallback: () => void;
};
