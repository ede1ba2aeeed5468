import { Component, type ReactNode } from 'react';

export interface ErrorBoundaryProps {
  children: ReactNode;
  /** Drawn in place of children that failed. */
  fallback?: ReactNode;
  /** What the children are drawn from. When it changes they get another chance. */
  data?: unknown;
  /** `errorInfo` says where the error happened, in React's own form. */
  onError: (error: unknown, errorInfo: unknown) => void;
}

/** Stops a failure of drawing from taking more of the screen away. A class, since React offers it to no other. */
export class ErrorBoundary extends Component<ErrorBoundaryProps, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  override componentDidCatch(error: unknown, errorInfo: unknown) {
    this.props.onError(error, errorInfo);
  }

  override componentDidUpdate({ data }: ErrorBoundaryProps) {
    if (this.state.hasFailed && data !== this.props.data) this.setState({ hasFailed: false });
  }

  override render() {
    return this.state.hasFailed ? this.props.fallback : this.props.children;
  }
}
