import { i18n, reportError, restartApp } from '@talkvane/platform';
import { Component, type ComponentType, type ReactNode } from 'react';
import { FailedPage } from '../../ui';

const AppFailed = () => (
  <FailedPage
    title={i18n.t('vtapp.shell.appFailed')}
    text={i18n.t('vtapp.shell.weKnow')}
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
