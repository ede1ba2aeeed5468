/*
 * Draws one row of the rooms editor, with a label and a select for the age of a single child. It
 * holds no state: the age comes in as a prop and a choice goes out through onChange, so a new age
 * has to be passed back in by the parent.
 */
import { useWindowSize } from '#/platform/display/window';
import { Select } from '#/ui/kit/Select';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';

import type { AgeOption } from './rooms';
import type { RoomsLook } from './RoomsLook';

interface ChildAgeProps {
  /** Both count from 1. */
  room: number;
  child: number;
  /**
   * Undefined until an age is chosen. An option is an object, so the one with key 0 also counts as
   * given in the `!age` test below.
   */
  age?: AgeOption;
  ageOptions: readonly AgeOption[];
  /** Marks a missing age. */
  isChecked: boolean;
  onChange: (age: AgeOption | undefined) => void;
  look: RoomsLook;
}

export function ChildAge({ room, child, age, ageOptions, isChecked, onChange, look }: ChildAgeProps) {
  // The bottom sheet takes four fifths of the window, 640 of 800. A mobileProps in
  // look.childAgeSelectProps is spread later and replaces it.
  const { height } = useWindowSize();
  return (
    <Row
      alignItems="center"
      justifyContent="space-between"
      height={78}
      paddingHorizontal={23}
      backgroundColor="surface"
    >
      <Text {...look.configTextProps}>
        Age - <Text variant="semiBold">Child {child}</Text>
      </Text>
      <Select
        aria-label={`Age of child ${child} in room ${room}`}
        hasError={isChecked && !age}
        mobileProps={{
          bottomSheetProps: { height: height * 0.8 },
          optionProps: {
            paddingHorizontal: 23,
            paddingVertical: 27,
            borderBottomWidth: 1,
            borderColor: '#F0F0F0',
          },
        }}
        {...look.childAgeSelectProps}
        multiple={false}
        options={ageOptions}
        optionKey="key"
        optionName="name"
        value={age}
        onChange={onChange}
      />
    </Row>
  );
}
