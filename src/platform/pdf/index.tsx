import type { Pdf } from './types';

/** react-native-pdf leaves every document in the cache folder, even with `cache: false`, named by the SHA-1 of its address. */
const downloadName = /^[\da-f]{40}\.pdf(\.tmp)?$/;

export const pdf: Pdf = {
  get Viewer() {
    return (require('./Viewer') as typeof import('./Viewer')).Viewer;
  },
  clearCache: async () => {
    try {
      const { fs } = (require('react-native-blob-util') as typeof import('react-native-blob-util'))
        .default;
      const downloads = (await fs.ls(fs.dirs.CacheDir)).filter((name) => downloadName.test(name));
      await Promise.all(downloads.map((name) => fs.unlink(`${fs.dirs.CacheDir}/${name}`)));
    } catch {
      // The next logout tries again.
    }
  },
};
