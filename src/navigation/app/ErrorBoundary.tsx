import { i18n, isReported, reportError, restartApp } from '@talkvane/platform';
import { Component, type ComponentType, type ReactNode } from 'react';
import { FailedPage } from '../../ui';

/** What is true of a part that can't be drawn: a connection wouldn't help. */
export const brokenTexts = () => ({
  title: i18n.t('vtapp.shell.appFailed'),
  text: isReported() ? i18n.t('vtapp.shell.weKnow') : '',
});

const AppFailed = () => (
  <FailedPage
    {...brokenTexts()}
    // The same place might fail again.
    onRetry={() => restartApp({ at: '/' })}
  />
);

type Props = { children: ReactNode; Failed?: ComponentType<{ tryAgain: () => void }> };

/** What can't be drawn must not leave the student in front of an empty window. */
export class ErrorBoundary extends Component<Props, { failed: boolean }> {
  state = { failed: false };

  static getDerivedStateFromError = () => ({ failed: true });

  componentDidCatch(error: unknown) {
    reportError(error);
  }

  tryAgain = () => this.setState({ failed: false });

  render() {
    const { children, Failed = AppFailed } = this.props;
    return this.state.failed ? <Failed tryAgain={this.tryAgain} /> : children;
  }
}
