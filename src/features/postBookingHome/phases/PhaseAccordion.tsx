import { Touchable } from '#/ui/common/buttons/Touchable';
import { WidgetBoundary } from '#/ui/common/errors/WidgetBoundary';
import { Box } from '#/ui/primitives/Box';
import { Column } from '#/ui/primitives/Column';
import { Icon } from '#/ui/primitives/Icon';
import { Text } from '#/ui/primitives/Text';

import { OwnerCard } from './OwnerCard';
import type { TripPhase } from './tripPhases';

interface PhaseAccordionProps {
  /** From 1 to 3. */
  phaseNumber: number;
  phase: TripPhase;
  isOpen: boolean;
  onPress: () => void;
}

const stateColors = {
  Completed: 'green024',
  'In Progress': 'yellow19',
  'Yet to Begin': 'grey019',
  Cancelled: 'grey019',
} as const;

/** One phase of a trip. One of them is always open. */
export function PhaseAccordion({ phaseNumber, phase, isOpen, onPress }: PhaseAccordionProps) {
  const { name, state, items } = phase;
  const color = stateColors[state];
  const topRadius = phaseNumber === 1 ? 8 : 0;
  const bottomRadius = phaseNumber === 3 ? 8 : 0;
  return (
    <Box
      borderTopLeftRadius={topRadius}
      borderTopRightRadius={topRadius}
      borderBottomLeftRadius={bottomRadius}
      borderBottomRightRadius={bottomRadius}
      backgroundColor="surface"
    >
      <Touchable
        aria-expanded={isOpen}
        disabled={isOpen}
        flexDirection="row"
        alignItems="center"
        gap={8}
        height={52}
        paddingHorizontal={16}
        borderBottomWidth={phaseNumber < 3 ? 1 : 0}
        borderColor="divider"
        onPress={onPress}
      >
        <Text flex={1} variant="semiBold" color="textPrimary">
          {`Phase${phaseNumber} - ${name}`}
        </Text>
        <Box
          alignItems="center"
          justifyContent="center"
          width={87}
          height={24}
          borderWidth={1}
          borderRadius={12}
          borderColor={color}
        >
          <Text variant="captionStrong" color={color}>
            {state}
          </Text>
        </Box>
        <Icon name={isOpen ? 'ChevronDown' : 'ChevronTop'} width={16} fill="neutral005" />
      </Touchable>
      {isOpen && (
        <Column alignItems="center" gap={16} paddingVertical={16} paddingHorizontal={12}>
          {items.map((item) => (
            <WidgetBoundary key={item.title} data={item}>
              <OwnerCard item={item} isChat={phaseNumber === 3} />
            </WidgetBoundary>
          ))}
        </Column>
      )}
    </Box>
  );
}
