/*
 * Lays out a chip for each day in a horizontal scroll view. The parent owns the selection: a tap
 * goes up through onSelect, the new selectedIndex comes back as a prop, and the effect then
 * scrolls to it.
 */
import { useEffect, useRef } from 'react';
import { ScrollView } from 'react-native';

import { useWindowSize } from '#/platform/display/window';

import { CHIP_WIDTH, DateChip } from './DateChip';

interface DateStripProps {
  days: readonly Date[];
  selectedIndex: number;
  onSelect: (index: number) => void;
}

/** The days of a trip side by side, with the selected one in the middle. */
export function DateStrip({ days, selectedIndex, onSelect }: DateStripProps) {
  const { width } = useWindowSize();
  const strip = useRef<ScrollView>(null);

  useEffect(() => {
    // The side padding makes this offset centre the chip. In a window 400 wide the padding is 180,
    // so chip 3 starts at 180 + 120 = 300, and scrolling by 120 puts it at 180, the middle 40.
    strip.current?.scrollTo({ x: selectedIndex * CHIP_WIDTH, animated: true });
  }, [selectedIndex]);

  return (
    <ScrollView
      ref={strip}
      role="tablist"
      horizontal
      showsHorizontalScrollIndicator={false}
      style={{ flexGrow: 0, flexShrink: 0, height: 40 }}
      contentContainerStyle={{ alignItems: 'center', paddingHorizontal: (width - CHIP_WIDTH) / 2 }}
    >
      {days.map((day, index) => (
        <DateChip
          key={day.getTime()}
          day={day}
          index={index}
          isSelected={index === selectedIndex}
          onPress={() => onSelect(index)}
        />
      ))}
    </ScrollView>
  );
}
