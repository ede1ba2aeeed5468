import { colours, faded } from '#art/kit/colours';
import { cloud } from '#art/kit/landscape';
import { pin } from '#art/kit/objects';
import { heart, wave } from '#art/kit/shapes';
import { draw, path as ink, place as put } from '#art/kit/svg';
import { aeroplane, sailboat } from '#art/kit/vehicles';
import { scene } from '#art/lottie/layers';
import { lettering } from '#art/lottie/lettering';
import { eases, loopOf, move } from '#art/lottie/motion';
import { smallHotel, smallPalace, smallPalm, smallPeaks, smallPine } from '#art/lottie/objects/sights';
import { rays } from '#art/lottie/objects/signs';
import { zuppo } from '#art/lottie/objects/zuppo';
import { box, circle, ellipse, line, path, place, ring } from '#art/lottie/shapes';
import { still } from '#art/lottie/still';

const { soft, settle, spring } = eases;

// These show on white screens, where a white cloud or plane would be lost.
const PALE_SKY = '#e6f6fc';
const CLOUD = '#c9e4f2';

/** A small boat on a slow swell. */
const boat = () => {
  const frames = 120;
  const { run, sway } = loopOf(frames);
  const length = 118;
  const swell = (top: number, colour: string, ahead: number, rounds: number) =>
    place(
      { x: run(-length * rounds * (ahead > 0 ? 1 : 0), -length * rounds * (ahead > 0 ? 0 : 1)), y: top },
      path(wave(length * 6, 0, 60, 7, 6), colour),
    );
  return scene(
    { width: 354, height: 200, frames },
    circle(177, 116, 104, PALE_SKY),
    circle(250, 56, 20, colours.yellow),
    place({ x: sway(84, 100), y: 66, scale: 0.7 }, still(cloud(CLOUD))),
    place({ x: sway(282, 266, { lag: 0.15 }), y: 100, scale: 0.5 }, still(cloud(CLOUD))),
    swell(138, '#8fd6e2', 1, 1),
    place(
      {
        x: sway(172, 180),
        y: sway(147, 139, { times: 2 }),
        turn: sway(-5, 5, { times: 2, lag: 0.2 }),
        scale: 1.22,
      },
      still(sailboat()),
    ),
    swell(150, '#4cb5cb', -1, 2),
    swell(168, colours.sea, 1, 1),
  );
};

/** Fills up, with a little too much joy, when something is put on the wishlist. */
const wishlistHeart = () => {
  const frames = 36;
  const outline = heart(58);
  return scene(
    { width: 120, height: 120, frames },
    place(
      { at: [60, 60] },
      rays(34, 56, 10, colours.coral, 14),
      ring(0, 0, move([6, 6], [18, 50, settle]), {
        colour: colours.rose,
        width: move([6, 20], [18, 0, settle]),
      }),
    ),
    place(
      {
        at: [60, 62],
        scale: move([0, 0.9], [6, 0.5, soft], [15, 1.22, settle], [22, 0.94, soft], [30, 1, soft]),
      },
      line(outline, { colour: colours.white, width: 9 }),
      path(outline, colours.coral),
      place(
        { opacity: move([10, 0], [16, 1]) },
        line('M-17,-10 C-17,-16 -13,-18 -9,-18', { colour: colours.rose, width: 4.4 }),
      ),
    ),
  );
};

/** What the itinerary needs stands on a little planet that turns under the plane. */
const itineraryLoading = () => {
  const frames = 270;
  const { run, sway, cycle } = loopOf(frames);
  const r = 112;
  const standing = (degrees: number, drawing: string, scale: number) =>
    put(put(drawing, { y: -r + 3, scale }), { rotate: degrees });
  const sights = draw(
    standing(0, smallPalm(), 1),
    standing(44, smallHotel(), 0.9),
    standing(82, smallPine(), 1),
    standing(100, smallPine(colours.greenDark), 0.8),
    standing(146, smallPeaks(), 0.95),
    standing(196, smallPalm(colours.green), 0.9),
    standing(242, smallPalace(), 0.95),
    standing(288, smallPine(colours.greenDark), 0.9),
    standing(308, smallPine(), 1.05),
    standing(330, smallPine(colours.greenDark), 0.7),
  );
  const land = draw(
    ink(
      'M-112,0 A112,112 0 0 1 -38,-105.4 C-10,-90 -34,-60 -20,-36 C-8,-12 -60,-16 -70,10 C-80,34 -104,30 -112,0 Z',
      '#3fca98',
    ),
    ink(
      'M28,-108.4 A112,112 0 0 1 110.4,19 C90,30 84,-6 58,-10 C26,-14 40,-50 30,-66 C20,-84 22,-94 28,-108.4 Z',
      '#3fca98',
    ),
    ink('M66,90.5 A112,112 0 0 1 -57,96.4 C-54,70 -20,80 -6,58 C10,34 60,50 66,90.5 Z', '#3fca98'),
  );
  const drifting = (y: number, size: number, lag: number) =>
    place(
      {
        x: cycle(
          [
            [0, 420],
            [frames, -60],
          ],
          { lag },
        ),
        y,
        scale: size,
      },
      still(cloud(CLOUD)),
    );
  return scene(
    { width: 360, height: 480, frames },
    circle(180, 226, 176, PALE_SKY),
    drifting(110, 0.8, 0.1),
    place({ at: [180, 300], turn: run(360, 0) }, still(sights), circle(0, 0, r, '#56c4dc'), still(land)),
    ellipse(180, 466, 90, 9, faded(colours.navy, 0.12)),
    drifting(168, 0.62, 0.6),
    place(
      {
        x: sway(178, 190, { times: 3, lag: 0.2 }),
        y: sway(92, 80, { times: 5 }),
        turn: sway(-4, 2, { times: 5, lag: 0.15 }),
      },
      line('M-112,2 H-152 M-104,14 H-134', {
        colour: CLOUD,
        width: 4,
        dash: [18, 10, run(0, -28 * 30)],
      }),
      place({ scale: 0.86 }, still(aeroplane())),
    ),
  );
};

/** Invites to plan a holiday: the whole banner is one button. */
const plannerEntry = () => {
  const frames = 180;
  const { sway, cycle, run } = loopOf(frames);
  const invitation = lettering('Plan your holiday', 19, 700);
  const route = 'M40,142 C70,92 118,170 160,128 S232,80 254,116';
  const stop = (x: number, y: number, lag: number, colour: string) =>
    place(
      {
        at: [x, y],
        scale: cycle(
          [
            [0, 0],
            [12, 0.44, spring],
            [140, 0.44],
            [150, 0, eases.windUp],
            [frames, 0],
          ],
          { lag },
        ),
      },
      place({ at: [0, -46] }, still(pin(colour))),
    );
  return scene(
    { width: 360, height: 326, frames },
    circle(180, 134, 132, '#3d4caa'),
    place({ x: sway(64, 80), y: 74, scale: 0.62, opacity: 0.9 }, still(cloud('#c7cff5'))),
    place({ x: sway(216, 198, { lag: 0.2 }), y: 52, scale: 0.46, opacity: 0.9 }, still(cloud('#c7cff5'))),
    line(route, { colour: colours.mintDeep, width: 4, dash: [1, 11, run(0, -12 * 15)] }),
    stop(40, 142, 0.04, colours.coral),
    stop(118, 140, 0.12, colours.yellow),
    stop(196, 104, 0.2, colours.green),
    ellipse(288, 206, 46, 6, '#28347f'),
    place(
      { x: 288, y: sway(205, 201, { times: 3 }), scale: 0.92 },
      zuppo({
        nod: sway(-5, 3, { times: 3, lag: 0.15 }),
        blink: cycle([
          [0, 0],
          [80, 0],
          [83, 1, soft],
          [86, 0, soft],
          [frames, 0],
        ]),
        leftArm: sway(70, 96, { times: 6 }),
        rightArm: sway(4, 14, { times: 3 }),
      }),
    ),
    place(
      {
        at: [180, 274],
        scale: cycle(
          [
            [0, 1],
            [60, 1],
            [68, 1.05, soft],
            [82, 1, spring],
            [90, 1],
          ],
          { times: 2 },
        ),
      },
      box(-112, -24, 224, 48, colours.green, 24),
      place({ at: [-invitation.width / 2 - 9, 6.5] }, path(invitation.data, colours.white)),
      place(
        {
          x: cycle(
            [
              [0, 86],
              [60, 86],
              [68, 92, soft],
              [82, 86, spring],
              [90, 86],
            ],
            { times: 2 },
          ),
        },
        line('M-4,-6 L2,0 L-4,6', { colour: colours.white, width: 3.4 }),
      ),
    ),
  );
};

/** Each animation under the name of its file. */
export const animations = {
  boat_animation: boat,
  HEART_ANIMATION: wishlistHeart,
  itineraryLottie: itineraryLoading,
  pdgEntryPointAnimation: plannerEntry,
};
