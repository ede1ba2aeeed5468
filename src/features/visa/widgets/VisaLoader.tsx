import type { ReactElement } from 'react';

import { loadVisa } from '#/features/visa/loadVisa';
import { useLoad } from '#/foundation/api/useLoad';
import { NotLoaded } from '#/ui/screen/NotLoaded';
import { Screen } from '#/ui/screen/Screen';

/** Stands in for a screen that a link has opened before the store knows its visa. */
export function VisaLoader({ visaId, header }: { visaId: string; header: ReactElement }) {
  const load = useLoad(() => loadVisa(visaId), [visaId]);
  return (
    <Screen header={header}>
      <NotLoaded load={load} />
    </Screen>
  );
}
