/*
 * Shows the picked cities as a row of removable chips above the finishing button, and nothing at
 * all while no city is picked.
 */
import { useRef } from 'react';
import { ScrollView } from 'react-native';

import { Box } from '#/ui/primitives/Box';
import { Button } from '#/ui/primitives/Button';

import { PdgSelectedCityChip } from './PdgSelectedCityChip';

interface PdgPickedBarProps {
  /**
   * In the order in which the chips appear; each `id` must be unique, as it is the chip's key and
   * what `onRemove` gets.
   */
  picked: readonly { id: number; name: string }[];
  onRemove: (id: number) => void;
  onDone: () => void;
  loading?: boolean;
}

/** What is picked so far, and the button that ends the wizard. */
export function PdgPickedBar({ picked, onRemove, onDone, loading = false }: PdgPickedBarProps) {
  // Stands before the early return because React needs the same hooks in each render, and the bar
  // can go from empty to filled while mounted.
  const chips = useRef<ScrollView>(null);
  if (picked.length === 0) return null;

  // A wider row scrolls to its end, which brings a newly added last chip into view.
  return (
    <Box paddingBottom={16}>
      <ScrollView
        ref={chips}
        horizontal
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={{ gap: 8, paddingHorizontal: 20, paddingVertical: 12 }}
        onContentSizeChange={() => chips.current?.scrollToEnd()}
      >
        {picked.map(({ id, name }) => (
          <PdgSelectedCityChip key={id} name={name} onPress={() => onRemove(id)} />
        ))}
      </ScrollView>
      <Button
        text="Done! Build Itinerary"
        icon={loading ? undefined : 'ArrowRight'}
        iconPosition="right"
        loading={loading}
        loadingText="Loading..."
        alignSelf="stretch"
        height={48}
        marginHorizontal={20}
        onPress={onDone}
      />
    </Box>
  );
}
