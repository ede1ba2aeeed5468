import { circle, draw, each, line, place, type Drawing } from './svg';

/** One-colour line drawings of travel things around (0, 0), about 44 x 44, for patterns. */
export const doodles = {
  plane: (colour) => line('M-20,2 L20,-16 L-4,18 L-8,6 Z M20,-16 L-8,6', colour, 2.4),
  palm: (colour) =>
    line(
      'M-2,20 C0,8 0,0 4,-8 M4,-8 C-4,-18 -14,-16 -18,-8 M4,-8 C-4,-12 -10,-6 -12,2 M4,-8 C8,-18 18,-16 20,-6 M4,-8 C10,-8 14,-4 14,2 M-14,20 H12',
      colour,
      2.4,
    ),
  suitcase: (colour) =>
    line(
      'M-12,-9 H12 Q16,-9 16,-5 V14 Q16,18 12,18 H-12 Q-16,18 -16,14 V-5 Q-16,-9 -12,-9 Z M-6,-9 V-17 H6 V-9 M-7,-1 V10 M0,-1 V10 M7,-1 V10',
      colour,
      2.4,
    ),
  camera: (colour) =>
    draw(
      line(
        'M-18,-9 H-9 L-6,-14 H6 L9,-9 H18 Q20,-9 20,-7 V13 Q20,15 18,15 H-18 Q-20,15 -20,13 V-7 Q-20,-9 -18,-9 Z',
        colour,
        2.4,
      ),
      circle(0, 3, 7, 'none', { stroke: colour, 'stroke-width': 2.4 }),
    ),
  pin: (colour) =>
    draw(
      line('M0,19 C-4,10 -13,4 -13,-6 C-13,-23 13,-23 13,-6 C13,4 4,10 0,19 Z', colour, 2.4),
      circle(0, -6, 4.4, 'none', { stroke: colour, 'stroke-width': 2.4 }),
    ),
  mountain: (colour) => line('M-22,16 L-5,-13 L5,3 L10,-4 L22,16 Z M-10,-4 L-5,0 L-1,-6', colour, 2.4),
  waves: (colour) =>
    line('M-20,-5 q5,-8 10,0 t10,0 t10,0 t10,0 M-20,6 q5,-8 10,0 t10,0 t10,0 t10,0', colour, 2.4),
  sun: (colour) =>
    draw(
      circle(0, 0, 8, 'none', { stroke: colour, 'stroke-width': 2.4 }),
      each([0, 45, 90, 135, 180, 225, 270, 315], (rotate) =>
        place(line('M0,-14 V-19', colour, 2.4), { rotate }),
      ),
    ),
  balloon: (colour) =>
    line(
      'M-5,12 C-14,4 -16,-2 -16,-7 C-16,-25 16,-25 16,-7 C16,-2 14,4 5,12 Z M0,-20 V12 M-5,17 H5 V22 H-5 Z',
      colour,
      2.4,
    ),
  compass: (colour) =>
    draw(
      circle(0, 0, 17, 'none', { stroke: colour, 'stroke-width': 2.4 }),
      line('M7,-8 L2.6,2.6 L-7,8 L-2.6,-2.6 Z', colour, 2.4),
    ),
} satisfies Record<string, (colour: string) => Drawing>;
