/*
 * Shows the picker of rooms and travellers in a sheet, directly in the screen, with a filled trip,
 * and with the number of rooms fixed.
 */
import type { Samples } from '#/catalogue/stories';
import { PaxConfig } from '#/ui/kit/PaxConfig';
import { childAges } from '#/ui/kit/rooms/rooms';

/**
 * In the full trip childAge has one place for each child: three children give three places, the
 * second undefined for an age not yet chosen, and a room without children has an empty list.
 */
export const paxConfigSamples: Samples = {
  'In a sheet': () => <PaxConfig inputProps={{ margin: 16 }} />,
  'In the screen': () => <PaxConfig container={false} />,
  'A full trip': () => (
    <PaxConfig
      container={false}
      initialState={[
        { adult: 3, child: 3, childAge: [childAges[4], undefined, childAges[9]] },
        { adult: 3, child: 0, childAge: [] },
      ]}
    />
  ),
  'With a fixed number of rooms': () => <PaxConfig container={false} editRoomCount={false} />,
};
