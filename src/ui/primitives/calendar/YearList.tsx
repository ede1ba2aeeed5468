import { FlatList } from 'react-native';

import { Pressable } from '#/ui/primitives/Pressable';
import { Text } from '#/ui/primitives/Text';

import type { CalendarLook } from './CalendarLook';

const COLUMNS = 3;
const ROW_HEIGHT = 56;
/** The half row tells that the list goes on. */
const VISIBLE_ROWS = 5.5;

interface YearListProps {
  first: number;
  last: number;
  /** The year that is in sight at first */
  shown: number;
  onPress: (year: number) => void;
  look: CalendarLook;
}

export function YearList({ first, last, shown, onPress, look }: YearListProps) {
  const years = Array.from({ length: last - first + 1 }, (_, index) => first + index);
  const shownRow = Math.floor((shown - first) / COLUMNS);
  return (
    <FlatList
      data={years}
      keyExtractor={String}
      numColumns={COLUMNS}
      getItemLayout={(_, index) => ({ length: ROW_HEIGHT, offset: ROW_HEIGHT * index, index })}
      initialScrollIndex={Math.max(0, shownRow - 2)}
      style={{ height: ROW_HEIGHT * VISIBLE_ROWS, flexGrow: 0 }}
      renderItem={({ item: year }) => (
        <Pressable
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
