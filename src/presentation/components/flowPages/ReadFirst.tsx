import { View, type ViewProps } from 'react-native';
import { useIgnoresTaps } from '@/presentation/hooks/useIgnoresTaps';

/** Ignores taps for 500 ms, so a double tap on the previous page can't answer this one. */
export const ReadFirst = ({ children, style }: Pick<ViewProps, 'children' | 'style'>) => {
  const pointerEvents = useIgnoresTaps() ? 'none' : 'auto';
  return (
    // A flattened view would re-parent its children when `pointerEvents` changes.
    <View collapsable={false} style={[style, { pointerEvents }]}>
      {children}
    </View>
  );
};
