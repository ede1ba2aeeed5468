/*
 * Fits the train filters to the shared `SortAndFilterBar` and adds the buttons for earlier and
 * later trains. It keeps no state: the filters come in as props, and a choice goes out through
 * `onChange` as a complete new filter state. Paging takes its own way through
 * `onPressEarlierOrLater` and leaves the filters alone.
 */
import type { TrainPageRequest } from '#/features/alternatives/requests';
import { SortAndFilterBar } from '#/features/alternatives/SortAndFilterBar';
import { Button } from '#/ui/primitives/Button';
import { Column } from '#/ui/primitives/Column';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';

import { toTrainFilterSections, trainSortOptions, type TrainFilterState } from './trainFilters';

interface TrainFilterWrapperProps {
  filters: TrainFilterState;
  onChange: (filters: TrainFilterState) => void;
  earlierAvailable: boolean;
  laterAvailable: boolean;
  onPressEarlierOrLater: (request: TrainPageRequest) => void;
}

export function TrainFilterWrapper({
  filters,
  onChange,
  earlierAvailable,
  laterAvailable,
  onPressEarlierOrLater,
}: TrainFilterWrapperProps) {
  function renderPaging(close: () => void) {
    // Makes the handler for one direction, with exactly one of the two flags set:
    // `turnPage(false)` asks for `earlier: false, later: true`. The availability flags sent along
    // are those of the page on screen.
    const turnPage = (earlier: boolean) => () => {
      close();
      onPressEarlierOrLater({ earlier, later: !earlier, earlierAvailable, laterAvailable });
    };
    return (
      <Column gap={12} paddingVertical={12} paddingHorizontal={16} backgroundColor="surface">
        <Text variant="bodyStrong" color="textSecondary">
          Earlier & Later
        </Text>
        <Row gap={12}>
          <PageButton text="Earlier" isAvailable={earlierAvailable} onPress={turnPage(true)} />
          <PageButton text="Later" isAvailable={laterAvailable} onPress={turnPage(false)} />
        </Row>
      </Column>
    );
  }

  // The filters count as active as soon as one value isn't empty. `length` serves the text of
  // `sortType` as well as the lists, so a chosen sort counts too.
  return (
    <SortAndFilterBar
      sort={{
        options: trainSortOptions,
        value: filters.sortType,
        onChange: (sortType) => onChange({ ...filters, sortType }),
        sheetHeight: 500,
      }}
      filters={{
        active: Object.values(filters).some((choice) => choice.length > 0),
        sections: toTrainFilterSections(filters),
        // Applying filters clears the sort, whereas choosing a sort keeps the filters. `sortType`
        // stands last so that nothing in `changes` can override it.
        onApply: (changes) => onChange({ ...filters, ...changes, sortType: '' }),
        renderMore: renderPaging,
      }}
    />
  );
}

function PageButton({
  text,
  isAvailable,
  onPress,
}: {
  text: string;
  isAvailable: boolean;
  onPress: () => void;
}) {
  return (
    <Button
      variant="outline"
      text={text}
      flex={1}
      disabled={!isAvailable}
      opacity={isAvailable ? 1 : 0.6}
      onPress={onPress}
    />
  );
}
