/*
 * Draws small fixed pictures, each layered from back to front with its base at y 0, so that
 * different ones can share a ground line. The palm and the pine take a colour and derive their
 * shaded parts from it.
 */
import { colours, darker } from '#art/kit/colours';
import { box, circle, draw, line, path } from '#art/kit/svg';

// Places and trees in a few strokes each, for where they are small and many. They stand on (0, 0).

export const smallPalm = (leaf: string = colours.greenDark) =>
  draw(
    line('M0,0 C2,-22 6,-40 14,-56', '#b98248', 5),
    line('M14,-56 C4,-66 -10,-64 -18,-50 M14,-56 C24,-68 40,-66 46,-50', darker(leaf, 0.2), 7),
    line('M14,-56 C6,-56 -4,-48 -6,-36 M14,-56 C24,-56 32,-48 34,-36 M14,-56 C14,-66 8,-74 -2,-76', leaf, 7),
  );

export const smallHotel = () =>
  draw(
    box(-34, -46, 26, 46, darker(colours.coral, 0.12), 2),
    box(-12, -72, 36, 72, colours.coral, 3),
    line('M-3,-62 V-16 M6,-62 V-16 M15,-62 V-16', colours.cream, 5, {
      'stroke-dasharray': '0.1 10',
    }),
    line('M-26,-36 V-12 M-17,-36 V-12', colours.cream, 4, { 'stroke-dasharray': '0.1 9' }),
    path('M1,0 V-9 Q6,-13 11,-9 V0 Z', colours.wine),
  );

// Not white, since it also stands on white screens.
export const smallPalace = () =>
  draw(
    box(-38, -46, 5, 46, '#f0b877'),
    box(33, -46, 5, 46, '#dd9d5c'),
    box(-28, -30, 56, 30, '#f7cd94', 1),
    path('M-17,-30 C-24,-50 -6,-54 0,-68 C6,-54 24,-50 17,-30 Z', colours.violet),
    path('M0,-68 C6,-54 24,-50 17,-30 H7 C12,-48 4,-56 0,-68 Z', colours.purple),
    path(
      'M-7,0 V-15 C-7,-21 0,-22 0,-25 C0,-22 7,-21 7,-15 V0 Z M-22,0 V-14 Q-18,-20 -14,-14 V0 Z M22,0 V-14 Q18,-20 14,-14 V0 Z',
      colours.wine,
    ),
    circle(-35.5, -48, 4, colours.violet),
    circle(35.5, -48, 4, colours.violet),
  );

/**
 * The last path darkens the right half and follows the triangles' edges, so the two need changing
 * together.
 */
export const smallPine = (colour: string = colours.forest) =>
  draw(
    line('M0,0 V-10', '#945819', 5),
    path('M-16,-8 L0,-38 L16,-8 Z M-12,-26 L0,-52 L12,-26 Z', colour),
    path('M0,-8 V-52 L8,-34 L5,-34 L16,-8 Z', darker(colour, 0.16)),
  );

/**
 * The snow shares the front peak's tip, and its outer corners lie on the slopes: 20.5 below the
 * tip the left slope is at 12 - 20.5 * 40 / 66, about -0.4. Moving the peak means working these
 * out again.
 */
export const smallPeaks = () =>
  draw(
    path('M-52,0 L-20,-50 L8,0 Z', '#9db7da'),
    path('M-28,0 L12,-66 L52,0 Z', colours.slate),
    path('M12,-66 L24,-46 L16,-50 L10,-42 L4,-49 L-0.4,-45.5 Z', colours.white),
  );
