import { registerRootComponent } from 'expo';
import { createElement } from 'react';
import { push } from '@/platform/push';

push.showWhileClosed();

/** Loads and starts the app when it is first drawn. On Android, a message runs this code without an app to draw. */
const App = () => createElement((require('./AppRoot') as typeof import('./AppRoot')).AppRoot);

registerRootComponent(App);
