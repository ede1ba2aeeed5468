import type { ReactElement } from 'react';

import { loadVisa } from '#/features/visa/loadVisa';
import { useLoad } from '#/foundation/api/useLoad';
import { LoadFailed } from '#/ui/screen/LoadFailed';
import { Screen } from '#/ui/screen/Screen';
import { Spinner } from '#/ui/screen/Spinner';

/** Stands in for a screen that a link has opened before the store knows its visa. */
export function VisaLoader({ visaId, header }: { visaId: string; header: ReactElement }) {
  const { isLoading, reload } = useLoad(() => loadVisa(visaId), [visaId]);
  return <Screen header={header}>{isLoading ? <Spinner /> : <LoadFailed onRetry={reload} />}</Screen>;
}
