import { FilterAccordion, type FilterAccordionProps } from '#/ui/common/filters/FilterAccordion';

/** A part of a section that opens under its title. It is closed at first. */
export function Accordion(props: Omit<FilterAccordionProps, 'expand'>) {
  return <FilterAccordion titleProps={spread} {...props} />;
}

const spread = {
  justifyContent: 'space-between',
  titleTextProps: { variant: 'bodyStrong', color: 'textPrimary' },
} as const;
