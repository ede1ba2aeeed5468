/*
 * Draws one costed item of the live price as a row: pills on top, then the label and the optional
 * lines, with the item's state at the right. The row gets a finished LineItem and decides only on
 * looks, so wording and sold-out rules stay in describeLivePrice. A sold-out text recolours the
 * whole row and takes the place of the cost difference.
 */
import { getGlobalPrice } from '#/foundation/utils/getGlobalPrice';
import type { Diff } from '#/stores/records/CostedItem';
import { FontIcon } from '#/ui/fonts/FontIcon';
import { Box } from '#/ui/primitives/Box';
import { Column } from '#/ui/primitives/Column';
import { Icon } from '#/ui/primitives/Icon';
import { Pill } from '#/ui/primitives/Pill';
import { Row } from '#/ui/primitives/Row';
import type { Color } from '#/ui/primitives/StyleProps';
import { Text } from '#/ui/primitives/Text';
import { theme } from '#/ui/tokens/colors';

import type { LineItem } from './describeLivePrice';

const { red010, primary004 } = theme.colors;

export function LivePriceLineItem({ item, displayCurrency }: { item: LineItem; displayCurrency?: string }) {
  // The right side has three outcomes, tested in this order: the sold-out pill, the difference, or
  // nothing. An item that is sold out and also has a diffCost therefore shows no amount, and a
  // diffCost of 0 counts as no difference.
  const { glyph, pills, label, lines, soldOut, diff } = item;
  // Built once per row but handed to the first pill only; the other pills get text without an
  // icon.
  const icon = <FontIcon name={glyph} size={12} color={soldOut ? red010 : primary004} />;

  return (
    <Row
      role="listitem"
      alignItems="center"
      gap={12}
      padding={16}
      backgroundColor={soldOut ? 'red001' : 'surface'}
    >
      <Column flex={1} gap={2}>
        <Row flexWrap="wrap" gap={6} marginBottom={6}>
          {pills.map((text, index) => (
            <Pill
              key={index}
              variant={soldOut ? 'lineItemSoldOut' : 'livePrice'}
              icon={index === 0 ? icon : undefined}
              text={text}
            />
          ))}
        </Row>
        <Text variant="semiBold" color="textPrimary">
          {label}
        </Text>
        {lines?.map((line, index) => (
          <Text key={index} variant="small" color="textMuted">
            {line}
          </Text>
        ))}
      </Column>
      {soldOut ? (
        <Pill variant="soldOut" text={soldOut} />
      ) : diff?.diffCost ? (
        <Difference diff={diff} currency={displayCurrency} />
      ) : null}
    </Row>
  );
}

/**
 * Partial, because Diff allows change types without an entry here. The arrow carries the
 * direction, as the amount beside it is printed without a word for up or down.
 */
const BADGES: Partial<
  Record<Diff['diffChangeType'], { arrow: 'ArrowTop' | 'ArrowDown'; label: string; color: Color }>
> = {
  PRICEINCREASE: { arrow: 'ArrowTop', label: 'Up by', color: 'brand' },
  PRICEDECREASE: { arrow: 'ArrowDown', label: 'Down by', color: 'danger' },
};

function Difference({ diff, currency }: { diff: Diff; currency?: string }) {
  // Undefined for a change type that BADGES doesn't list; the amount then stands alone, without an
  // arrow.
  const badge = BADGES[diff.diffChangeType];
  return (
    <Row alignItems="center" gap={6}>
      {badge && (
        <Box padding={3} borderRadius={10} backgroundColor={badge.color}>
          <Icon name={badge.arrow} aria-label={badge.label} width={10} fill="textInverse" />
        </Box>
      )}
      <Text variant="semiBold" color="textPrimary">
        {getGlobalPrice({ amount: diff.diffCost, currency })}
      </Text>
    </Row>
  );
}
