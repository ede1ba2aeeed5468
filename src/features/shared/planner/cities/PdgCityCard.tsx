/*
 * Draws one city of the picker as a picture card with name, country, a line of text and a budget
 * pill. The card holds nothing but the pressed mark: the press itself goes to the parent, which
 * decides whether the city is taken. The budget picks the pill's word and both of its colours
 * together.
 */
import { useState } from 'react';

import { PdgPictureCard } from '#/features/shared/planner/tiles/PdgPictureCard';
import type { PdgCityOption } from '#/stores/records/TripPlanner';
import { Box } from '#/ui/primitives/Box';
import { Pill } from '#/ui/primitives/Pill';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';

/**
 * Anything other than the exact words 'High' and 'Medium', a missing budget included, ends up as
 * the green 'Budget'.
 */
function budgetLook(budget?: string) {
  if (budget === 'High') return { word: 'Pricey', color: 'red014', tint: 'red013' } as const;
  if (budget === 'Medium') return { word: 'affordable', color: 'yellow21', tint: 'yellow26' } as const;
  return { word: 'Budget', color: 'green016', tint: 'green015' } as const;
}

interface PdgCityCardProps {
  city: PdgCityOption;
  /** Whether no further city can be picked. */
  isAtLimit: boolean;
  /**
   * Called at the limit too, where the card shows no mark, so the parent still learns of the press
   * and can report the refusal.
   */
  onPress: () => void;
}

/** A picked city leaves the list at once, so it is marked while the finger is on it. */
export function PdgCityCard({ city, isAtLimit, onPress }: PdgCityCardProps) {
  // Follows the finger, not the selection: it is cleared on release, and at the limit it has no
  // visible effect.
  const [isPressed, setIsPressed] = useState(false);
  const { word, color, tint } = budgetLook(city.budget);

  return (
    <PdgPictureCard
      image={city.image}
      isCropped
      selected={isPressed && !isAtLimit}
      // Delayed, so that a finger that begins to scroll marks nothing.
      unstable_pressDelay={100}
      onPressIn={() => setIsPressed(true)}
      onPressOut={() => setIsPressed(false)}
      onPress={onPress}
    >
      <Row alignItems="center" gap={6}>
        <Text variant="bodyStrong" numberOfLines={1} color="neutral020">
          {city.name}
        </Text>
        <Box width={3} height={3} borderRadius={2} backgroundColor="grey012" />
        <Text variant="caption" flex={1} numberOfLines={1} color="neutral019">
          {city.country?.toUpperCase()}
        </Text>
      </Row>
      <Text variant="small" numberOfLines={1} color="neutral019">
        {city.text}
      </Text>
      <Pill
        text={word.toUpperCase()}
        alignSelf="flex-start"
        marginTop={6}
        paddingVertical={2}
        backgroundColor={tint}
        textProps={{ variant: 'captionStrong', fontSize: 10, color }}
      />
    </PdgPictureCard>
  );
}
