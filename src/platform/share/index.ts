import { Platform, Share as systemSheet } from 'react-native';
import type { Share } from './types';

const fileKit = (): typeof import('react-native-blob-util') => require('react-native-blob-util');
const fileSheet = (): typeof import('react-native-share') => require('react-native-share');

export const share: Share = {
  text: async ({ title, message, address }) => {
    try {
      await systemSheet.share({ title, message, url: address }, { subject: title });
    } catch {
      // The sheet's outcome isn't used.
    }
  },
  document: async ({ address, fileName, title }) => {
    try {
      const files = fileKit().default;
      const path = `${files.fs.dirs.CacheDir}/${fileName}`;
      const file = await files.config({ path }).fetch('GET', address);
      if (file.info().status === 200) {
        await fileSheet().default.open({
          url: encodeURI(`file://${path}`),
          type: 'application/pdf',
          title,
          subject: title,
          failOnCancel: false,
        });
        // Android closes the sheet before the chosen app has read the file; there the next document replaces it.
        if (Platform.OS === 'android') return;
      }
      file.flush();
    } catch {
      // A document that can't be fetched or a sheet that is put away ends quietly.
    }
  },
};
