import { loadAsync } from 'expo-font';
import { useEffect, useState } from 'react';

import { logError } from '#/foundation/logging/logError';

import type { IconFontFamily } from './GlyphMap';

const FILES: Record<IconFontFamily, number> = {
  ostrel: require('#assets/fonts/ostrel.ttf'),
  'hotel-amenities': require('#assets/fonts/hotel-amenities.ttf'),
  'kit-icons': require('#assets/fonts/kit-icons.ttf'),
};

// Kept here because in a browser expo-font calls a font loaded as soon as its loading has begun.
const loaded = new Set<IconFontFamily>();
const loads = new Map<IconFontFamily, Promise<void>>();

/** Whether the font can be drawn with. It loads when the first icon of it shows. */
export function useIconFont(family: IconFontFamily): boolean {
  const [isLoaded, setIsLoaded] = useState(() => loaded.has(family));

  useEffect(() => {
    if (!isLoaded) void loadOnce(family).then(() => setIsLoaded(loaded.has(family)));
  }, [family, isLoaded]);

  return isLoaded;
}

function loadOnce(family: IconFontFamily): Promise<void> {
  const load =
    loads.get(family) ?? loadAsync(family, FILES[family]).then(() => void loaded.add(family), logError);
  loads.set(family, load);
  return load;
}
