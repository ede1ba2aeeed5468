/*
 * Shows the cities of the selected trip on a panel that slides down from the top, and hands the
 * chosen one to the caller. Whether it is open is a flag in rootStore.appState, not a prop, so the
 * screens that render the panel share it. A pick, the header's back button, a tap beside the
 * panel, an upward swipe, a close request from the system and leaving the screen all end in close,
 * which resets that flag. The modal itself follows isPresent from usePresence, whose presence
 * value drives both the backdrop's opacity and the panel's position.
 */
import { useFocusEffect, useIsFocused } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { Animated, ScrollView, StyleSheet } from 'react-native';

import { Modal } from '#/platform/display/Modal';
import { useWindowSize } from '#/platform/display/window';
import type { TripCity } from '#/stores/bookedTrip/tripPlan';
import { rootStore } from '#/stores/rootStore';
import { Touchable } from '#/ui/common/buttons/Touchable';
import { SimpleHeader } from '#/ui/common/headers/SimpleHeader';
import { useDrag } from '#/ui/motion/useDrag';
import { usePresence } from '#/ui/motion/usePresence';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_darkOverlayAlpha, CONSTANT_firstColor, CONSTANT_white } from '#/ui/tokens/colors';

import { formatStay } from './formatStay';

export interface CitySelectorModalProps {
  /** Called with the first day in the chosen city. */
  selectDay?: (day: Date) => void;
  /**
   * Called with the whole city, but not when selectDay is given too.
   */
  selectCity?: (city: TripCity) => void;
  /** The trip has no dates to show yet. */
  hasOpenDate?: boolean;
}

const close = () => rootStore.appState.toggleItinerarySelection(false);

/** Otherwise the panel would open on the next screen that has one. */
const closeOnLeaving = () => close;

/** The cities of the trip, on a panel that comes down over the screen. */
export const CitySelectorModal = observer(function CitySelectorModal({
  selectDay,
  selectCity,
  hasOpenDate = false,
}: CitySelectorModalProps) {
  // A screen lower in the stack can stay mounted and reads the same flag, so the panel opens on
  // the focused screen alone.
  const isFocused = useIsFocused();
  // On focus this does nothing but return close, which then runs as the cleanup on blur or
  // unmount. The callback lives outside the component to keep its identity: a new one on each
  // render would run the cleanup, and so close the panel, at the next render.
  useFocusEffect(closeOnLeaving);
  const isOpen = isFocused && rootStore.appState.isItinerarySelectionMenuVisible;
  const { height } = useWindowSize();
  const { presence, isPresent } = usePresence(isOpen, { duration: 250 });
  // An upward move has a negative down. With down -20 and right 5 it counts as a drag, with right
  // 30 it is too sideways. On release it closes the panel beyond 40 upwards; a shorter drag leaves
  // it open.
  const swipe = useDrag({
    isDrag: ({ right, down }) => down < -10 && -down > Math.abs(right),
    onEnd: ({ down }) => down < -40 && close(),
  });

  const pick = (city: TripCity) => {
    // selectDay takes precedence, and with neither callback a pick just closes the panel.
    if (selectDay) selectDay(city.startDay);
    else selectCity?.(city);
    close();
  };

  // At presence 0 the panel sits a whole window height above its place. As it is at most 80% high,
  // that hides it completely without measuring it.
  const translateY = presence.interpolate({ inputRange: [0, 1], outputRange: [-height, 0] });
  return (
    <Modal transparent visible={isPresent} animationType="none" onRequestClose={close}>
      <Animated.View style={[StyleSheet.absoluteFill, styles.backdrop, { opacity: presence }]} />
      <Touchable aria-label="Close" activeOpacity={1} style={StyleSheet.absoluteFill} onPress={close} />
      <Animated.View style={[styles.panel, { transform: [{ translateY }] }]} {...swipe}>
        <SimpleHeader title="Your Itinerary" navigation={{ goBack: close }} />
        <ScrollView style={{ flexGrow: 0 }} contentContainerStyle={{ paddingVertical: 8 }}>
          {rootStore.itineraries.cities.map((city) => (
            <Touchable
              key={city.startDay.getTime()}
              alignItems="center"
              paddingVertical={10}
              onPress={() => pick(city)}
            >
              {selectDay && !hasOpenDate && (
                <Text variant="caption" color="textMuted">
                  {formatStay(city)}
                </Text>
              )}
              <Text variant="semiBold" fontSize={18} lineHeight={24} color={CONSTANT_firstColor}>
                {city.city}
              </Text>
            </Touchable>
          ))}
        </ScrollView>
      </Animated.View>
    </Modal>
  );
});

const styles = StyleSheet.create({
  backdrop: { backgroundColor: CONSTANT_darkOverlayAlpha(0.2) },
  panel: { maxHeight: '80%', backgroundColor: CONSTANT_white },
});
