import { type ConfigPlugin, withMainActivity } from 'expo/config-plugins';
import { addCode, type Insertion } from './addCode';

const insertions: Insertion[] = [
  {
    // Android keeps the link that first started the app and hands it over again whenever it restarts the app.
    name: 'forget-old-link',
    code: `    val isReopened = (intent.flags and android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0
    if (savedInstanceState != null || isReopened) intent.data = null`,
    anchor: /super\.onCreate\(null\)/,
    offset: 0,
  },
  {
    // A link that restarts the app arrives here, before any of our code runs. The app asks for it later.
    name: 'keep-new-link',
    code: `  override fun onNewIntent(intent: android.content.Intent) {
    if (intent.data != null) setIntent(intent)
    super.onNewIntent(intent)
  }
`,
    anchor: /override fun onCreate\(savedInstanceState: Bundle\?\)/,
    offset: 0,
  },
  {
    // Back would close a screen that a link has opened, but not end our code, which then misses the next link.
    name: 'stay-for-next-link',
    code: '    if (moveTaskToBack(false)) return',
    anchor: /override fun invokeDefaultOnBackPressed\(\)/,
    offset: 1,
  },
];

/** On Android every link opens its own place, and only once, also after the app was left or ended in the background. */
export const withNewestLink: ConfigPlugin = (config) =>
  addCode(config, withMainActivity, insertions);
