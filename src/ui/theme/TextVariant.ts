/** The named text styles. "semiBold" changes only the face, for texts whose size is set by hand. */
export type TextVariant =
  | 'default'
  | 'semiBold'
  | 'title'
  | 'heading'
  | 'subheading'
  | 'body'
  | 'bodyStrong'
  | 'small'
  | 'smallStrong'
  | 'caption'
  | 'captionStrong';
