import { useEffect, useState, type ReactNode } from 'react';
import { Animated, Easing, StyleSheet, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { hasNativeAnimation } from '#/platform/nativeAnimation';
import { FontIcon } from '#/ui/fonts/FontIcon';
import { Column } from '#/ui/primitives/Column';
import { Pressable } from '#/ui/primitives/Pressable';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_black2, CONSTANT_shade2, CONSTANT_shade4, CONSTANT_shade5 } from '#/ui/tokens/colors';
import { CONSTANT_arrowDown } from '#/ui/tokens/glyphNames';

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
  const shown = sections.filter((section) => !!section);
  const [open, setOpen] = useState<readonly number[]>(() => {
    if (activeSections.length > 0) return activeSections;
    if (openAllSections) return shown.map((_, index) => index);
    return openFirstSection ? [0] : [];
  });

  const toggle = (index: number) => {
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

function TurningArrow({ isUp }: { isUp: boolean }) {
  const [turn] = useState(() => new Animated.Value(isUp ? 1 : 0));

  useEffect(() => {
    Animated.timing(turn, {
      toValue: isUp ? 1 : 0,
      duration: 300,
      easing: Easing.linear,
      useNativeDriver: hasNativeAnimation,
    }).start();
  }, [turn, isUp]);

  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '180deg'] });
  return (
    <Animated.View style={{ transform: [{ rotate }] }}>
      <FontIcon name={CONSTANT_arrowDown} size={16} color={CONSTANT_shade2} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({ pressed: { backgroundColor: CONSTANT_shade5 } });
