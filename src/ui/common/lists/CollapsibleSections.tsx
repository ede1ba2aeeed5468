/*
 * Draws a column of headers, each of which shows or hides its content when pressed. Empty entries
 * are dropped first, and the list of open indexes kept in state refers to what remains. That list
 * is filled once from the props, then a press on a header changes it through `toggle`, and each
 * render derives the arrow, the border and the content from it. Closed content is unmounted, so
 * state inside it is lost on closing.
 */
import { useState, type ReactNode } from 'react';
import { StyleSheet, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { Column } from '#/ui/primitives/Column';
import { Pressable } from '#/ui/primitives/Pressable';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_black2, CONSTANT_shade4, CONSTANT_shade5 } from '#/ui/tokens/colors';

import { TurningArrow } from './TurningArrow';

interface Section {
  name: string;
  /** Without content the section has no header either. */
  component?: ReactNode;
}

export interface CollapsibleSectionsProps {
  /** Empty entries are left out. */
  sections: readonly (Section | null | undefined | false | '')[];
  /** What is open at first. The last of the three that is given counts. */
  openFirstSection?: boolean;
  openAllSections?: boolean;
  activeSections?: readonly number[];
  /** Opening a section leaves the others open. */
  expandMultiple?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  amenitySectionStyle?: StyleProp<ViewStyle>;
  amenityTextStyle?: StyleProp<TextStyle>;
}

/** Named sections that open and close. */
export function CollapsibleSections({
  sections,
  openFirstSection = false,
  openAllSections = false,
  activeSections = [],
  expandMultiple = false,
  containerStyle,
  amenitySectionStyle,
  amenityTextStyle,
}: CollapsibleSectionsProps) {
  // Filtering comes before indexing, so the numbers in `activeSections` count the entries that are
  // left. An entry without `component` draws nothing but still takes up an index.
  const shown = sections.filter((section) => !!section);
  // The initializer runs at mount, so later changes to these three props neither open nor close
  // anything. Open sections are remembered by position, not by name.
  const [open, setOpen] = useState<readonly number[]>(() => {
    // An empty list counts as not given and falls through to the next choice.
    if (activeSections.length > 0) return activeSections;
    if (openAllSections) return shown.map((_, index) => index);
    return openFirstSection ? [0] : [];
  });

  const toggle = (index: number) => {
    // With `expandMultiple` and [0] open, pressing 2 gives [0, 2], and pressing 0 after that gives
    // [2]. Without it `others` is empty, so pressing 2 gives [2] and pressing 2 again gives [].
    const others = expandMultiple ? open.filter((other) => other !== index) : [];
    setOpen(open.includes(index) ? others : [...others, index]);
  };

  return (
    <Column style={containerStyle}>
      {shown.map(({ name, component }, index) => {
        const isOpen = open.includes(index);
        return (
          !!component && (
            <Column key={index}>
              <Pressable
                aria-expanded={isOpen}
                onPress={() => toggle(index)}
                pressedStyle={styles.pressed}
                flexDirection="row"
                alignItems="center"
                justifyContent="space-between"
                gap={16}
                paddingVertical={24}
                borderBottomWidth={isOpen ? 0 : StyleSheet.hairlineWidth}
                borderColor={CONSTANT_shade4}
                style={amenitySectionStyle}
              >
                <Text fontSize={20} lineHeight={24} color={CONSTANT_black2} style={amenityTextStyle}>
                  {name}
                </Text>
                <TurningArrow isUp={isOpen} />
              </Pressable>
              {isOpen && component}
            </Column>
          )
        );
      })}
    </Column>
  );
}

const styles = StyleSheet.create({ pressed: { backgroundColor: CONSTANT_shade5 } });
