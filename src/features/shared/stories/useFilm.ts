import { useEffect, useState } from 'react';

import { logError } from '#/foundation/logging/logError';

import { findFilm, type Film } from './requests';

const ADDRESS = /^https?:\/\//;

/** The film with this address or id: undefined until it is found, and null when it can't be. */
export function useFilm(video: string): Film | null | undefined {
  const isAddress = ADDRESS.test(video);
  const [found, setFound] = useState<Film | null>();

  useEffect(() => {
    if (isAddress) return;
    let isCurrent = true;
    findFilm(video).then(
      (film) => isCurrent && setFound(film),
      (error: unknown) => {
        logError(error);
        if (isCurrent) setFound(null);
      },
    );
    return () => {
      isCurrent = false;
    };
  }, [video, isAddress]);

  return isAddress ? { address: video } : found;
}
