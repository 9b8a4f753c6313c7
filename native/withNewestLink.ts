import { type ConfigPlugin, withMainActivity } from 'expo/config-plugins';
import { mergeContents } from '@expo/config-plugins/build/utils/generateCode';

/** Android keeps the link that first started the app and hands it over again whenever it restarts the app. */
const forgetOldLink = `    val isReopened = (intent.flags and android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0
    if (savedInstanceState != null || isReopened) intent.data = null`;

/** A link that restarts the app arrives here, before any of our code runs. The app asks for it later. */
const keepNewLink = `  override fun onNewIntent(intent: android.content.Intent) {
    if (intent.data != null) setIntent(intent)
    super.onNewIntent(intent)
  }
`;

/** After Android has ended the app in the background, a link opens its own place, and only once. */
export const withNewestLink: ConfigPlugin = (config) =>
  withMainActivity(config, (file) => {
    const { contents } = mergeContents({
      src: file.modResults.contents,
      tag: 'forget-old-link',
      newSrc: forgetOldLink,
      anchor: /super\.onCreate\(null\)/,
      offset: 0,
      comment: '//',
    });
    file.modResults.contents = mergeContents({
      src: contents,
      tag: 'keep-new-link',
      newSrc: keepNewLink,
      anchor: /override fun onCreate\(savedInstanceState: Bundle\?\)/,
      offset: 0,
      comment: '//',
    }).contents;
    return file;
  });
