import type { PictureProps } from '#/platform/media/Picture';

/** A picture shipped with the app, or the address of one. */
export type PictureSource = number | { uri?: string | null };

/** How soon a picture is loaded when many are waiting. */
export const Priority = { high: 'high', normal: 'normal', low: 'low' } as const;
export type PicturePriority = keyof typeof Priority;

/** How a picture fills its box. */
export type ResizeMode = 'contain' | 'cover' | 'stretch' | 'center';

export const contentFits: Readonly<Record<ResizeMode, PictureProps['contentFit']>> = {
  contain: 'contain',
  cover: 'cover',
  stretch: 'fill',
  center: 'scale-down',
};
