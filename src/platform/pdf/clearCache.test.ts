import { pdf } from './index';

const mockFiles = { dirs: { CacheDir: '/cache' }, ls: jest.fn(), unlink: jest.fn() };
jest.mock('react-native-blob-util', () => ({ default: { fs: mockFiles } }));

test('clearing the cache deletes the viewer’s downloads, also unfinished ones, and nothing else', async () => {
  const download = 'a9993e364706816aba3e25717850c26c9cd0d89d.pdf';
  mockFiles.ls.mockResolvedValue([download, 'http-cache', `${download}.tmp`, 'attachment.pdf']);
  await pdf.clearCache();
  expect(mockFiles.unlink.mock.calls).toEqual([[`/cache/${download}`], [`/cache/${download}.tmp`]]);
});
