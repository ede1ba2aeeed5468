import type { ButtonProps } from '#/ui/primitives/Button';

/** The look of the cards of visas, insurances and passes, which have no heading above them. */
export const addonCard = { marginTop: 24, backgroundColor: 'surface' } as const;

/** A button "Delete" for what is part of the itinerary, "Add" for what is on offer. */
export const toggleButton = (isIncluded: boolean, title: string, props: ButtonProps) => {
  const text = isIncluded ? 'Delete' : 'Add';
  return {
    variant: isIncluded ? 'outline' : 'default',
    buttonProps: {
      text,
      marginRight: 0,
      textProps: { fontSize: 14 },
      'aria-label': `${text} ${title}`,
      ...props,
    },
  };
};
