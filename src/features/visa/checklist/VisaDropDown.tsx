/*
 * Shows the current option under its label and lets the user pick another from a bottom sheet. The
 * parent owns the selected value: a press on a row closes the sheet and reports the row's value,
 * and the new text appears once the parent passes that value back. Only whether the sheet is open
 * is kept here.
 */
import { useState } from 'react';
import { ScrollView } from 'react-native';

import type { VisaOption } from '#/stores/records/Visa';
import { Touchable } from '#/ui/common/buttons/Touchable';
import { ChoiceRow } from '#/ui/common/lists/ChoiceRow';
import { FontIcon } from '#/ui/fonts/FontIcon';
import { BottomSheet } from '#/ui/kit/BottomSheet';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_fifteenthColor } from '#/ui/tokens/colors';
import { CONSTANT_dropDownArrowDarkIcon } from '#/ui/tokens/glyphNames';

const ROW_HEIGHT = 54;
/**
 * Beyond this number the sheet stops growing and the rows scroll inside it. Three options give a
 * height of 104 + 54 * 3 = 266, while six or more give 104 + 54 * 6 = 428.
 */
const MOST_ROWS_SHOWN = 6;
const SHEET_TOP = 104;

interface VisaDropDownProps {
  label: string;
  dropDownOptions: readonly VisaOption[];
  selectedValue: string;
  onChange: (value: string) => void;
}

/** A label over the chosen option. A press opens the options in a sheet. */
export function VisaDropDown({ label, dropDownOptions, selectedValue, onChange }: VisaDropDownProps) {
  const [isOpen, setIsOpen] = useState(false);
  // A selected value that matches none of the options shows as empty text, as it does when there
  // are no options. In that last case the press is disabled too.
  const chosen = dropDownOptions.find(({ value }) => value === selectedValue)?.label ?? '';

  // The sheet is keyed by the number of options, so it mounts afresh when that number, and with it
  // the height, changes.
  return (
    <>
      <Touchable
        aria-label={`${label}, ${chosen}`}
        gap={8}
        disabled={dropDownOptions.length === 0}
        onPress={() => setIsOpen(true)}
      >
        <Text variant="small" color="textMuted">
          {label}
        </Text>
        <Row alignItems="center" gap={4}>
          <Text variant="subheading" flexShrink={1} numberOfLines={1} color={CONSTANT_fifteenthColor}>
            {chosen}
          </Text>
          <FontIcon name={CONSTANT_dropDownArrowDarkIcon} size={16} color={CONSTANT_fifteenthColor} />
        </Row>
      </Touchable>
      <BottomSheet
        key={dropDownOptions.length}
        visible={isOpen}
        height={SHEET_TOP + ROW_HEIGHT * Math.min(dropDownOptions.length, MOST_ROWS_SHOWN)}
        dragFromTopOnly
        onClose={() => setIsOpen(false)}
      >
        <Text role="heading" variant="heading" marginHorizontal={24} marginVertical={8}>
          {label}
        </Text>
        <ScrollView role="radiogroup" contentContainerStyle={{ paddingHorizontal: 24 }}>
          {dropDownOptions.map((item) => (
            <ChoiceRow
              key={item.value}
              option={item}
              isCheckBox={false}
              isSelected={item.value === selectedValue}
              onPress={() => {
                // A press on the row that is already selected closes the sheet too and reports the
                // same value again.
                setIsOpen(false);
                onChange(item.value);
              }}
            />
          ))}
        </ScrollView>
      </BottomSheet>
    </>
  );
}
