import type { BoxProps } from '#/ui/primitives/Box';
import type { ButtonProps } from '#/ui/primitives/Button';
import type { IconProps } from '#/ui/primitives/Icon';
import type { TextProps } from '#/ui/primitives/Text';

type LabelledBox = Omit<BoxProps, 'ref' | 'children'> & { textProps?: TextProps };

/** How the parts of a calendar look. The table `datePicker` holds the app's own. */
export interface CalendarLook {
  /** The names of the weekdays */
  dayProps?: LabelledBox;
  dateProps?: LabelledBox;
  /** The chosen dates, over `dateProps` */
  activeProps?: LabelledBox;
  /** The dates of a range between its ends, over `dateProps` */
  inBetweenDateProps?: LabelledBox;
  monthProps?: LabelledBox;
  yearProps?: LabelledBox;
  /** What names the shown month or year */
  headingProps?: LabelledBox;
  /** The arrows; `svgProps` is the drawing in its box. */
  iconProps?: LabelledBox & { svgProps?: Partial<IconProps> };
  /** The line below the weekdays */
  borderProps?: LabelledBox;
  selectedDateDisplayProps?: LabelledBox & { placeHolderProps?: TextProps; separatorProps?: TextProps };
  buttonProps?: Partial<ButtonProps>;
  ctaProps?: Partial<ButtonProps>;
}
