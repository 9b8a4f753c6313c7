import type { ImageSourcePropType } from 'react-native';

/** Pictures by name. Each is required when it is first read, so the start doesn't register hundreds of them. */
export const loadedOnUse = <Name extends string>(
  loaders: Record<Name, () => ImageSourcePropType>,
) => {
  const registry = {} as Readonly<Record<Name, ImageSourcePropType>>;
  for (const name of Object.keys(loaders) as Name[]) {
    Object.defineProperty(registry, name, { enumerable: true, get: loaders[name] });
  }
  return registry;
};
