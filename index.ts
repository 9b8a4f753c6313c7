import { registerRootComponent } from 'expo';
import { push } from '@/platform/push';
import { AppRoot } from '@/presentation/AppRoot';

push.showWhileClosed();
registerRootComponent(AppRoot);
