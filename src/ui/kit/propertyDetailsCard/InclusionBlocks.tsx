/*
 * Turns a room's inclusions into blocks of ticked lines, in the order special, honeymoon,
 * standard. `listInclusions` brings the differently shaped fields into one form and drops empty
 * kinds, and `InclusionBlock` draws each of the rest. A shortened block has a link that hands the
 * complete block, not just the hidden texts, to `onViewMore`.
 */
import type { PartLooks } from '#/ui/kit/useCardLook';
import { Column } from '#/ui/primitives/Column';
import { IconLabel } from '#/ui/primitives/IconLabel';
import { Text } from '#/ui/primitives/Text';
import type { propertyDetailsCard } from '#/ui/theme/propertyDetailsCard';

import type { RoomInclusions } from './RoomOffer';
import { ViewMore } from './ViewMore';

export interface Inclusions {
  /**
   * Part of the theme keys, as in `specialInclusionProps`, so a new kind needs its own set of
   * parts in the theme.
   */
  kind: 'special' | 'honeymoon' | 'standard';
  title?: string;
  texts: readonly string[];
}

interface InclusionBlocksProps {
  room: RoomInclusions;
  looks: PartLooks<typeof propertyDetailsCard>;
  onViewMore: (inclusions: Inclusions) => void;
}

const FIRST_FEW = 3;

/** What comes with a room besides its meals. Of each kind the first few are shown. */
export function InclusionBlocks({ room, looks, onViewMore }: InclusionBlocksProps) {
  return listInclusions(room).map((inclusions) => (
    <InclusionBlock
      key={inclusions.kind}
      {...inclusions}
      looks={looks}
      onViewMore={() => onViewMore(inclusions)}
    />
  ));
}

interface InclusionBlockProps extends Inclusions {
  looks: PartLooks<typeof propertyDetailsCard>;
  /** Without it all inclusions are shown. */
  onViewMore?: () => void;
}

export function InclusionBlock({ kind, title, texts, looks, onViewMore }: InclusionBlockProps) {
  // With a handler, five texts show three and "View 2 more inclusions"; three texts leave 0 and no
  // link.
  const shown = onViewMore ? texts.slice(0, FIRST_FEW) : texts;
  const left = texts.length - shown.length;
  return (
    <Column gap={6} padding={16} {...looks[`${kind}InclusionProps`]}>
      {title ? <Text {...looks[`${kind}InclusionHeadingProps`]}>{title}</Text> : null}
      {shown.map((text, index) => (
        <IconLabel
          key={index}
          alignItems="flex-start"
          icon="CheckCircle"
          label={text}
          iconProps={{ ...looks[`${kind}InclusionIconProps`], height: 22 }}
          labelProps={looks[`${kind}InclusionTextProps`]}
        />
      ))}
      {onViewMore && left > 0 && (
        <ViewMore
          text={`View ${left} more inclusions`}
          textProps={looks[`${kind}InclusionViewMoreTextProps`]}
          onPress={onViewMore}
        />
      )}
    </Column>
  );
}

function listInclusions(room: RoomInclusions): Inclusions[] {
  const { specialInclusions, specialInclusionsTitle, honeymoonInclusion, standardInclusion } = room;
  // `||` lets an empty title fall back to the default too. The standard kind has no default, so
  // without a title its block has no heading.
  const blocks: Inclusions[] = [
    {
      kind: 'special',
      title: specialInclusionsTitle || 'Special Inclusions',
      texts: specialInclusions ?? [],
    },
    {
      kind: 'honeymoon',
      title: honeymoonInclusion?.title || 'Honeymoon inclusions',
      texts: honeymoonInclusion?.data ?? [],
    },
    { kind: 'standard', title: standardInclusion?.title, texts: standardInclusion?.data ?? [] },
  ];
  // Empty texts go before the lengths are compared, so a list of nothing but empty strings draws
  // no block, and the number in the link counts real lines only.
  return blocks
    .map((block) => ({ ...block, texts: block.texts.filter(Boolean) }))
    .filter(({ texts }) => texts.length > 0);
}
