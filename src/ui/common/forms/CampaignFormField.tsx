/*
 * Draws a boxed form field whose label sits inside the box and moves up, shrinking, once the field
 * is focused or has text. It has two modes: text is typed into an input, while a choice is made
 * from a list in a bottom sheet that a press opens. Both modes share the box styles and the label,
 * which are built before the code splits. Focus and the open sheet are kept here as state, whereas
 * the text and the selection come in as props and change only when the caller passes new ones.
 */
import { useEffect, useState } from 'react';
import {
  Animated,
  Easing,
  Keyboard,
  StyleSheet,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import { hasNativeAnimation } from '#/platform/display/nativeAnimation';
import { CheckBoxes } from '#/ui/common/lists/CheckBoxes';
import { BottomSheet, type BottomSheetProps } from '#/ui/kit/BottomSheet';
import { Box } from '#/ui/primitives/Box';
import { Icon } from '#/ui/primitives/Icon';
import { Pressable } from '#/ui/primitives/Pressable';
import type { Color } from '#/ui/primitives/StyleProps';
import { Text } from '#/ui/primitives/Text';
import { TextInput, type TextInputProps } from '#/ui/primitives/TextInput';
import { CONSTANT_whiteAlpha, theme } from '#/ui/tokens/colors';

export interface FieldOption<Value> {
  label: string;
  value: Value;
}

export interface CampaignFormFieldProps<Value> extends Omit<TextInputProps, 'style' | 'ref'> {
  /** A choice among `options` instead of typed text. */
  type?: 'select' | 'text';
  label: string;
  error?: boolean;
  disabled?: boolean;
  /**
   * Read in select mode only, where they fill the list in the bottom sheet.
   */
  options?: readonly FieldOption<Value>[];
  /**
   * The field shows the label of the first entry, while the values of the whole array are marked
   * in the list.
   */
  selectedValues?: readonly FieldOption<Value>[];
  /** Receives '' when the choice is taken back. */
  onSelect?: (value: Value | '') => void;
  /**
   * Spread after the field's own sheet props, so an entry such as `height` replaces the default of
   * 250, and a `visible` or `onClose` given here would take over the opening and closing.
   */
  bottomSheetProps?: Partial<BottomSheetProps>;
  /** The styles of the box, plain and focused. By default it is made for a dark page. */
  style?: StyleProp<ViewStyle>;
  /**
   * Has an effect on typed text only, because select mode does not set the focus state.
   */
  focusStyle?: StyleProp<ViewStyle>;
  /** The style of the view around the box. */
  containerStyle?: StyleProp<ViewStyle>;
  labelStyle?: StyleProp<TextStyle>;
  textColor?: Color;
  iconColor?: Color;
}

/** A text or choice field whose label floats up when it is in use. */
export function CampaignFormField<Value>({
  type,
  label,
  value,
  error = false,
  disabled = false,
  options,
  selectedValues = [],
  onSelect,
  bottomSheetProps,
  onFocus,
  onBlur,
  style,
  focusStyle,
  containerStyle,
  labelStyle,
  textColor = 'textInverse',
  iconColor = 'textInverse',
  ...inputProps
}: CampaignFormFieldProps<Value>) {
  const [isFocused, setIsFocused] = useState(false);
  const [isChoosing, setIsChoosing] = useState(false);
  const isSelect = type === 'select';
  // With `selectedValues` of [{ label: 'Large', value: 3 }] a select shows 'Large'. With no
  // selection, or no `value` in text mode, the result is '', which keeps the input controlled and
  // lets the label rest in the middle of the box.
  const text = (isSelect ? selectedValues[0]?.label : value) ?? '';
  // Later entries win: the error border replaces the focus border, and `focusStyle` can change
  // what the built-in focus style sets. The entries that are `false` are ignored by React Native.
  const boxStyle = [
    fieldStyles.box,
    style,
    isFocused && [fieldStyles.focused, focusStyle],
    error && fieldStyles.error,
    disabled && fieldStyles.disabled,
  ];
  const floatingLabel = <FloatingLabel text={label} isRaised={isFocused || text !== ''} style={labelStyle} />;

  // The hooks all run above this return, so their order stays the same if `type` changes between
  // renders. The remaining input props are used in this branch only, and being spread last they
  // can replace the defaults written before them.
  if (!isSelect) {
    return (
      <Box style={containerStyle}>
        <Box style={boxStyle}>
          <TextInput
            aria-label={label}
            aria-invalid={error}
            value={text}
            editable={!disabled}
            color={textColor}
            outlineWidth={0}
            style={styles.input}
            onFocus={(event) => {
              // The caller's `onFocus` and `onBlur` are taken out of the rest props and called
              // from here. Left in `inputProps`, they would replace these handlers and the focus
              // state would never change.
              setIsFocused(true);
              onFocus?.(event);
            }}
            onBlur={(event) => {
              setIsFocused(false);
              onBlur?.(event);
            }}
            {...inputProps}
          />
          {floatingLabel}
        </Box>
      </Box>
    );
  }

  const openChoices = () => {
    // The keyboard may still be open for another field, so it is put away before the sheet
    // appears.
    Keyboard.dismiss();
    setIsChoosing(true);
  };
  const choose = (chosen: Value[] | Value | '') => {
    setIsChoosing(false);
    // The list's callback type also allows an array. Such a result closes the sheet but is not
    // reported, while a single value or '' is passed on.
    if (!Array.isArray(chosen)) onSelect?.(chosen);
  };
  return (
    <Box style={containerStyle}>
      <Pressable
        aria-label={`${label}${text && `: ${text}`}${error ? ', invalid' : ''}`}
        disabled={disabled}
        style={boxStyle}
        onPress={openChoices}
      >
        <Text
          variant="body"
          numberOfLines={1}
          color={textColor}
          marginTop={24}
          marginLeft={16}
          marginRight={36}
        >
          {text}
        </Text>
        <Icon name="ChevronDown" width={12} fill={iconColor} position="absolute" top={20} right={16} />
        {floatingLabel}
      </Pressable>
      <BottomSheet
        aria-label={label}
        visible={isChoosing}
        height={250}
        closeOnDragDown
        dragFromTopOnly={false}
        onClose={() => setIsChoosing(false)}
        {...bottomSheetProps}
      >
        <CheckBoxes
          isMultiple={false}
          paddingHorizontal={20}
          options={options}
          selectedValues={selectedValues.map((option) => option.value)}
          onSelect={choose}
        />
      </BottomSheet>
    </Box>
  );
}

interface FloatingLabelProps {
  text: string;
  isRaised: boolean;
  style?: StyleProp<TextStyle>;
}

/** Touches pass through it to the field. */
function FloatingLabel({ text, isRaised, style }: FloatingLabelProps) {
  // Created once, by the lazy initializer. It starts at 1 when the field already has text, so a
  // filled field appears with its label raised instead of animating on mount.
  const [rise] = useState(() => new Animated.Value(Number(isRaised)));

  useEffect(() => {
    const easing = Easing.bezier(0.4, 0, 0.2, 1);
    Animated.timing(rise, {
      toValue: Number(isRaised),
      duration: 150,
      easing,
      useNativeDriver: hasNativeAnimation,
    }).start();
  }, [rise, isRaised]);

  // The label rests at top 18 and ends at 18 - 10 = 8; halfway, at 0.5, it is moved by -5. Only
  // this shift is animated: the font size changes from 14 to 12 at once.
  const translateY = rise.interpolate({ inputRange: [0, 1], outputRange: [0, -10] });
  return (
    <Animated.View aria-hidden style={[styles.label, { transform: [{ translateY }] }]}>
      <Text fontSize={isRaised ? 12 : 14} lineHeight={16} color={CONSTANT_whiteAlpha(0.7)} style={style}>
        {text}
      </Text>
    </Animated.View>
  );
}

/** Exported for boxes that stand beside a field. */
export const fieldStyles = StyleSheet.create({
  box: {
    height: 53,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: CONSTANT_whiteAlpha(0.3),
    backgroundColor: CONSTANT_whiteAlpha(0.08),
  },
  focused: { borderColor: theme.colors.textInverse, backgroundColor: CONSTANT_whiteAlpha(0.14) },
  error: { borderColor: theme.colors.danger },
  disabled: { opacity: 0.6 },
});

/**
 * The input's top padding of 22 is larger than its bottom padding of 6 to leave room for the
 * raised label, which starts at 8.
 */
const styles = StyleSheet.create({
  input: {
    width: '100%',
    paddingRight: '8%',
    height: '100%',
    paddingTop: 22,
    paddingBottom: 6,
    paddingLeft: 16,
    fontSize: 15,
  },
  label: { position: 'absolute', top: 18, left: 16, pointerEvents: 'none' },
});
