import { spawnSync } from 'node:child_process';
import { linkSync, mkdirSync, mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';

const podspecText = `Pod::Spec.new do |s|
  s.dependency "ZendeskSDKMessaging", sdk_version

  # Don't install the dependencies when we run \`pod install\` in the old architecture.
  if ENV['RCT_NEW_ARCH_ENABLED'] == '1' then
    s.dependency "React-Codegen"
    s.dependency "RCT-Folly"
  end
end
`;

const chatText = `
  private var hasListener = false

      guard let viewController = ZendeskNativeModule.shared.getMessagingViewController(),
        rootController.present(navigationController, animated: true, completion: nil)

      guard let rootViewController = UIApplication.shared.keyWindow?.rootViewController else {
        return
      }
      rootViewController.dismiss(animated: true, completion: nil)
`;

let project: string;
let podspec: string;
let chat: string;
beforeEach(() => {
  project = mkdtempSync(path.join(tmpdir(), 'patch-'));
  const name = 'react-native-zendesk-messaging';
  podspec = path.join(project, 'node_modules', name, `${name}.podspec`);
  chat = path.join(project, 'node_modules', name, 'ios/ZendeskMessaging.swift');
  mkdirSync(path.dirname(chat), { recursive: true });
  writeFileSync(podspec, podspecText);
  writeFileSync(chat, chatText);
});
afterEach(() => rmSync(project, { recursive: true }));

const patch = () =>
  spawnSync(process.execPath, [path.resolve('scripts/patchPackages.js')], {
    cwd: project,
    encoding: 'utf8',
  });

test('The package is patched once, and a hard link to it stays as it was', () => {
  const link = path.join(project, 'link');
  linkSync(podspec, link);
  expect([patch().status, patch().status]).toEqual([0, 0]);
  expect(readFileSync(podspec, 'utf8')).toMatch(
    /sdk_version\n\n {2}install_modules_dependencies\(s\).*\nend\n$/,
  );
  expect(readFileSync(link, 'utf8')).toBe(podspecText);
  expect(readFileSync(chat, 'utf8').match(/self\.chat|weak var chat|rootViewController/g)).toEqual([
    'weak var chat',
    'self.chat',
    'self.chat',
    'self.chat',
  ]);
});

test('The install fails when a new version of the podspec reads differently', () => {
  writeFileSync(podspec, podspecText.replace('RCT_NEW_ARCH_ENABLED', 'USE_FABRIC'));
  expect(patch()).toMatchObject({ status: 1, stderr: expect.stringMatching('no longer applies') });
});
