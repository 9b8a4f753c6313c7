/** Runs after every `npm install`: mends installed packages that can't be built or used as they are published. */
const { readFileSync, renameSync, writeFileSync } = require('node:fs');

const chat = 'node_modules/react-native-zendesk-messaging';

const patches = [
  {
    // It asks for the pods React-Codegen and RCT-Folly, which prebuilt React Native doesn't have: `pod install` fails.
    file: `${chat}/react-native-zendesk-messaging.podspec`,
    find: /^ {2}# Don't install the dependencies when .*\n {2}if ENV\['RCT_NEW_ARCH_ENABLED'\].*\n(?: {4}.*\n)+ {2}end\n/m,
    replacement: '  install_modules_dependencies(s) # Patched by scripts/patchPackages.js\n',
  },
  // On iPhones it doesn't remember its window: it opens a second one over the first, and closes our modals along with it.
  ...[
    {
      find: /^ {2}private var hasListener = false\n/m,
      replacement: `  private var hasListener = false
  private weak var chat: UIViewController?
`,
    },
    {
      find: /^ {6}guard let viewController = ZendeskNativeModule/m,
      replacement: `      if self.chat?.presentingViewController != nil {
        resolve(nil)
        return
      }
      guard let viewController = ZendeskNativeModule`,
    },
    {
      find: /^ {8}rootController\.present\(navigationController, .*\n/m,
      replacement: `        rootController.present(navigationController, animated: true, completion: nil)
        self.chat = navigationController
`,
    },
    {
      // Without an animation, so that one of our modals can open at once.
      find: /^ {6}guard let rootViewController = .*\n(?: {8}.*\n)+ {6}\}\n {6}rootViewController\.dismiss\(.*\n/m,
      replacement: `      self.chat?.presentingViewController?.dismiss(animated: false, completion: nil)
`,
    },
  ].map((patch) => ({ file: `${chat}/ios/ZendeskMessaging.swift`, ...patch })),
];

for (const { file, find, replacement } of patches) {
  const source = readFileSync(file, 'utf8');
  if (source.includes(replacement)) continue;
  if (!find.test(source)) {
    console.error(
      `The patch for ${file} no longer applies. Update or remove it in scripts/patchPackages.js.`,
    );
    process.exit(1);
  }
  // Replaces the file: an installed one may be a hard link that other checkouts share.
  writeFileSync(`${file}.patched`, source.replace(find, replacement));
  renameSync(`${file}.patched`, file);
}
