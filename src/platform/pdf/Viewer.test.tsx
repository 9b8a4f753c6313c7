import { render, screen } from '@testing-library/react-native';
import { Viewer } from './Viewer';

jest.mock('react-native-pdf', () => ({ __esModule: true, default: 'Document' }));

test('a document that couldn’t be shown is downloaded anew until it can', () => {
  const open = () => {
    render(<Viewer source={{ uri: 'https://a.example/b.pdf', cache: true }} title="Policy" />);
    return screen.getByLabelText('Policy').children[0] as ReturnType<typeof screen.getByLabelText>;
  };
  const first = open().props;
  expect(first.source.cache).toBe(true);
  first.onError();
  const second = open().props;
  expect(second.source.cache).toBe(false);
  second.onLoadComplete();
  expect(open().props.source.cache).toBe(true);
});
