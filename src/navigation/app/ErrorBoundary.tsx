import { areErrorsReported, i18n, reportError, restartApp } from '@talkvane/platform';
import { Component, type ComponentType, type ReactNode } from 'react';
import { FailedPage } from '../../ui';

/** Texts for a crash. Unlike the default ones, they don't advise the student to check the connection. */
export const crashTexts = () => ({
  title: i18n.t('vtapp.shell.appFailed'),
  text: areErrorsReported() ? i18n.t('vtapp.shell.weKnow') : '',
});

const AppFailed = () => (
  <FailedPage
    {...crashTexts()}
    // Restarts at the home, because the same screen might crash again.
    onRetry={() => restartApp({ at: '/' })}
  />
);

type Props = { children: ReactNode; Failed?: ComponentType<{ tryAgain: () => void }> };

/** Shows an error page if rendering fails, instead of an empty window. */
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
