import { useIsFocused } from '@react-navigation/native';
import { useEscape } from './keyboard.web';

export const useBackButton = (isOpen: boolean, close: () => void) =>
  useEscape(useIsFocused() && isOpen, close);
