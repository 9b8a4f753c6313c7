import { registerRootComponent } from 'expo';
import { AppRoot } from './AppRoot';
import { push } from '@/platform/push';

push.showWhileClosed();
registerRootComponent(AppRoot);
