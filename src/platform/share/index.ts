import { Platform, Share as systemSheet } from 'react-native';
import type { Share } from './types';

const fileKit = (): typeof import('react-native-blob-util') => require('react-native-blob-util');
const fileSheet = (): typeof import('react-native-share') => require('react-native-share');

const folder = () => `${fileKit().default.fs.dirs.CacheDir}/shared-documents`;

const removeDocuments = async () => {
  try {
    await fileKit().default.fs.unlink(folder());
  } catch {
    // Nothing has been shared.
  }
};

/** As long as the agency's server has for its other replies. */
const longestSilence = 30_000;

/** Returns the path of the file, or undefined if it didn't arrive. It replaces the document shared before. */
const download = async (address: string, fileName: string) => {
  await removeDocuments();
  try {
    const files = fileKit().default;
    const path = `${folder()}/${fileName}`;
    await files.fs.mkdir(folder());
    const task = files.config({ path }).fetch('GET', address);
    let timer: ReturnType<typeof setTimeout> | undefined;
    // Android itself would wait for ever.
    const waitOn = () => {
      clearTimeout(timer);
      timer = setTimeout(() => task.cancel(), longestSilence);
    };
    waitOn();
    const file = await task.progress(waitOn).finally(() => clearTimeout(timer));
    return file.info().status === 200 ? path : undefined;
  } catch {
    return undefined;
  }
};

export const share: Share = {
  text: async ({ title, message, address }) => {
    try {
      await systemSheet.share({ title, message, url: address }, { subject: title });
    } catch {
      // The sheet's outcome isn't used.
    }
  },
  document: async ({ address, fileName, title, subject }) => {
    const path = await download(address, fileName);
    if (path) {
      try {
        await fileSheet().default.open({
          url: encodeURI(`file://${path}`),
          type: 'application/pdf',
          title,
          subject,
          failOnCancel: false,
        });
      } catch {
        // The sheet's outcome isn't used.
      }
    }
    // Android closes the sheet before the chosen app has read the file, so there it stays until the next share or logout.
    if (!path || Platform.OS !== 'android') await removeDocuments();
    return Boolean(path);
  },
  removeDocuments,
};
