/*
 * Picks the control for one filter by its type and draws it on a white card. A group of buttons is
 * always in view, while check boxes sit in an accordion. Either way the control reports the new
 * choice through `onSelect`, and the caller stores it and passes it back as `selectedValues`.
 */
import { CheckBoxes } from '#/ui/common/lists/CheckBoxes';
import type { ChoiceOption } from '#/ui/common/lists/ChoiceRow';
import { Column } from '#/ui/primitives/Column';
import { Text } from '#/ui/primitives/Text';

import { FilterAccordion } from './FilterAccordion';
import { GroupButton } from './GroupButton';

/** What is chosen among texts in a selection. */
type ChoiceKey<Selection> = {
  /**
   * Keys whose value is neither a text nor a list of texts turn into `never` and drop out of the
   * union. For `{ time: string[]; price: number }` only 'time' is left.
   */
  [Key in keyof Selection]: Selection[Key] extends string | readonly string[] ? Key : never;
}[keyof Selection];

export interface FilterOption<Selection> {
  title: string;
  /** What this section changes in the selection */
  key: ChoiceKey<Selection> & string;
  options: readonly ChoiceOption<string>[];
  /**
   * Also decides whether a section with check boxes starts open.
   */
  selectedValues?: readonly string[];
  /** One choice at most, or any number of them in a row of buttons. Otherwise any number in check boxes. */
  type?: 'RADIO' | 'GROUP_BUTTON' | (string & {});
}

/**
 * `key` is left out because React keeps it to itself and doesn't pass it on as a prop. The caller
 * ties each `onSelect` to its key instead.
 */
interface FilterSectionProps extends Omit<FilterOption<unknown>, 'key'> {
  /**
   * Gets the whole new choice, not just the value pressed: a list, or for "RADIO" one text, which
   * is '' when the choice was taken back.
   */
  onSelect: (choice: string[] | string) => void;
}

export function FilterSection({ title, options, selectedValues = [], type, onSelect }: FilterSectionProps) {
  const card = { paddingVertical: 12, paddingHorizontal: 16, backgroundColor: 'white' };
  if (type === 'GROUP_BUTTON') {
    return (
      <Column gap={12} style={card}>
        <Text variant="semiBold" fontSize={15} color="textSecondary">
          {title}
        </Text>
        <GroupButton
          options={options}
          selectedValues={selectedValues}
          onSelect={onSelect}
          aria-label={title}
        />
      </Column>
    );
  }
  // Any type other than the two named ones, a missing one included, ends here as check boxes with
  // several choices. The accordion reads `expand` once, so clearing the last choice doesn't close
  // the section under the user's finger.
  return (
    <FilterAccordion
      title={title}
      titleProps={{
        justifyContent: 'space-between',
        titleTextProps: { variant: 'semiBold', color: 'neutral006' },
      }}
      containerStyle={card}
      expand={selectedValues.length > 0}
    >
      <CheckBoxes
        options={options}
        selectedValues={selectedValues}
        isMultiple={type !== 'RADIO'}
        onSelect={onSelect}
        aria-label={title}
        labelTextContainerProps={{
          justifyContent: 'flex-start',
          subLabelProps: { variant: 'semiBold' },
        }}
      />
    </FilterAccordion>
  );
}
