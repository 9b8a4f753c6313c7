import { loadAsync } from 'expo-font';
import { fontFiles } from './fontFiles';

export const installFonts = () => loadAsync(fontFiles);
