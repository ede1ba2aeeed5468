import { useEffect, useRef } from 'react';
import { FlatList, type View } from 'react-native';

import { useWindowSize } from '#/platform/display/window';
import { Pressable } from '#/ui/primitives/Pressable';
import { Text } from '#/ui/primitives/Text';

import type { CalendarLook } from './CalendarLook';

const COLUMNS = 3;
const ROW_HEIGHT = 56;
/** Of a full-height sheet: what is above the list, and the system's bar below it. */
const ROOM_AROUND = 90;

interface YearListProps {
  first: number;
  last: number;
  /** The year that is in sight at first */
  shown: number;
  /** Takes all the height of a sheet that is as tall as the window. */
  fillsSheet: boolean;
  onPress: (year: number) => void;
  look: CalendarLook;
}

export function YearList({ first, last, shown, fillsSheet, onPress, look }: YearListProps) {
  const { height } = useWindowSize();
  const shownYear = useRef<View>(null);
  useEffect(() => {
    // A keyboard begins there too, instead of at the first year. The sheet around must have taken the focus before.
    const timer = setTimeout(() => shownYear.current?.focus());
    return () => clearTimeout(timer);
  }, []);

  const fullRows = fillsSheet ? Math.max(3, Math.floor((height - ROOM_AROUND) / ROW_HEIGHT - 0.5)) : 5;
  const years = Array.from({ length: last - first + 1 }, (_, index) => first + index);
  const shownRow = Math.floor((shown - first) / COLUMNS);
  return (
    <FlatList
      data={years}
      keyExtractor={String}
      numColumns={COLUMNS}
      getItemLayout={(_, index) => ({ length: ROW_HEIGHT, offset: ROW_HEIGHT * index, index })}
      initialScrollIndex={Math.max(0, shownRow - Math.floor(fullRows / 2))}
      initialNumToRender={fullRows + 1}
      // The half row tells that the list goes on.
      style={{ height: ROW_HEIGHT * (fullRows + 0.5), flexGrow: 0 }}
      renderItem={({ item: year }) => (
        <Pressable
          ref={year === shown ? shownYear : undefined}
          alignItems="center"
          justifyContent="center"
          width="33.33%"
          height={ROW_HEIGHT}
          {...look.yearProps}
          onPress={() => onPress(year)}
        >
          <Text {...look.yearProps?.textProps}>{year}</Text>
        </Pressable>
      )}
    />
  );
}
