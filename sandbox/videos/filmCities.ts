// Films every city by moving slowly towards its landmark: node --import tsx sandbox/videos/filmCities.ts
// Needs ffmpeg. The films are kept beside this file, so run it again when cities or their pictures change.
import { execFileSync } from 'node:child_process';
import { mkdtempSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';

import { renderPicture } from '#sandbox/pictures/renderPicture';
import { cities } from '#sandbox/world/catalogue/cities';
import { cityTips } from '#sandbox/world/catalogue/cityTips';
import { upright } from '#sandbox/world/picture';

/** As tall as a phone for stories, and wide for the player of the video site. */
const shapes = [
  { ending: '', frame: { width: 480, height: 1032 }, pictureOf: upright },
  { ending: '-wide', frame: { width: 640, height: 360 }, pictureOf: (address: string) => address },
];
/** The picture is larger than the film, so that it can move by less than a point. */
const DETAIL = 3;
const SECONDS = 8;
const CLOSER = 0.12;

async function film(address: string, frame: { width: number; height: number }, target: string) {
  const file = address.replace(/^.*?pictures/, 'pictures');
  const picture = await renderPicture(file, { w: String(frame.width), h: String(frame.height), dpr: '2' });
  const source = path.join(mkdtempSync(path.join(tmpdir(), 'film-')), 'picture.jpg');
  writeFileSync(source, picture);

  // There and back again, so that a film can begin anew without a jump.
  const zoom = `(1+${CLOSER / 2}*(1-cos(2*PI*t/${SECONDS})))`;
  const [width, height] = [frame.width * DETAIL, frame.height * DETAIL];
  const steps = [
    `scale=w='2*trunc(${width / 2}*${zoom})':h='2*trunc(${height / 2}*${zoom})':eval=frame`,
    `crop=${width}:${height}:(iw-ow)/2:(ih-oh)*0.85`,
    `scale=${frame.width}:${frame.height}:flags=area`,
  ];
  const encoding = ['-c:v', 'libx264', '-crf', '34', '-preset', 'veryslow', '-pix_fmt', 'yuv420p'];
  const input = ['-loop', '1', '-framerate', '25', '-t', String(SECONDS), '-i', source];
  const output = ['-vf', steps.join(','), ...encoding, '-movflags', '+faststart', target];
  execFileSync('ffmpeg', ['-y', '-loglevel', 'error', ...input, ...output]);
}

void (async () => {
  for (const { cityId, pictures } of cities) {
    const [picture] = pictures;
    const id = cityTips[cityId]?.video.id;
    if (!id || !picture) continue;
    for (const { ending, frame, pictureOf } of shapes)
      await film(pictureOf(picture), frame, path.join(__dirname, `${id}${ending}.mp4`));
  }
})();
