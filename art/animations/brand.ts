import { colours } from '../kit/colours';
import { scene } from '../lottie/layers';
import { brandMark } from '../lottie/objects/brandMark';
import { path, place, circle } from '../lottie/shapes';
export const animations = {
  test: scene(
    { width: 800, height: 800, frames: 20 },
    place({ x: 400, y: 400 }, path(brandMark, colours.green), circle(100, -110, 20, colours.white)),
  ),
};
