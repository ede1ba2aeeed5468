import { loopOf, eases, move } from '../lottie/motion';
import { scene } from '../lottie/layers';
import { place } from '../lottie/shapes';
import { zuppo } from '../lottie/objects/zuppo';

export const animations = {
  zuppoGreeting: () => {
    const { sway, cycle } = loopOf(120);
    return scene(
      { width: 283, height: 282, frames: 120 },
      place(
        { at: [141, 250], scale: 1.3 },
        zuppo({
          nod: sway(-4, 4, { times: 2, lag: 0.1 }),
          sway: sway(-2, 2, { times: 2 }),
          blink: cycle([
            [0, 0],
            [50, 0],
            [53, 1, eases.soft],
            [56, 0, eases.soft],
            [120, 0],
          ]),
          rightArm: sway(110, 150, { times: 4 }),
        }),
      ),
    );
  },
};
