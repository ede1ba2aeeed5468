import { colours, faded } from '#art/kit/colours';
import type { Drawing } from '#art/kit/svg';
import { box, draw, each, gradient } from '#art/kit/svg';
import { text } from '#art/kit/text';

const LINE_LENGTH = 14;

function breakLines(words: readonly string[]): string[] {
  const lines: string[] = [];
  for (const word of words) {
    const last = lines.at(-1);
    if (last !== undefined && `${last} ${word}`.length <= LINE_LENGTH)
      lines[lines.length - 1] = `${last} ${word}`;
    else lines.push(word);
  }
  return lines;
}

/** The words of a picture's name, in large letters at its foot: "island-escapes" reads "Island escapes". */
export function headline(name: string, width: number, height: number, raisedBy = 0): Drawing {
  const sentence = name.slice(0, 1).toUpperCase() + name.slice(1).replaceAll('-', ' ');
  const lines = breakLines(sentence.split(' '));
  const size = Math.min(width / 8, height / 7);
  const top = height - raisedBy - size * 0.7 - (lines.length - 1) * size * 1.05;
  // White words stand on dark ground from their first line on, whatever is drawn there.
  const shade = Math.min(height, (height - top + size) * 2);
  const stops = [0, 0.66, 0.8].map((share) => faded(colours.night, share));
  return draw(
    box(0, height - shade, width, shade, gradient(stops[0] ?? '', stops.slice(1).join(' '))),
    each(lines, (line, index) =>
      text(line, width * 0.1, top + index * size * 1.05, size, colours.white, {
        weight: 600,
        anchor: 'start',
      }),
    ),
  );
}
