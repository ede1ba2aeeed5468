/*
 * Lays out filter buttons side by side, each in a box that takes an equal share of the width. An
 * option carries its own texts and state together with box props, which are split apart on
 * rendering: the box props style the button's background, and the icon, text and dot choose their
 * colours by whether a `backgroundColor` is among them.
 */
import { Box, type BoxProps } from '#/ui/primitives/Box';
import { drawIcon, type IconSource } from '#/ui/primitives/IconSource';
import { Pressable } from '#/ui/primitives/Pressable';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';

/**
 * An `active` of 0 counts as inactive, while 3 shows the same dot as true; the number itself isn't
 * drawn. For a label "Price" both 3 and true are announced as "Price, active".
 */
interface FilterOption extends Omit<BoxProps, 'children' | 'filter'> {
  icon?: IconSource;
  /**
   * Also the React key of the button, so labels must differ within one bar.
   */
  label: string;
  /** Shows a dot: true, or how many values are chosen. */
  active?: boolean | number;
  onPress?: () => void;
}

export interface FilterBarV2Props {
  filterOptions?: readonly FilterOption[];
}

/** Buttons of equal width that open filters. One with a background of its own stands out. */
export function FilterBarV2({ filterOptions = [] }: FilterBarV2Props) {
  // The gap of 1 lets the row's own background show between the boxes as thin dividing lines.
  return (
    <Row gap={1} height={52} backgroundColor="#F1F3F8">
      {filterOptions.map(({ icon, label, active, onPress, ...props }) => (
        <Box key={label} flex={1} backgroundColor="surface" {...props}>
          <Pressable
            aria-label={active ? `${label}, active` : label}
            alignItems="center"
            justifyContent="center"
            gap={4}
            height="100%"
            onPress={onPress}
          >
            {drawIcon(icon, { width: 18, fill: props.backgroundColor ? 'neutral001' : 'grey006' })}
            <Text
              numberOfLines={1}
              variant="caption"
              color={props.backgroundColor ? 'neutral001' : 'neutral005'}
            >
              {label}
            </Text>
            {active ? (
              <Box
                position="absolute"
                top={6}
                right="35%"
                width={8}
                height={8}
                borderRadius={4}
                backgroundColor={props.backgroundColor ? 'neutral001' : 'primary005'}
              />
            ) : null}
          </Pressable>
        </Box>
      ))}
    </Row>
  );
}
