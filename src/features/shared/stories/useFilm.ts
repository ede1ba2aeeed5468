import { useEffect, useState } from 'react';

import { outsideCall } from '#/foundation/api/outsideCall';
import { encodeSegment } from '#/foundation/constants/buildPath';
import { logError } from '#/foundation/logging/logError';
import { buildSettings } from '#/platform/buildSettings';

export interface Film {
  address: string;
  /** The URL of a picture from the film. */
  picture?: string;
}

interface PlayerConfig {
  request: { files: { hls: { default_cdn: string; cdns: Record<string, { url: string } | undefined> } } };
  video?: { thumbs?: { base?: string } };
}

const ADDRESS = /^https?:\/\//;

/** Asks the video host for a film by its id. */
async function findFilm(videoId: string): Promise<Film> {
  const config = await outsideCall<PlayerConfig>(
    `${buildSettings.videoPlayerUrl}video/${encodeSegment(videoId)}/config`,
  );
  const { default_cdn, cdns } = config.request.files.hls;
  const address = cdns[default_cdn]?.url;
  if (!address) throw new Error('The video host names no film');
  return { address, picture: config.video?.thumbs?.base };
}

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
