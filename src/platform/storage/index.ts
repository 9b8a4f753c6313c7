import { getRandomBytes } from 'expo-crypto';
import { AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY, getItem, setItem } from 'expo-secure-store';
import { createMMKV, deleteMMKV, existsMMKV } from 'react-native-mmkv';
import { attempt } from '../attempt';
import { inMemory } from './inMemory';
import type { Storage } from './types';

const fileId = 'velko';
const keyName = 'storage-key';

/** A push can wake the app while the phone is locked, so the key opens then too. It never leaves this phone. */
const keyOptions = { keychainAccessible: AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY };

const keyLetters = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789-_';

/** AES-256 takes 32 bytes, handed over as text. */
const makeKey = () =>
  Array.from(getRandomBytes(32), (byte) => keyLetters.charAt(byte % 64)).join('');

/**
 * Null if there is no key any more. A key store that fails still has it: an iPhone's until the phone is first unlocked
 * after a restart, an Android phone's mostly for a moment, so it is asked again at once.
 */
const readKey = (triesLeft = 4): string | null => {
  try {
    return getItem(keyName, keyOptions);
  } catch (error) {
    if (triesLeft === 0) throw error;
    return readKey(triesLeft - 1);
  }
};

const openFile = (): Storage => {
  let key = readKey();
  if (!key) {
    // A file without its key comes from an earlier install or from a backup.
    if (existsMMKV(fileId)) deleteMMKV(fileId);
    key = makeKey();
    setItem(keyName, key, keyOptions);
  }
  const file = createMMKV({ id: fileId, encryptionKey: key, encryptionType: 'AES-256' });
  return {
    read: (entry) => attempt(() => file.getString(entry)),
    write: (entry, text) => void attempt(() => file.set(entry, text)),
    remove: (entry) => void attempt(() => file.remove(entry)),
  };
};

/** Without the key, the file stays as it is for the next start. */
export const storage: Storage = attempt(openFile) ?? inMemory();
