import { Component, type ReactNode } from 'react';
import { reportError } from '@talkvane/platform';

type Props = { children: ReactNode; fallback: ReactNode };

/** Content that breaks its activity must not take the rest of the lesson along. */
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
