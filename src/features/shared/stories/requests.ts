import { outsideCall } from '#/foundation/api/outsideCall';
import { encodeSegment } from '#/foundation/constants/buildPath';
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

/** Asks the video host for a film by its id. */
export async function findFilm(videoId: string): Promise<Film> {
  const config = await outsideCall<PlayerConfig>(
    `${buildSettings.videoPlayerUrl}video/${encodeSegment(videoId)}/config`,
  );
  const { default_cdn, cdns } = config.request.files.hls;
  const address = cdns[default_cdn]?.url;
  if (!address) throw new Error('The video host names no film');
  return { address, picture: config.video?.thumbs?.base };
}
