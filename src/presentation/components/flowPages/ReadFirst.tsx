import { useEffect, useState } from 'react';
import { View, type ViewProps } from 'react-native';

const shortestReading = 500;

/** Ignores taps for 500 ms, so a double tap on the previous page can't answer this one. */
export const ReadFirst = ({ children, style }: Pick<ViewProps, 'children' | 'style'>) => {
  const [isReadable, setReadable] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setReadable(true), shortestReading);
    return () => clearTimeout(timer);
  }, []);
  return (
    // A flattened view would re-parent its children when `pointerEvents` changes.
    <View collapsable={false} style={[style, { pointerEvents: isReadable ? 'auto' : 'none' }]}>
      {children}
    </View>
  );
};
