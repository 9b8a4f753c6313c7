import { getRandomBytes } from 'expo-crypto';
import { AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY, getItem, setItem } from 'expo-secure-store';
import { Platform } from 'react-native';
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

const readKey = () => {
  try {
    return getItem(keyName, keyOptions);
  } catch (error) {
    // An iPhone keeps the key back until it is first unlocked after a restart: it still exists and must not be
    // replaced. On Android the app can't run that early, so there a key that can't be read is lost.
    if (Platform.OS === 'ios') throw error;
    return null;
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

export const storage: Storage = attempt(openFile) ?? inMemory();
