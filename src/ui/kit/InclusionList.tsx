/*
 * Draws an optional title and below it one line with icon and text for each entry. The sizes come
 * from the caller, and the `looks` are spread after the defaults so that a card can restyle each
 * part.
 */
import type { BoxProps } from '#/ui/primitives/Box';
import { Column } from '#/ui/primitives/Column';
import { IconLabel } from '#/ui/primitives/IconLabel';
import type { IconSource } from '#/ui/primitives/IconSource';
import { Text } from '#/ui/primitives/Text';

import type { PartLook } from './useCardLook';

export interface Inclusion {
  title?: string;
  /** An entry without an icon gets a check mark; one whose icon is null gets none. */
  data?: readonly { icon?: IconSource | null; text?: string }[];
}

interface InclusionListProps extends BoxProps {
  inclusion: Inclusion;
  /**
   * The width of the icons, unless the looks give another; their height is that of a line.
   */
  iconSize: number;
  looks: {
    inclusionProps?: PartLook;
    inclusionTitleProps?: PartLook;
    inclusionItemProps?: PartLook;
    inclusionTextProps?: PartLook;
    inclusionIconProps?: PartLook<'inclusionIconProps'>;
  };
}

/** Icons stand in the middle of the first line. */
const LINE_HEIGHT = 18;

/** What is included, line by line. */
export function InclusionList({ inclusion, iconSize, looks, ...props }: InclusionListProps) {
  // One look is shared out here: `color` and `labelProps` go to the text, the rest to the icon.
  // For the text, `inclusionTextProps` wins over `color`, and `labelProps` over both. The icon's
  // height is set after its looks, so an icon of width 14 still fills a line of 18 and stays level
  // with the first line of a longer text.
  const { iconProps, labelProps, color, ...iconLook } = looks.inclusionIconProps ?? {};
  return (
    <Column {...props} {...looks.inclusionProps}>
      {inclusion.title ? (
        <Text fontWeight="600" {...looks.inclusionTitleProps}>
          {inclusion.title}
        </Text>
      ) : null}
      {inclusion.data?.map(({ icon = 'Check', text }, index) => (
        <IconLabel
          key={index}
          alignItems="flex-start"
          icon={icon ?? undefined}
          label={text}
          iconProps={{ width: iconSize, fill: 'grey', ...iconLook, ...iconProps, height: LINE_HEIGHT }}
          labelProps={{ color, ...looks.inclusionTextProps, ...labelProps }}
          {...looks.inclusionItemProps}
        />
      ))}
    </Column>
  );
}
