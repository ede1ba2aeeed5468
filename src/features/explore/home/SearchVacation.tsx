import { useEffect, useState, type ReactNode } from 'react';
import { Animated, StyleSheet } from 'react-native';

import { TilesIcon } from '#/features/explore/icons';
import { Touchable } from '#/ui/common/buttons/Touchable';
import { FocusAwareStatusBar } from '#/ui/common/layout/FocusAwareStatusBar';
import { useEdgeInsets } from '#/ui/common/layout/useEdgeInsets';
import { Icon } from '#/ui/primitives/Icon';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_black2, theme } from '#/ui/tokens/colors';

import { statusBarColor } from './statusBarColor';

interface SearchVacationProps {
  /** How far the page is scrolled. */
  scrollY: Animated.Value;
  onSearch: () => void;
  onBuildItinerary: () => void;
}

/** From here on the bar's lower edge shows under a tall status bar. */
const FIRST_SIGHT = 350;
const isBarInSight = (scrolled: number) => scrolled > FIRST_SIGHT;

/** A search bar that slides in from above once the planner's banner is out of sight. */
export function SearchVacation({ scrollY, onSearch, onBuildItinerary }: SearchVacationProps) {
  const { top } = useEdgeInsets();
  const isInSight = useScrolled(scrollY, isBarInSight);
  const translateY = scrollY.interpolate({
    inputRange: [0, 487],
    outputRange: [-500, 0],
    extrapolate: 'clamp',
  });

  return (
    <>
      <StatusBar scrollY={scrollY} />
      {isInSight && (
        <Animated.View style={[styles.bar, { top, transform: [{ translateY }] }]}>
          <Field
            text="Search Places"
            icon={<Icon name="Search" width={16} fill={CONSTANT_black2} />}
            onPress={onSearch}
          />
          <Field
            text="Build Itinerary"
            icon={<TilesIcon size={16} color={CONSTANT_black2} />}
            onPress={onBuildItinerary}
          />
        </Animated.View>
      )}
    </>
  );
}

function Field({ text, icon, onPress }: { text: string; icon: ReactNode; onPress: () => void }) {
  return (
    <Touchable
      flex={1}
      flexDirection="row"
      alignItems="center"
      justifyContent="center"
      gap={8}
      height={44}
      borderRadius={8}
      backgroundColor="surface"
      onPress={onPress}
    >
      {icon}
      <Text fontSize={15} color={CONSTANT_black2}>
        {text}
      </Text>
    </Touchable>
  );
}

/** A component of its own, so that a change of the colour renders nothing else. */
function StatusBar({ scrollY }: Pick<SearchVacationProps, 'scrollY'>) {
  return <FocusAwareStatusBar translucent={false} backgroundColor={useScrolled(scrollY, statusBarColor)} />;
}

/** What `read` makes of how far the page is scrolled. Only a change of that renders again. */
function useScrolled<Value>(scrollY: Animated.Value, read: (scrolled: number) => Value) {
  const [value, setValue] = useState(() => read(0));

  useEffect(() => {
    const listener = scrollY.addListener((scrolled) => setValue(read(scrolled.value)));
    return () => scrollY.removeListener(listener);
  }, [scrollY, read]);

  return value;
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    right: 0,
    left: 0,
    zIndex: 1,
    flexDirection: 'row',
    gap: 12,
    padding: 16,
    backgroundColor: theme.colors.green014,
  },
});
