import { colours, faded } from '#art/kit/colours';
import { coin, gift, photo } from '#art/kit/objects';
import { heart } from '#art/kit/shapes';
import type { Point } from '#art/lottie/format';
import { drawn, film, staged } from '#art/lottie/layers';
import { lettering } from '#art/lottie/lettering';
import { eases, loopOf } from '#art/lottie/motion';
import { bird } from '#art/lottie/objects/bird';
import { smallHotel, smallPalm, smallPeaks } from '#art/lottie/objects/sights';
import { box, circle, ellipse, line, path, place, type Drawing } from '#art/lottie/shapes';
import { still } from '#art/lottie/still';

const { soft, settle, spring, rise, fall } = eases;

/** A white pill that nudges the reader now and then. */
const invitation = (words: string, at: Point, frames: number, colour: string) => {
  const { cycle } = loopOf(frames);
  const { data, width } = lettering(words, 18, 700);
  return place(
    {
      at,
      scale: cycle([
        [0, 1],
        [frames * 0.6, 1],
        [frames * 0.65, 1.05, soft],
        [frames * 0.75, 1, spring],
        [frames, 1],
      ]),
    },
    box(-width / 2 - 30, -22, width + 60, 44, colours.white, 22),
    place({ at: [-width / 2 - 8, 6] }, path(data, colour)),
    line(`M${width / 2 + 7},-5 l5,5 l-5,5`, { colour, width: 3 }),
  );
};

/** A friend gets a present, and coins come back for it. */
const referAndEarn = () => {
  const frames = 120;
  const { cycle, sway } = loopOf(frames);
  const friend = {
    id: 'friend',
    width: 600,
    height: 580,
    frames: frames * 2,
    layers: [
      drawn(
        { at: [300, 310] },
        bird({
          nod: sway(-5, 4, { times: 2 }),
          wing: cycle([
            [0, 0],
            [12, 60, spring],
            [26, 36, soft],
            [36, 56, soft],
            [54, 0, soft],
            [frames, 0],
          ]),
        }),
      ),
    ],
  };
  const flight = (from: number, to: number, top: number, lag: number, ...drawing: Drawing[]) =>
    place(
      {
        x: cycle(
          [
            [0, from],
            [52, to, soft],
            [frames, from, 'hold'],
          ],
          { lag },
        ),
        y: cycle(
          [
            [0, 178],
            [26, top, rise],
            [52, 178, fall],
            [frames, 178, 'hold'],
          ],
          { lag },
        ),
        scale: cycle(
          [
            [0, 0],
            [8, 1, settle],
            [46, 1],
            [52, 0, soft],
            [frames, 0],
          ],
          { lag },
        ),
      },
      ...drawing,
    );
  return film(
    { width: 360, height: 342, frames },
    drawn(
      {},
      box(12, 12, 336, 318, colours.purple, 18),
      circle(180, 150, 118, faded(colours.violet, 0.5)),
      ellipse(180, 250, 132, 10, faded(colours.plum, 0.7)),
    ),
    staged(friend, { at: [86, 188], pivot: [300, 300], scale: 0.235 }),
    staged(friend, { at: [274, 188], pivot: [300, 300], scale: [-0.235, 0.235], start: -frames / 2 }),
    drawn(
      {},
      flight(
        122,
        238,
        66,
        0.08,
        place({ scale: 0.62, turn: sway(-14, 14, { times: 2 }) }, still(gift(colours.coral))),
      ),
      flight(238, 122, 78, 0.56, place({ scale: 0.4 }, still(coin()))),
      flight(238, 122, 92, 0.64, place({ scale: 0.32 }, still(coin()))),
      invitation('Refer a friend', [180, 292], frames, colours.purple),
    ),
  );
};

/** A pile of photos from the trips one has put by, on a strip as low as a button. */
const savedItineraries = () => {
  const frames = 120;
  const { cycle, sway } = loopOf(frames);
  const print = (x: number, turn: number, lag: number, sky: string, sight: string) =>
    place(
      { x, y: sway(37, 33, { lag }), turn: sway(turn - 2, turn + 2, { lag }), scale: 0.58 },
      still(photo('')),
      box(-29, -28, 58, 56, sky, 2),
      place({ at: [0, 27], scale: 0.66 }, still(sight)),
    );
  const { data, width } = lettering('Your saved trips', 18, 700);
  return film(
    { width: 360, height: 51, frames },
    drawn(
      {},
      box(0, 0, 360, 51, colours.forest),
      circle(286, 4, 62, faded(colours.green, 0.35)),
      print(240, -9, 0, colours.sky, smallPalm()),
      print(300, 8, 0.3, '#ffe3c2', smallHotel()),
      print(270, -1, 0.6, colours.mint, smallPeaks()),
      place({ at: [36, 32] }, path(data, colours.white)),
      line(`M${36 + width + 12},21 l5,5 l-5,5`, { colour: colours.white, width: 2.5 }),
      place(
        {
          at: [286, 14],
          scale: cycle([
            [0, 1],
            [10, 1.25, soft],
            [18, 0.95, soft],
            [26, 1.2, soft],
            [40, 1, soft],
            [frames, 1],
          ]),
        },
        circle(0, 0, 9, colours.white),
        path(heart(10), colours.coral),
      ),
    ),
  );
};

/** Each animation under the name of its file. */
export const animations = {
  refer_earn_animation: referAndEarn,
  SavedItineraries: savedItineraries,
};
