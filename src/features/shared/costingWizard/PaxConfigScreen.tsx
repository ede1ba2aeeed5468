import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { useWindowSize } from '#/platform/display/window';
import { PaxConfig } from '#/ui/kit/PaxConfig';

import { useGcmContext } from './gcmFlow';
import { GCMLayout } from './GCMLayout';
import { toGuestRooms } from './paxRooms';
import { useCompleteStep } from './useCompleteStep';

export function PaxConfigScreen({ route }: ScreenProps<'PaxConfig'>) {
  const [{ paxConfig }] = useGcmContext();
  const completeStep = useCompleteStep(route.params);
  // The list scrolls to its end after a change. On a short phone more space would push a new room's title out of view.
  const paddingBottom = useWindowSize().height < 700 ? 24 : 200;

  return (
    <GCMLayout title="Choose travellers">
      <PaxConfig
        container={false}
        initialState={paxConfig ?? []}
        editRoomCount={route.params?.editRoomCount}
        iconProps={{ fill: 'surface' }}
        configContainerProps={{ contentContainerStyle: { paddingBottom } }}
        onSubmit={(rooms) => completeStep({ paxConfig: rooms }, { pax: toGuestRooms(rooms) })}
      />
    </GCMLayout>
  );
}
