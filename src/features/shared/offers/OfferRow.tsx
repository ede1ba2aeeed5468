/*
 * Draws one coupon as a bordered row: the logo, the optional title and description, then the code
 * beside a button. It keeps no state, and a press goes straight to the caller's `onPress`, which
 * has to know by itself which coupon the row stands for.
 */
import type { ReactNode } from 'react';

import { Button } from '#/ui/primitives/Button';
import { Column } from '#/ui/primitives/Column';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';

interface OfferRowProps {
  logo: ReactNode;
  title?: string;
  description?: string;
  couponCode: string;
  buttonText: string;
  disabled?: boolean;
  onPress: () => void;
}

/**
 * `button` gathers the props not named here, `disabled` and `onPress`. It is spread last on the
 * Button, so a prop added later without being named here would reach the Button and could override
 * its text or height.
 */
export function OfferRow({ logo, title, description, couponCode, buttonText, ...button }: OfferRowProps) {
  // Also goes into the button's label, which tells rows with the same button text apart for a
  // screen reader: "save10" with "Apply" is read as "Apply SAVE10".
  const code = couponCode.toUpperCase();
  return (
    <Row
      gap={12}
      padding={16}
      borderRadius={12}
      borderWidth={1}
      borderColor="divider"
      backgroundColor="surface"
    >
      {logo}
      <Column flex={1} gap={4}>
        {title ? (
          <Text variant="bodyStrong" color="textPrimary">
            {title}
          </Text>
        ) : null}
        {description ? (
          <Text variant="small" color="textMuted">
            {description}
          </Text>
        ) : null}
        <Row alignItems="center" justifyContent="space-between" gap={8} marginTop={8}>
          <Text
            variant="smallStrong"
            paddingHorizontal={10}
            paddingVertical={6}
            borderWidth={1}
            borderStyle="dashed"
            borderColor="primary003"
            borderRadius={4}
            backgroundColor="brandTint"
            color="primary004"
          >
            {code}
          </Text>
          <Button
            variant="outline"
            text={buttonText}
            aria-label={`${buttonText} ${code}`}
            height={32}
            paddingHorizontal={16}
            {...button}
          />
        </Row>
      </Column>
    </Row>
  );
}
