/*
 * Lays out one row of the checklist: a round mark, a label with a coloured pill, a description,
 * the item's links and a button. The rows for documents, payments and tasks work out the texts and
 * build the button, then pass them in. This code therefore holds no state and doesn't look at the
 * type of the item.
 */
import type { ReactNode } from 'react';

import { openUrl } from '#/foundation/links/openUrl';
import type { ChecklistItem } from '#/stores/records/Checklist';
import { TextLink } from '#/ui/common/buttons/TextLink';
import { FontIcon } from '#/ui/fonts/FontIcon';
import { Box } from '#/ui/primitives/Box';
import { Column } from '#/ui/primitives/Column';
import { Pill } from '#/ui/primitives/Pill';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_white } from '#/ui/tokens/colors';
import { CONSTANT_checkIcon } from '#/ui/tokens/glyphNames';

interface ChecklistRowProps {
  /**
   * Read only for its links and the text on them; the rest of the row comes from the other props.
   */
  item: ChecklistItem;
  isCompleted: boolean;
  /**
   * May be empty, as for a payment without an amount. The pill then stands alone on its line.
   */
  label: string;
  pill: string;
  pillColor: 'green' | 'yellow';
  description?: string;
  /**
   * Passed in as an element, so that each kind of row decides on its text, loader and action.
   */
  button: ReactNode;
}

/**
 * `as const` keeps the token names as literal types instead of widening them to string.
 */
const pillLooks = {
  green: { backgroundColor: 'green021', color: 'primary004' },
  yellow: { backgroundColor: 'yellow001', color: 'yellow004' },
} as const;

/** How every item of the checklist is laid out. */
export function ChecklistRow({
  item,
  isCompleted,
  label,
  pill,
  pillColor,
  description,
  button,
}: ChecklistRowProps) {
  const { color, backgroundColor } = pillLooks[pillColor];
  return (
    <Row alignItems="center" gap={12} paddingVertical={14} paddingHorizontal={12}>
      <Ellipse isCompleted={isCompleted} />
      <Column flex={1} gap={4}>
        <Row flexWrap="wrap" alignItems="center" gap={6}>
          {label ? (
            <Text variant="bodyStrong" maxWidth="72%" color="textPrimary">
              {label}
            </Text>
          ) : null}
          <Pill
            variant="round"
            paddingVertical={2}
            backgroundColor={backgroundColor}
            text={pill}
            textProps={{ variant: 'semiBold', fontSize: 11, lineHeight: 14, color }}
          />
        </Row>
        {description ? (
          <Text fontSize={13} lineHeight={18} color="textMuted">
            {description}
          </Text>
        ) : null}
        {item.ctas?.map(({ link }) => (
          <TextLink key={link} fontSize={13} lineHeight={18} color="primary003" onPress={() => openUrl(link)}>
            {item.name}
          </TextLink>
        ))}
      </Column>
      {button}
    </Row>
  );
}

/**
 * The radius of 10 is half the side of 20, which makes the box a circle. An open item has just the
 * outline, a completed one a filled circle with a check.
 */
function Ellipse({ isCompleted }: { isCompleted: boolean }) {
  return (
    <Box
      alignItems="center"
      justifyContent="center"
      width={20}
      height={20}
      borderRadius={10}
      borderWidth={isCompleted ? 0 : 1.5}
      borderColor="outline"
      backgroundColor={isCompleted ? 'primary002' : undefined}
    >
      {isCompleted && <FontIcon name={CONSTANT_checkIcon} size={10} color={CONSTANT_white} />}
    </Box>
  );
}
