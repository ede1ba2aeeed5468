/*
 * Draws a card with a header, a text or list, inclusions and a row of buttons, leaving out the
 * optional parts that get no data. Looks come in layers: the defaults in the JSX come first, and
 * what `useCardLook` makes of the variant and the remaining props is spread over them and wins.
 * Only the buttons take their looks straight from the theme's variant. Whether a list is unfolded
 * is known to `ItemList` alone, which hands that state to a custom toggle when it draws one.
 */
import { useState, type ReactNode } from 'react';

import { Box, type BoxProps } from '#/ui/primitives/Box';
import { Button, type ButtonProps } from '#/ui/primitives/Button';
import { Column } from '#/ui/primitives/Column';
import { Icon } from '#/ui/primitives/Icon';
import { IconLabel, type IconLabelProps } from '#/ui/primitives/IconLabel';
import { drawIcon, type IconSource } from '#/ui/primitives/IconSource';
import { Pressable } from '#/ui/primitives/Pressable';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';
import { useVariantProps, type VariantName } from '#/ui/primitives/useVariantProps';
import { itineraryAddons } from '#/ui/theme/itineraryAddons';

import { Image } from './Image';
import { InclusionList, type Inclusion } from './InclusionList';
import { useCardLook, type PartLook, type PartLooks } from './useCardLook';

/**
 * What a custom toggle is told. `numberOfItems` counts the items shown now, not those in the list:
 * of 4 items with a default of 3 it is 3 while folded, and 4 once unfolded.
 */
interface ListState {
  numberOfItems: number;
  defaultNumberOfItems: number;
  /** Whether items are left out. */
  showLess: boolean;
}

export interface ItineraryAddonsProps extends Omit<BoxProps, 'children'> {
  variant?: VariantName<typeof itineraryAddons>;
  Icon?: IconSource;
  /**
   * Laid over the variant's look for the icon, so a width given here also replaces the default of
   * 18.
   */
  iconProps?: PartLook<'iconProps'>;
  /** The tile behind the icon */
  iconWrapperProps?: PartLook;
  image?: string;
  title?: string;
  contentTitle?: string;
  contentTitleProps?: PartLook;
  /**
   * A string is drawn as one text, a list as rows with a toggle where needed.
   */
  content?: string | readonly IconLabelProps[];
  /** Of a longer list only so many items are shown at first. 0 shows all. */
  defaultNumberOfItems?: number;
  /** `render` draws the "View all" of a list in another way. */
  viewMoreToggleProps?: { render?: (state: ListState) => ReactNode };
  inclusion?: Inclusion | null;
  /**
   * `variant` names one of the button looks that the card's own variant holds for its footer, and
   * is "default" when left out.
   */
  actionButtons?: readonly { variant?: string; buttonProps?: ButtonProps }[];
  footerProps?: PartLook;
}

/** What belongs to an itinerary beside its days: a transfer, an insurance, a pass, a visa or a note. */
export function ItineraryAddons({
  variant,
  Icon: icon,
  iconProps,
  image,
  title,
  contentTitle,
  content,
  defaultNumberOfItems = 0,
  viewMoreToggleProps,
  inclusion,
  actionButtons = [],
  ...props
}: ItineraryAddonsProps) {
  const { box, parts } = useCardLook(itineraryAddons, variant, props);
  // Undefined when the variant has no look for its footer or the buttons in it, hence the optional
  // access below.
  const buttonLooks = useVariantProps(itineraryAddons, variant).footerProps?.buttonProps;
  // The icon's look lies inside that of its tile. It is taken out here because the rest is spread
  // onto the tile's `Box`, while the icon is drawn by `drawIcon`.
  const { iconProps: iconLook, ...tile } = parts.iconWrapperProps ?? {};

  return (
    <Column width="100%" borderRadius={12} {...box}>
      <Row
        alignItems="center"
        gap={12}
        padding={16}
        paddingTop={image ? undefined : 16}
        borderBottomWidth={1}
        borderColor="divider"
        {...parts.headerProps}
      >
        {icon ? (
          <Box padding={12} borderRadius={8} {...tile}>
            {drawIcon(icon, { width: 18, ...iconLook, ...iconProps })}
          </Box>
        ) : null}
        {image ? (
          <Image
            source={{ image }}
            width="100%"
            height={148}
            borderTopLeftRadius={12}
            borderTopRightRadius={12}
            {...parts.imageProps}
          />
        ) : null}
        <Text flexGrow={1} fontSize={17} lineHeight={21} fontWeight="600" {...parts.titleProps}>
          {title}
        </Text>
      </Row>
      <Column gap={8} padding={16} {...parts.contentProps}>
        {contentTitle ? (
          <Text fontSize={15} fontWeight="600" {...parts.contentTitleProps}>
            {contentTitle}
          </Text>
        ) : null}
        {typeof content === 'string' ? <Text {...parts.contentTextProps}>{content}</Text> : null}
        {typeof content === 'object' ? (
          <ItemList
            items={content}
            defaultNumberOfItems={defaultNumberOfItems}
            renderToggle={viewMoreToggleProps?.render}
            looks={parts}
          />
        ) : null}
        {inclusion ? (
          <InclusionList inclusion={inclusion} iconSize={18} looks={parts} width="100%" gap={12} />
        ) : null}
        {actionButtons.length > 0 && (
          <Row gap={8} paddingTop={12} {...parts.footerProps}>
            {actionButtons.map(({ variant: name = 'default', buttonProps }, index) => {
              // The cast only satisfies the type checker, as any string may come in. A name that
              // the theme doesn't have gives undefined, and the button is then drawn from
              // `buttonProps` alone.
              const look = buttonLooks?.[name as 'default'];
              // Merged apart from the other props, because spreading `buttonProps` over the look
              // would replace its `textProps` as a whole. A caller's `{ fontSize: 14 }` would then
              // lose the theme's text colour. For the same reason the result is passed last.
              const textProps = { ...look?.textProps, ...buttonProps?.textProps };
              return <Button key={index} flex={1} {...look} {...buttonProps} textProps={textProps} />;
            })}
          </Row>
        )}
      </Column>
    </Column>
  );
}

interface ItemListProps {
  items: readonly IconLabelProps[];
  defaultNumberOfItems: number;
  renderToggle?: (state: ListState) => ReactNode;
  looks: PartLooks<typeof itineraryAddons>;
}

/**
 * Shows the first items or all of them, and the toggle only if that makes a difference. A custom
 * `renderToggle` replaces what is inside the pressable, while the press itself stays here.
 */
function ItemList({ items, defaultNumberOfItems, renderToggle, looks }: ItemListProps) {
  // Outlives a change of `items`: a list that the user has unfolded stays so when other items
  // arrive.
  const [isLong, setIsLong] = useState(false);
  // The default that `isLong` belongs to, kept so that a new one is noticed while rendering.
  const [lastDefault, setLastDefault] = useState(defaultNumberOfItems);
  // Setting state during rendering makes React start this component again before it draws the
  // children, so the old choice is never seen with the new default. Storing the new default first
  // makes the comparison fail the next time, which ends the repetition.
  if (defaultNumberOfItems !== lastDefault) {
    setLastDefault(defaultNumberOfItems);
    setIsLong(false);
  }

  // Of 4 items, a default of 3 gives a toggle, while 4 and 0 give none.
  const canToggle = defaultNumberOfItems > 0 && items.length > defaultNumberOfItems;
  // Without a toggle everything is shown, even though `isLong` is still false.
  const numberOfItems = canToggle && !isLong ? defaultNumberOfItems : items.length;

  return (
    <>
      {items.slice(0, numberOfItems).map((item, index) => (
        <IconLabel
          key={index}
          alignItems="flex-start"
          labelProps={looks.contentTextProps}
          {...looks.contentListItemProps}
          {...item}
          iconProps={{ ...looks.contentListItemProps?.iconProps, ...item.iconProps, height: 18 }}
        />
      ))}
      {canToggle && (
        <Pressable
          flexDirection="row"
          alignItems="center"
          alignSelf="flex-start"
          zIndex={1}
          gap={6}
          aria-expanded={isLong}
          {...looks.viewMoreToggleProps}
          onPress={() => setIsLong(!isLong)}
        >
          {renderToggle ? (
            renderToggle({ numberOfItems, defaultNumberOfItems, showLess: !isLong })
          ) : (
            <>
              <Text {...looks.viewMoreToggleTextProps}>{isLong ? 'View less' : 'View all'}</Text>
              <Icon
                name={isLong ? 'ChevronTop' : 'ChevronDown'}
                width={12}
                {...looks.viewMoreToggleIconProps}
              />
            </>
          )}
        </Pressable>
      )}
    </>
  );
}
