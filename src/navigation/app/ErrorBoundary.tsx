import { i18n, reportError, restartApp } from '@talkvane/platform';
import { Component, type ReactNode } from 'react';
import { ErrorScreen } from '../../ui';

/** A screen that can't be drawn must not leave the student in front of an empty window. */
export class ErrorBoundary extends Component<{ children: ReactNode }, { failed: boolean }> {
  state = { failed: false };

  static getDerivedStateFromError = () => ({ failed: true });

  componentDidCatch(error: unknown) {
    reportError(error);
  }

  render() {
    if (!this.state.failed) return this.props.children;
    return (
      <ErrorScreen
        message={i18n.t('vtapp.shell.appFailed')}
        buttonText={i18n.t('vtapp.shell.tryAgain')}
        onPress={restartApp}
      />
    );
  }
}
