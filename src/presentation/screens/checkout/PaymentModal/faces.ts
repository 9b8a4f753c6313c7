import type { CardSide } from '@/presentation/shared/cards/FlipCard';

export type FaceProps = {
  closeModal: () => void;
  setActiveSide: (side: CardSide) => void;
  /** A card is chosen. */
  actionButtonCallback: () => void;
};
