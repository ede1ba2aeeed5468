/*
 * Welcomes the traveller by name on a full-screen view with an animated bot and a sheet at the
 * bottom. The button slides the whole view out to the left and then calls onDone, which lets the
 * parent put something else in its place. The close button leaves the screen instead and never
 * reaches onDone.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { Animated, StyleSheet } from 'react-native';

import { hasNativeAnimation } from '#/platform/display/nativeAnimation';
import { useWindowSize } from '#/platform/display/window';
import { rootStore } from '#/stores/rootStore';
import { Animation } from '#/ui/animations/Animation';
import { useEdgeInsets } from '#/ui/common/layout/useEdgeInsets';
import { Entrance } from '#/ui/motion/Entrance';
import { Box } from '#/ui/primitives/Box';
import { Button } from '#/ui/primitives/Button';
import { Column } from '#/ui/primitives/Column';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_chatBot_zupo } from '#/ui/tokens/animations';
import { theme } from '#/ui/tokens/colors';

import { BotCloseButton } from './BotCloseButton';

/**
 * Serves both as the least height of the sheet, before the bottom inset is added, and as the
 * distance of its entrance, so a change affects both.
 */
const SHEET_HEIGHT = 300;
const { blue004, blue005, botIntroBg } = theme.colors;

export const BotIntro = observer(function BotIntro({ onDone }: { onDone: () => void }) {
  // Read inside an observer, so a name that arrives later still appears. Without one the greeting
  // is just "Hey, ".
  const { name = '' } = rootStore.userStore.userDisplayDetails;
  const { width } = useWindowSize();
  const { bottom } = useEdgeInsets();
  // State keeps one animated value across renders. A new one for each render would put the view
  // back at 0 in the middle of the slide.
  const [translateX] = useState(() => new Animated.Value(0));

  // Moves the view by one window width, for example to -390 on a window 390 wide. An animation
  // that is stopped early reports finished as false, and then onDone isn't called.
  const slideOut = () =>
    Animated.timing(translateX, {
      toValue: -width,
      duration: 500,
      useNativeDriver: hasNativeAnimation,
    }).start(({ finished }) => finished && onDone());

  return (
    <Animated.View style={[styles.intro, { transform: [{ translateX }] }]}>
      <LinearGradient
        colors={[blue004, blue005, botIntroBg]}
        start={{ x: 0.1, y: 0.3 }}
        end={{ x: 1, y: 1 }}
        style={StyleSheet.absoluteFill}
      />
      <Box flex={1} alignItems="center" justifyContent="center">
        <Animation autoPlay source={CONSTANT_chatBot_zupo} style={styles.bot} />
      </Box>
      <Entrance duration={1250} distance={SHEET_HEIGHT}>
        <Column
          gap={8}
          minHeight={SHEET_HEIGHT + bottom}
          padding={24}
          paddingTop={40}
          paddingBottom={24 + bottom}
          borderTopLeftRadius={24}
          borderTopRightRadius={24}
          backgroundColor="surface"
        >
          <Text fontSize={20} lineHeight={24} color="textSecondary">{`Hey, ${name}`}</Text>
          <Text role="heading" variant="title" fontSize={24} lineHeight={30} color="textPrimary">
            I’m Zuppo, the travel bot!
          </Text>
          <Text variant="body" color="textSecondary">
            I’m here to help you with best travel options with unbeatable prices
          </Text>
          <Button text="Chat with me" width="100%" height={48} marginTop="auto" onPress={slideOut} />
          <BotCloseButton position="absolute" top={4} right={4} opacity={0.4} />
        </Column>
      </Entrance>
    </Animated.View>
  );
});

const styles = StyleSheet.create({
  intro: { flex: 1, overflow: 'hidden' },
  bot: { width: 283, height: 282 },
});
