import { Linking } from 'react-native';
import { createLinks } from './createLinks';

export const links = createLinks((url) => Linking.openURL(url));
