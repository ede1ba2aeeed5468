import { joined, penOutline } from '#art/lottie/outline';

// The brand mark of the picture kit in outlines, 100 units high around (0, 0).

/** The open ring of the letter. */
export const markRing = () => penOutline('M3,37 A37,37 0 1 1 36.8,-4', 17);

/** The paper plane that is its tail. */
export const markPlane = () => joined(penOutline('M53,8 L2,13 L29,50 Z', 3), 'M53,8 L2,13 L29,50 Z');

/** One line around letter and plane together. */
export const markRim = () =>
  joined('M-45.5,0 A45.5,45.5 0 1 1 45.5,0 A45.5,45.5 0 1 1 -45.5,0 Z', markPlane());
