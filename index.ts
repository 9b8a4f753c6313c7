import 'react-native-gesture-handler';
import { registerRootComponent } from 'expo';
import { AppRoot } from '@/presentation/AppRoot';

registerRootComponent(AppRoot);
