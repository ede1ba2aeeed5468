/*
 * Draws the heading row above a line item, with a button at its end when there is a `ctaText`. The
 * button either calls `onPress` directly or opens a `LineItemOptionsSheet`, which then runs the
 * chosen option itself.
 */
import { useState } from 'react';

import { Button } from '#/ui/primitives/Button';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';

import { LineItemOptionsSheet, type LineItemOption } from './LineItemOptionsSheet';

interface InclusionLineItemHeaderProps {
  title: string;
  /** The text of a button, which opens a sheet with the `options` or, without any, calls `onPress`. */
  ctaText?: string;
  onPress?: () => void;
  /**
   * A list with at least one entry takes precedence: `onPress` is then not called.
   */
  options?: readonly LineItemOption[];
  disabled?: boolean;
}

export function InclusionLineItemHeader({
  title,
  ctaText,
  onPress,
  options = [],
  disabled,
}: InclusionLineItemHeaderProps) {
  // The sheet is mounted only while this is true. Each opening therefore starts with fresh sheet
  // state, and `onClose` has to reset it or the sheet could not be opened again.
  const [isSheetOpen, setIsSheetOpen] = useState(false);

  return (
    <Row alignItems="center" justifyContent="space-between" gap={12} marginTop={48} marginBottom={16}>
      <Text role="heading" variant="title" color="textPrimary">
        {title}
      </Text>
      {ctaText ? (
        <Button
          variant="outline"
          text={ctaText}
          aria-label={`${ctaText} ${title}`}
          textProps={{ fontSize: 14, color: 'primary003' }}
          height={32}
          paddingHorizontal={16}
          borderWidth={1}
          disabled={disabled}
          onPress={options.length > 0 ? () => setIsSheetOpen(true) : () => onPress?.()}
        />
      ) : null}
      {isSheetOpen && <LineItemOptionsSheet options={options} onClose={() => setIsSheetOpen(false)} />}
    </Row>
  );
}
