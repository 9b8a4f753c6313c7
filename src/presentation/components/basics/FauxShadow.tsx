import { Image } from './Image';

/** A soft shadow along an edge, for phones that draw none inside a clipped view. */
export const FauxShadow = () => (
  <Image name="fauxshadow" height={12} resizeMode="stretch" style={{ width: '100%' }} />
);
