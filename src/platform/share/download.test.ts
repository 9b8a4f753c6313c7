import { share } from './index';

const mockFetch = jest.fn();
jest.mock('react-native-blob-util', () => ({
  default: {
    fs: { dirs: { CacheDir: '/cache' }, mkdir: jest.fn(), unlink: jest.fn() },
    config: () => ({ fetch: mockFetch }),
  },
}));
jest.mock('react-native-share', () => ({ default: { open: jest.fn() } }));

test.each([
  ['a slow line arrives', true],
  ['a silent line is given up', false],
])('a document over %s', async (_, arrives) => {
  jest.useFakeTimers();
  mockFetch.mockImplementation(() => {
    let cancel = () => {};
    const file = new Promise((resolve, reject) => {
      cancel = () => reject(new Error('canceled'));
      if (arrives) setTimeout(resolve, 50_000, { info: () => ({ status: 200 }) });
    });
    const progress = (listener: () => void) => {
      if (arrives) setInterval(listener, 20_000);
      return file;
    };
    return Object.assign(file, { cancel: () => cancel(), progress });
  });
  const end = jest.fn();
  const address = 'https://agency.example/1.pdf';
  void share.document({ address, fileName: '1.pdf', title: '', subject: '' }).then(end);
  await jest.advanceTimersByTimeAsync(60_000);
  expect(end).toHaveBeenCalledWith(arrives);
});
