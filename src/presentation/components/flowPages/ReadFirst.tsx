import { useEffect, useState, type ReactNode } from 'react';
import { View } from 'react-native';

/** Nobody has read a page by then: a tap is the second one on the page before. */
const shortestReading = 500;

/** Round a page whose button answers or ends something, and must not be pressed unseen. */
export const ReadFirst = ({ children }: { children: ReactNode }) => {
  const [isReadable, setReadable] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setReadable(true), shortestReading);
    return () => clearTimeout(timer);
  }, []);
  return <View style={{ flex: 1, pointerEvents: isReadable ? 'auto' : 'none' }}>{children}</View>;
};
