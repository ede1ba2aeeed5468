import type { ReactNode } from 'react';

import { LoadingAnimation } from '#/ui/common/loaders/LoadingAnimation';
import { LoadFailed } from '#/ui/screen/LoadFailed';

import type { PdgLoadState } from './PdgLoadState';

/**
 * Shown in place of a list that is loading or has failed. The children are shown when the list is just empty.
 */
export function PdgMissingList({ loading, onRetry, children }: PdgLoadState & { children?: ReactNode }) {
  if (loading) return <LoadingAnimation flexGrow={0} height={240} />;
  return onRetry ? <LoadFailed flexGrow={0} onRetry={onRetry} /> : children;
}
