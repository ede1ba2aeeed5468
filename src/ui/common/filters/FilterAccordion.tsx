/*
 * Shows a pressable title row and, while open, the children below it. Whether it is open is kept
 * here and starts from `expand`. Closing unmounts the children, so whatever they must remember has
 * to be held further up and handed in again.
 */
import { useState, type ReactNode } from 'react';
import { LayoutAnimation, type StyleProp, type ViewStyle } from 'react-native';

import { Touchable, type TouchableProps } from '#/ui/common/buttons/Touchable';
import { Column } from '#/ui/primitives/Column';
import { Icon } from '#/ui/primitives/Icon';
import { drawIcon, type IconSource } from '#/ui/primitives/IconSource';
import { Text, type TextProps } from '#/ui/primitives/Text';

export interface FilterAccordionProps {
  title?: string;
  /** Drawn instead of all that the title row holds */
  titleElement?: ReactNode;
  icon?: IconSource;
  /**
   * Spread before `aria-expanded` and `onPress`, so a caller can restyle the row but not replace
   * how it opens. `titleTextProps` is split off for the text.
   */
  titleProps?: TouchableProps & { titleTextProps?: TextProps };
  containerStyle?: StyleProp<ViewStyle>;
  /** Open at first */
  expand?: boolean;
  children?: ReactNode;
}

/** A section that opens and closes under its title. */
export function FilterAccordion({
  title,
  titleElement,
  icon,
  titleProps: { titleTextProps, ...titleProps } = {},
  containerStyle,
  expand = false,
  children,
}: FilterAccordionProps) {
  // `expand` is read at mounting only. A later change of it neither opens nor closes the section.
  const [isOpen, setIsOpen] = useState(expand);
  return (
    <Column style={containerStyle}>
      <Touchable
        flexDirection="row"
        alignItems="center"
        gap={8}
        minHeight={44}
        {...titleProps}
        aria-expanded={isOpen}
        onPress={() => {
          // Has to come before the state changes, because it animates the next layout, the one in
          // which the children appear or go.
          LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
          setIsOpen(!isOpen);
        }}
      >
        {titleElement ?? (
          <>
            {drawIcon(icon, {})}
            <Text fontSize={15} lineHeight={19} color="neutral008" {...titleTextProps}>
              {title}
            </Text>
            <Icon name={isOpen ? 'ChevronTop' : 'ChevronRight'} width={12} fill="neutral006" />
          </>
        )}
      </Touchable>
      {isOpen && children}
    </Column>
  );
}
