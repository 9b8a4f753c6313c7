import type { ComponentDescriptor } from '@/domain/providers';

/** What configuration says about one kind of content. */
export type Described<Type extends ComponentDescriptor['type']> = Omit<
  Extract<ComponentDescriptor, { type: Type }>,
  'type'
>;
