/** Runs after every `npm install`: mends installed packages that can't be built as they are published. */
const { readFileSync, renameSync, writeFileSync } = require('node:fs');

const patches = [
  {
    // It asks for the pods React-Codegen and RCT-Folly, which prebuilt React Native doesn't have: `pod install` fails.
    file: 'node_modules/react-native-zendesk-messaging/react-native-zendesk-messaging.podspec',
    find: /^ {2}# Don't install the dependencies when .*\n {2}if ENV\['RCT_NEW_ARCH_ENABLED'\].*\n(?: {4}.*\n)+ {2}end\n/m,
    replacement: '  install_modules_dependencies(s) # Patched by scripts/patchPackages.js\n',
  },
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
