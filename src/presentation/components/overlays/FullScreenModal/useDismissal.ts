import { useEffect, useEffectEvent, useRef } from 'react';
import { isIOS } from '@/presentation/theme/device';

/** Only the `Modal` of iOS calls `onDismiss`. Elsewhere a modal is gone as soon as it is hidden, and this calls it. */
export const useDismissal = (visible: boolean, onDismiss?: () => void) => {
  const wasVisible = useRef(false);
  const dismiss = useEffectEvent(() => onDismiss?.());
  useEffect(() => {
    if (wasVisible.current && !visible && !isIOS) dismiss();
    wasVisible.current = visible;
  }, [visible]);
};
