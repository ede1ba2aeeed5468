import { setRgbaAlpha } from '#/ui/common/utils/setRgbaAlpha';
import {
  CONSTANT_darkGradient,
  CONSTANT_fifthGradient,
  CONSTANT_fourthGradient,
  CONSTANT_secondGradient,
  CONSTANT_seventhGradient,
  CONSTANT_sixthGradient,
  CONSTANT_thirdGradient,
} from '#/ui/tokens/colors';

const colors = [
  CONSTANT_secondGradient,
  CONSTANT_thirdGradient,
  CONSTANT_fourthGradient,
  CONSTANT_fifthGradient,
  CONSTANT_sixthGradient,
  CONSTANT_seventhGradient,
];

/** Boxes without a colour of their own take turns with these. */
export const colorOfBox = (index: number) => colors[index % colors.length] ?? CONSTANT_darkGradient;

/** From the clear picture at the top to a colour on which white text can be read. */
export const boxGradient = (color: string) => ({
  colors: [
    setRgbaAlpha(CONSTANT_darkGradient, 0.1),
    setRgbaAlpha(color, 0.1),
    setRgbaAlpha(color, 0.5),
    setRgbaAlpha(color, 0.89),
  ] as const,
  locations: [0.25, 0.5, 0.7, 1] as const,
});
