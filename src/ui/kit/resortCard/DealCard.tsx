/*
 * Lays out a deal as a picture with destination, name and dates over its lower edge, then a
 * divider, then a footer with the prices and the deadline. ResortCardDark and ResortCardLightV1
 * share it and differ in the picture they hand in.
 */
import type { ReactNode } from 'react';

import { pickStyle } from '#/ui/kit/pickStyle';
import { PressableBox } from '#/ui/kit/PressableBox';
import { Box } from '#/ui/primitives/Box';
import { Column } from '#/ui/primitives/Column';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';

import { PriceBefore } from './PriceBefore';
import type { ResortCardLooks, ResortCardProps } from './ResortCardProps';

interface DealCardProps {
  deal: ResortCardProps;
  /**
   * Rendered before the texts, so that they lie on top of it.
   */
  picture: ReactNode;
  /**
   * Style for the pressable picture part, not for the card as a whole.
   */
  box: object;
  looks: ResortCardLooks;
}

/** A deal like a ticket, with its price on the part to tear off. */
export function DealCard({ deal, picture, box, looks }: DealCardProps) {
  // What pickStyle takes from the deal goes on the outer column and so affects picture and footer
  // together. The footer lies outside the PressableBox and doesn't answer to a press. A price of 0
  // or none leaves an empty text rather than a printed 0.
  return (
    <Column alignSelf="flex-start" {...pickStyle(deal)}>
      <PressableBox {...box} overflow="hidden" onPress={deal.onPress}>
        {picture}
        <Column position="absolute" bottom={0} paddingHorizontal={15} {...looks.dealCardProps}>
          <Text numberOfLines={1} {...looks.destinationProps}>
            {deal.destination}
          </Text>
          <Text numberOfLines={2} {...looks.resortProps}>
            {deal.resort}
          </Text>
          <Text numberOfLines={1} {...looks.datelineProps}>
            {deal.dateline}
          </Text>
        </Column>
      </PressableBox>
      <Box alignSelf="center" {...looks.dividerProps} />
      <Box {...looks.footerProps}>
        <Row alignItems="flex-end" justifyContent="space-between" {...looks.dealContentProps}>
          <Column gap={4}>
            <PriceBefore {...deal} looks={looks} />
            <Text {...looks.priceProps}>{deal.price || ''}</Text>
          </Column>
          {deal.deadline ? (
            <Text numberOfLines={1} lineHeight={19} {...looks.deadlineProps}>
              {deal.deadline}
            </Text>
          ) : null}
        </Row>
      </Box>
    </Column>
  );
}
