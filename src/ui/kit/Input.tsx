/*
 * Draws a text field in a box or, when `onPress` is given, a button that looks like one and shows
 * a text chosen elsewhere. `useFieldState` hears of focus, blur and typing, and answers whether
 * the box is focused and the placeholder raised. The first answer decides whether the focused look
 * is laid over the resting one; the second drives the floating label and the shift or fading of
 * the fields. Extra fields report to the same state, so the whole box acts as one field.
 */
import { useImperativeHandle, useRef, type Ref } from 'react';
import { Animated, StyleSheet, type TextInput as NativeTextInput } from 'react-native';

import type { IconProps } from '#/ui/primitives/Icon';
import { drawIcon, type IconSource } from '#/ui/primitives/IconSource';
import { Pressable } from '#/ui/primitives/Pressable';
import { Row } from '#/ui/primitives/Row';
import { TextInput, type TextInputProps } from '#/ui/primitives/TextInput';
import { useVariantProps, type VariantName } from '#/ui/primitives/useVariantProps';
import { input } from '#/ui/theme/input';

import { ChosenText } from './input/ChosenText';
import { FloatingLabel } from './input/FloatingLabel';
import { InputIcon } from './input/InputIcon';
import { mergeParts, type InputParts } from './input/InputParts';
import { useFieldState } from './input/useFieldState';
import { useSwitchValue } from './input/useSwitchValue';

type Side = 'left' | 'right';

/** One more icon in the box */
interface ExtraIcon extends Omit<Partial<IconProps>, 'position'> {
  position: Side;
  icon: IconSource;
}

/** One more text field in the box */
interface ExtraInput extends Omit<TextInputProps, 'position'> {
  position: Side;
  /** Out of sight until the placeholder has risen */
  hideOnAnimateInitialState?: boolean;
}

export interface InputProps extends InputParts {
  variant?: VariantName<typeof input>;
  value?: string;
  onChange?: (text: string) => void;
  placeholder?: string;
  /** The placeholder rises above the text instead of giving way to it. */
  animated?: boolean;
  /** The placeholder rises as soon as the field has the focus. */
  shiftPlaceholderOnFocus?: boolean;
  icon?: IconSource;
  iconPosition?: Side;
  /** Merged over the other props while the field has the focus */
  focusProps?: InputParts;
  extraIcons?: readonly ExtraIcon[];
  extraInputs?: readonly ExtraInput[];
  /** Makes the box a button, for a text that is chosen elsewhere instead of typed. */
  onPress?: () => void;
  /**
   * Counts only together with `onPress`.
   */
  disabled?: boolean;
  /** Tells screen readers that the value is missing or wrong, as the variants for errors do. */
  isInvalid?: boolean;
  ref?: Ref<NativeTextInput>;
}

/** A text field in a box. Other props are style values of the box. */
export function Input({
  variant,
  value,
  onChange,
  placeholder = '',
  animated = false,
  shiftPlaceholderOnFocus = true,
  icon,
  iconPosition = 'left',
  focusProps,
  extraIcons = [],
  extraInputs = [],
  onPress,
  disabled,
  isInvalid = variant === 'error' || variant === 'errors',
  ref,
  ...props
}: InputProps) {
  // `value` tells nothing of a default value or of what the extra fields hold, so these texts are
  // handed over separately.
  const field = useFieldState({
    value,
    otherTexts: [props.inputProps?.defaultValue, ...extraInputs.map((extra) => extra.value)],
    shiftPlaceholderOnFocus,
  });
  const textInput = useRef<NativeTextInput>(null);
  // The inner ref is needed here for `focus`, so the caller's ref is given the same field. With
  // `onPress` there is no text field and the caller's ref holds null.
  useImperativeHandle(ref, () => textInput.current as NativeTextInput);
  const focus = () => textInput.current?.focus();

  const { focusProps: focusLook, ...look }: InputProps = useVariantProps(input, variant);
  // Later looks win: the caller's props over the variant, then the variant's focus look, then the
  // caller's `focusProps`. A border colour from the variant's focus look thus replaces the
  // caller's resting one while the field is focused.
  const resting = mergeParts(look, props);
  const focused = mergeParts(focusLook, focusProps);
  const { iconProps, inputProps, animatedPlaceholderProps, animatedInputProps, ...box } = field.isFocused
    ? mergeParts(resting, focused)
    : resting;

  // A spring can swing past its end, which a shift can bear; the opacity of hidden fields runs on
  // plain timing instead.
  const rise = useSwitchValue(field.isRaised, 'spring');
  const appear = useSwitchValue(field.isRaised, 'timing');
  // In a centred column a top margin moves the content by half its size, hence the division. With
  // margins of 0 at rest and 12 when focused, the text slides from 0 to 6. The second value holds
  // for as long as the placeholder is raised, also after the focus has left a filled field.
  const room = [resting, focused].map((parts) => (parts.animatedInputProps.marginTop ?? 0) / 2);
  const makeRoom = animated && {
    transform: [{ translateY: rise.interpolate({ inputRange: [0, 1], outputRange: room }) }],
  };

  // `position` and `hideOnAnimateInitialState` are taken out so that they don't reach the text
  // field. A field either fades in or slides with the main one, not both. The focus handlers come
  // after the spread, so nothing in `extra` can cut the field off from the shared state.
  const drawExtraInputs = (side: Side) =>
    extraInputs
      .filter(({ position }) => position === side)
      .map(({ position, hideOnAnimateInitialState, ...extra }, index) => (
        <Animated.View
          key={index}
          style={[styles.extraField, hideOnAnimateInitialState ? { opacity: appear } : makeRoom]}
        >
          <TextInput
            outlineWidth={0}
            height="100%"
            {...extra}
            onFocus={field.noteFocus}
            onBlur={field.noteBlur}
          />
        </Animated.View>
      ));

  // The floating label already draws the placeholder when `animated` is set; the field's own would
  // show it a second time.
  const ownPlaceholder = animated ? undefined : placeholder;
  // The label joins what there is: "Arrival" with the value "Mar 5th, 2026" is read as "Arrival,
  // Mar 5th, 2026". Empty parts are dropped, so no stray commas remain.
  const button = onPress && {
    'aria-label': [placeholder, value, isInvalid && 'invalid'].filter(Boolean).join(', '),
    disabled,
    onPress,
  };
  // The two are different components, so adding or removing `onPress` later mounts everything in
  // the box anew and a focused field loses its focus.
  const Frame = button ? Pressable : Row;

  // The order of the spreads matters: a field of several lines has to replace the fixed height
  // that `box` may bring, and the button's own props come last.
  return (
    <Frame
      flexDirection="row"
      alignItems="center"
      gap={8}
      opacity={1}
      {...box}
      {...(inputProps.numberOfLines && { height: 'auto', paddingVertical: 12 })}
      {...button}
    >
      {animated && (
        <FloatingLabel
          text={placeholder}
          isRaised={field.isRaised}
          resting={resting.animatedPlaceholderProps}
          raised={focused.animatedPlaceholderProps}
        />
      )}
      {iconPosition === 'left' && drawIcon(icon, iconProps)}
      {drawExtraInputs('left')}
      <Animated.View style={[styles.field, makeRoom]}>
        {button ? (
          <ChosenText text={value} placeholder={ownPlaceholder} inputProps={inputProps} />
        ) : (
          <TextInput
            outlineWidth={0}
            multiline={Boolean(inputProps.numberOfLines)}
            aria-label={placeholder}
            aria-invalid={isInvalid}
            {...inputProps}
            ref={textInput}
            placeholder={ownPlaceholder}
            value={value}
            width="100%"
            height="100%"
            onChangeText={(text) => {
              // Noted here too, because a field without `value` gets no new prop when something is
              // typed.
              field.setTyped(text);
              onChange?.(text);
            }}
            onFocus={(event) => {
              // These handlers stand after the spread of `inputProps` and replace the ones in it,
              // so the caller's must be called from here.
              field.noteFocus();
              inputProps.onFocus?.(event);
            }}
            onBlur={(event) => {
              field.noteBlur();
              inputProps.onBlur?.(event);
            }}
          />
        )}
      </Animated.View>
      {drawExtraInputs('right')}
      {iconPosition === 'right' && icon && (
        <InputIcon icon={icon} iconProps={iconProps} onPress={button ? undefined : focus} />
      )}
      {extraIcons
        .filter(({ position }) => position === 'right')
        .map(({ position, icon: extraIcon, ...extraProps }, index) => (
          <InputIcon
            key={index}
            icon={extraIcon}
            iconProps={extraProps}
            onPress={button ? undefined : focus}
          />
        ))}
    </Frame>
  );
}

/**
 * Only the main field has `flex`, so it takes the width that icons and extra fields leave.
 */
const styles = StyleSheet.create({
  // All of the box's height can be tapped.
  field: { flex: 1, alignSelf: 'stretch', justifyContent: 'center' },
  extraField: { alignSelf: 'stretch', justifyContent: 'center' },
});
