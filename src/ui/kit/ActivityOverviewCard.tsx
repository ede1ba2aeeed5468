/*
 * Draws a card in one of two forms: a planned item with picture, icon tile and text, or an open
 * slot with a button. useCardLook turns the variant and the remaining props into styles for the
 * box and for the parts, which are handed down as looks. Mostly these are spread after the
 * defaults written here, so a theme can replace them.
 */
import { Box } from '#/ui/primitives/Box';
import { Button, type ButtonProps } from '#/ui/primitives/Button';
import { Column } from '#/ui/primitives/Column';
import { Icon, type IconProps } from '#/ui/primitives/Icon';
import { drawIcon, type IconSource } from '#/ui/primitives/IconSource';
import { Pill, type PillProps } from '#/ui/primitives/Pill';
import type { PressableProps } from '#/ui/primitives/Pressable';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';
import type { VariantName } from '#/ui/primitives/useVariantProps';
import { activityOverviewCard } from '#/ui/theme/activityOverviewCard';
import { CONSTANT_activityLargePlaceHolder } from '#/ui/tokens/images';

import { CardPicture } from './CardPicture';
import { PressableBox } from './PressableBox';
import { useCardLook, type PartLooks } from './useCardLook';

type Looks = PartLooks<typeof activityOverviewCard>;

export interface ActivityOverviewCardProps
  extends Omit<PressableProps, 'children'>, Omit<Looks, 'pillProps' | 'contentIconProps' | 'ctaProps'> {
  /** "add" invites to fill an open slot. */
  variant?: VariantName<typeof activityOverviewCard>;
  /**
   * Without it there is no picture area at all, and thumbnail goes unused; an open slot shows
   * neither.
   */
  image?: string;
  thumbnail?: string;
  title?: string;
  content?: string;
  /** The tag in the upper corner. */
  pillProps?: PillProps;
  /** With an `icon` there is a tile above the title. */
  contentIconProps?: Partial<IconProps> & { icon?: IconSource };
  /** The button of an open slot. Its `onPress` answers a press anywhere on the card. */
  ctaProps?: ButtonProps;
}

/** One item of a day's plan. All have the same size, so that they stand well side by side. */
export function ActivityOverviewCard({
  variant = 'default',
  image,
  thumbnail,
  title,
  content,
  pillProps,
  contentIconProps,
  ctaProps,
  onPress,
  ...props
}: ActivityOverviewCardProps) {
  // The pill, tile icon and button props are taken out beforehand, so they aren't in props here
  // and are merged over the theme's parts by hand.
  const { box, parts } = useCardLook(activityOverviewCard, variant, props, { replacesParts: true });
  const isOpenSlot = variant === 'add';
  // The caller's settings win over the theme's. The card also takes its press handler from this
  // merged object when the slot is open, so an onPress given to the card itself has no effect
  // there.
  const cta = { ...parts.ctaProps, ...ctaProps };

  return (
    <PressableBox
      width={240}
      height={250}
      shadowOffset={{ width: 0, height: 2 }}
      shadowRadius={25}
      {...box}
      onPress={isOpenSlot ? cta.onPress : onPress}
    >
      {pillProps?.text ? (
        <Box position="absolute" top={8} left={8} zIndex={1} {...parts.pillContainerProps}>
          <Pill
            {...(!isOpenSlot && { backgroundColor: 'rgba(0, 0, 0, 0.6)' })}
            {...parts.pillProps}
            {...pillProps}
          />
        </Box>
      ) : null}
      {isOpenSlot ? (
        <OpenSlot title={title} cta={cta} looks={parts} />
      ) : (
        <PlannedItem
          {...{ image, thumbnail, title, content }}
          tileIcon={{ ...parts.contentIconProps, ...contentIconProps }}
          looks={parts}
        />
      )}
    </PressableBox>
  );
}

interface PlannedItemProps extends Pick<
  ActivityOverviewCardProps,
  'image' | 'thumbnail' | 'title' | 'content'
> {
  /**
   * Already merged from theme and caller, with the caller's values winning.
   */
  tileIcon: NonNullable<ActivityOverviewCardProps['contentIconProps']>;
  looks: Looks;
}

function PlannedItem({ image, thumbnail, title, content, tileIcon, looks }: PlannedItemProps) {
  // The icon is split off because it decides whether there is a tile and is passed to drawIcon on
  // its own. The rest goes along as settings, where a width replaces the default of 14.
  const { icon, ...iconProps } = tileIcon;
  return (
    <>
      {image ? (
        <CardPicture
          height={140}
          {...looks.imageContainerProps}
          image={image}
          thumbnail={thumbnail}
          fallback={CONSTANT_activityLargePlaceHolder}
        />
      ) : null}
      <Column {...contentBox} {...looks.contentProps}>
        {icon ? (
          <Box
            alignItems="center"
            justifyContent="center"
            width={40}
            height={40}
            marginBottom={12}
            borderRadius={8}
            backgroundColor="#F8EBCE"
            {...looks.contentIconContainerProps}
          >
            {drawIcon(icon, { width: 14, ...iconProps })}
          </Box>
        ) : null}
        {title ? (
          <Row alignItems="center" gap={4} marginBottom={4}>
            <Text numberOfLines={1} fontWeight="600" {...looks.titleProps}>
              {title}
            </Text>
            <Icon name="ChevronRight" width={12} {...looks.titleIconProps} />
          </Row>
        ) : null}
        <Text numberOfLines={3} {...looks.contentTextProps}>
          {content}
        </Text>
      </Column>
    </>
  );
}

/**
 * Shared by the icon, border and text of the button, so that they stay one colour.
 */
const ADD_COLOR = 'primary005';

/**
 * The order of props on the button is deliberate. Text, icon and margin stand before the spread of
 * cta and can be replaced; colours, font size and the last three props stand after it and can't.
 * Those three keep the button out of the way: it takes no touches, has no role and is skipped by
 * the Tab key, so the card remains the single control.
 */
function OpenSlot({ title, cta, looks }: { title?: string; cta: ButtonProps; looks: Looks }) {
  return (
    <Column {...contentBox} {...looks.contentProps}>
      {title ? (
        <Text fontWeight="600" {...looks.titleProps}>
          {title}
        </Text>
      ) : null}
      {/* Only looks like a button: the card takes the press. */}
      <Button
        alignSelf="flex-start"
        height={37}
        marginTop={16}
        text="  Add activity"
        icon="Plus"
        {...cta}
        iconProps={{ ...looks.ctaIconProps, fill: ADD_COLOR }}
        borderWidth={1}
        borderColor={ADD_COLOR}
        backgroundColor="neutral001"
        textProps={{ ...cta.textProps, fontSize: 13, lineHeight: 16, color: ADD_COLOR }}
        role="none"
        tabIndex={-1}
        pointerEvents="none"
      />
    </Column>
  );
}

/**
 * The base for the text area of both forms, spread before the theme's contentProps, which can
 * therefore override it. Only the lower corners are rounded, since a picture may stand above.
 */
const contentBox = { padding: 12, borderBottomLeftRadius: 12, borderBottomRightRadius: 12 };
