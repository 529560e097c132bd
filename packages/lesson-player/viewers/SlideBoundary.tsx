import { Component, type ReactNode } from 'react';
import { reportError } from '@talkvane/platform';

type Props = { children: ReactNode; fallback: ReactNode };

/** An error boundary, so that a slide with broken content doesn't crash the whole lesson. */
export class SlideBoundary extends Component<Props, { hasFailed: boolean }> {
  state = { hasFailed: false };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  componentDidCatch(error: unknown) {
    reportError(error);
  }

  render() {
    return this.state.hasFailed ? this.props.fallback : this.props.children;
  }
}
