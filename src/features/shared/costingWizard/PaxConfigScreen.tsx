import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { PaxConfig } from '#/ui/kit/PaxConfig';

import { useGcmContext } from './gcmFlow';
import { GCMLayout } from './GCMLayout';
import { toGuestRooms } from './paxRooms';
import { useCompleteStep } from './useCompleteStep';

export function PaxConfigScreen({ route }: ScreenProps<'PaxConfig'>) {
  const [{ paxConfig }] = useGcmContext();
  const completeStep = useCompleteStep(route.params);

  return (
    <GCMLayout title="Choose travellers">
      <PaxConfig
        container={false}
        initialState={paxConfig ?? []}
        editRoomCount={route.params?.editRoomCount}
        iconProps={{ fill: 'surface' }}
        configContainerProps={{ contentContainerStyle: { paddingBottom: 200 } }}
        onSubmit={(rooms) => completeStep({ paxConfig: rooms }, { pax: toGuestRooms(rooms) })}
      />
    </GCMLayout>
  );
}
