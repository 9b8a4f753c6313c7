import { Component, type ReactNode } from 'react';
import { View } from 'react-native';
import { PopupCard } from './PopupCard';
import { colors } from '@/presentation/theme';
import { useTexts } from '@/state/translation';

type ErrorBoundaryProps = {
  /** Offered in place of "Try Again": a flow that has lost its screens can only be left. */
  onClose?: () => void;
  onError?: () => void;
  /** Called on "Try Again", before the children are rendered anew. */
  onRetry?: () => void;
  children?: ReactNode;
};

const Failure = ({ onClose, onRetry }: { onClose?: () => void; onRetry: () => void }) => {
  const { strings } = useTexts();
  return (
    <View style={{ flex: 1, backgroundColor: colors.background }}>
      <PopupCard
        title={strings('error:modal:p:title')}
        body={strings('error:modal:p:main_text_1')}
        buttons={[
          { text: strings(onClose ? 'button:close' : 'p:try_again'), onClick: onClose ?? onRetry },
        ]}
      />
    </View>
  );
};

/** Shows a message and a way on when its children throw while rendering, which would otherwise end the app. */
export class ErrorBoundary extends Component<ErrorBoundaryProps, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  override componentDidCatch() {
    this.props.onError?.();
  }

  private retry = () => {
    this.props.onRetry?.();
    this.setState({ hasFailed: false });
  };

  override render() {
    const { onClose, children } = this.props;
    if (!this.state.hasFailed) return children;
    return <Failure onClose={onClose} onRetry={this.retry} />;
  }
}
