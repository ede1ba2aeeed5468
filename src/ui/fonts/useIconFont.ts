/*
 * Loads each icon font at most once, however many icons ask for it. The two module-level
 * collections are shared by all icons: one holds the running or settled loads, the other the
 * families that succeeded.
 */
import { useEffect, useState } from 'react';

import { logError } from '#/foundation/logging/logError';
import { loadFont } from '#/platform/media/loadFont';

import type { IconFontFamily } from './GlyphMap';

const FILES: Record<IconFontFamily, number> = {
  ostrel: require('#assets/fonts/ostrel.ttf'),
  'hotel-amenities': require('#assets/fonts/hotel-amenities.ttf'),
  'kit-icons': require('#assets/fonts/kit-icons.ttf'),
};

const loaded = new Set<IconFontFamily>();
const loads = new Map<IconFontFamily, Promise<void>>();

/** Whether the font can be drawn with. It loads when the first icon of it shows. */
export function useIconFont(family: IconFontFamily): boolean {
  const [isLoaded, setIsLoaded] = useState(() => loaded.has(family));

  useEffect(() => {
    // Asks the set again because the promise also resolves after a failure; the state then stays
    // false.
    if (!isLoaded) void loadOnce(family).then(() => setIsLoaded(loaded.has(family)));
  }, [family, isLoaded]);

  return isLoaded;
}

function loadOnce(family: IconFontFamily): Promise<void> {
  // A failed load is logged and kept as well, so later icons don't start it again.
  const load =
    loads.get(family) ?? loadFont(family, FILES[family]).then(() => void loaded.add(family), logError);
  loads.set(family, load);
  return load;
}
