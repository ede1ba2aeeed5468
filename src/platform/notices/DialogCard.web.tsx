/*
 * Draws one dialog as a card over a dimmed backdrop, inside a modal. Each way out, be it a button,
 * a tap on the backdrop or Escape, ends in `closeDialog`, which takes the dialog off the queue
 * before it runs the chosen callback. The button that does least harm is picked on each render: it
 * gets the focus once the modal is shown, and Escape may answer with it.
 */
import { useEffect, useId, useRef, useState } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';

import { Modal } from '#/platform/display/Modal';

import { closeDialog } from './dialog.web';
import type { Dialog } from './dialog.web';

export function DialogCard({ title, message, buttons, options }: Dialog) {
  // Prefixes the ids of title and message, so that the aria attributes find this card's own texts.
  const id = useId();
  // A cancel button wins, then the last one that isn't destructive, then the first. "Later,
  // Delete, OK" without a cancel style gives OK; two destructive buttons give the first. With no
  // buttons it is undefined, hence the `?.` further down.
  const safeButton =
    buttons.find(({ style }) => style === 'cancel') ??
    buttons.findLast(({ style }) => style !== 'destructive') ??
    buttons[0];

  // Only once it is on top can the focus be taken from a modal below.
  const [isOnTop, setIsOnTop] = useState(false);
  const safeButtonView = useRef<View>(null);
  useEffect(() => {
    if (isOnTop) safeButtonView.current?.focus();
  }, [isOnTop]);

  // Leaves without an answer, so `onDismiss` runs and no button's `onPress`. A missing
  // `cancelable` counts as false, and the tap does nothing.
  function dismiss() {
    if (options.cancelable) closeDialog(options.onDismiss);
  }

  // Where a dialog isn't cancelable, Escape stands for a press on the safe button, but only if
  // that is the sole button or a cancel button. With "Yes" and "No", both unstyled, it does
  // nothing, as neither answer may be assumed.
  function closeOnEscape() {
    if (options.cancelable) dismiss();
    else if (buttons.length === 1 || safeButton?.style === 'cancel') closeDialog(safeButton?.onPress);
  }

  return (
    <Modal transparent animationType="none" onShow={() => setIsOnTop(true)} onRequestClose={closeOnEscape}>
      <Pressable style={styles.backdrop} tabIndex={-1} accessible={false} onPress={dismiss} />
      <View style={styles.place}>
        <View
          ref={appear}
          role="alertdialog"
          aria-labelledby={`${id}title`}
          aria-describedby={`${id}message`}
          style={styles.card}
        >
          {title !== '' && (
            <Text id={`${id}title`} role="heading" style={styles.title}>
              {title}
            </Text>
          )}
          <ScrollView style={styles.body}>
            <Text id={`${id}message`} style={styles.message}>
              {message}
            </Text>
          </ScrollView>
          <View style={styles.buttons}>
            {buttons.map((button, index) => (
              <Pressable
                key={index}
                ref={button === safeButton ? safeButtonView : undefined}
                role="button"
                style={({ pressed }) => [styles.button, pressed && styles.pressed]}
                onPress={() => closeDialog(button.onPress)}
              >
                <Text style={[styles.label, button.style === 'destructive' && styles.destructive]}>
                  {button.text}
                </Text>
              </Pressable>
            ))}
          </View>
        </View>
      </View>
    </Modal>
  );
}

/**
 * Used as a ref, so React calls it with the element on mounting and with null on unmounting. It
 * stays outside the component to keep one identity: a function made anew on each render would
 * replay the animation each time. The empty last keyframe stands for the card's own style.
 */
function appear(card: View | null): void {
  const element = card as unknown as HTMLElement | null;
  element?.animate([{ opacity: 0, transform: 'scale(0.94)' }, {}], { duration: 140, easing: 'ease-out' });
}

/**
 * `place` covers the backdrop, and only `box-none` lets a tap beside the card through to it.
 */
const styles = StyleSheet.create({
  backdrop: {
    position: 'absolute',
    inset: 0,
    backgroundColor: 'rgba(0, 0, 0, 0.45)',
    cursor: 'auto',
  },
  place: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 32,
    pointerEvents: 'box-none',
  },
  card: {
    width: '100%',
    maxWidth: 340,
    maxHeight: '100%',
    paddingTop: 24,
    paddingBottom: 12,
    borderRadius: 16,
    backgroundColor: '#fff',
    boxShadow: '0 12px 40px rgba(0, 0, 0, 0.24)',
  },
  title: {
    marginBottom: 8,
    paddingHorizontal: 24,
    fontFamily: 'SourceSansPro-SemiBold',
    fontSize: 19,
    color: '#1f2a27',
  },
  body: {
    flexGrow: 0,
  },
  message: {
    paddingHorizontal: 24,
    fontFamily: 'SourceSansPro-Regular',
    fontSize: 15,
    lineHeight: 22,
    color: '#55605d',
  },
  buttons: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'flex-end',
    gap: 4,
    marginTop: 16,
    paddingHorizontal: 12,
  },
  button: {
    alignItems: 'center',
    minWidth: 64,
    paddingVertical: 12,
    paddingHorizontal: 14,
    borderRadius: 8,
  },
  pressed: {
    backgroundColor: 'rgba(0, 119, 79, 0.1)',
  },
  label: {
    fontFamily: 'SourceSansPro-SemiBold',
    fontSize: 15,
    color: '#00774f',
  },
  destructive: {
    color: '#c62828',
  },
});
