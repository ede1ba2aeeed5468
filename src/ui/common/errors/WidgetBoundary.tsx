import type { ReactNode } from 'react';

import { logError } from '#/foundation/logging/logError';

import { ErrorBoundary } from './ErrorBoundary';

export interface WidgetBoundaryProps {
  /** The record that the widget is drawn from. */
  data: unknown;
  children: ReactNode;
}

/**
 * Stands around each card or widget drawn from the back end's data: one that can't be drawn is left out, and drawn
 * again when its data have changed. Only what is drawn by components inside it is caught.
 */
export function WidgetBoundary({ data, children }: WidgetBoundaryProps) {
  return (
    <ErrorBoundary data={data} onError={(error, errorInfo) => logError(error, { errorInfo })}>
      {children}
    </ErrorBoundary>
  );
}
