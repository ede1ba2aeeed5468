import { randomFrom } from '#art/kit/shapes';
import { box, draw, each, line, place, range, svgDocument } from '#art/kit/svg';

const WIDTH = 400;
const HEIGHT = 800;
const BLOCK = 84;
const STREET = 12;

/** The streets of an invented town. The same place always gets the same ones. */
export function drawMap(center: string): string {
  const random = randomFrom(Number(center.replace(/\D/g, '').slice(-8)));
  const at = (index: number) => (index - 7) * (BLOCK + STREET);

  const houses = (x: number, y: number) =>
    each(range(4), (corner) =>
      box(
        x + 6 + (corner % 2) * 39,
        y + 6 + (corner >> 1) * 39,
        random(20, 33),
        random(20, 33),
        '#DDD8CE',
        2,
      ),
    );
  const block = (x: number, y: number) =>
    random() < 0.12
      ? box(x, y, BLOCK, BLOCK, '#C4E3B9', 6)
      : draw(box(x, y, BLOCK, BLOCK, '#EEEBE4', 6), houses(x, y));

  const river = random(-330, -170);
  const town = draw(
    each(range(15), (row) => each(range(15), (column) => block(at(column) - 40, at(row) - 40))),
    line(`M-700,${river}C-200,${river + 120} 150,${river - 120} 700,${river + 60}`, '#A9D6EE', 38),
    line('M50,-700V700M-700,146H700', '#FBE2A0', STREET + 4),
  );
  return svgDocument(
    WIDTH,
    HEIGHT,
    draw(
      box(0, 0, WIDTH, HEIGHT, '#FFFFFF'),
      place(town, { x: WIDTH / 2, y: HEIGHT / 2, rotate: random(-35, 35) }),
    ),
  );
}
