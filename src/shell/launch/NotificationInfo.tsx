/*
 * Shows an icon, a title and a text in a row that moves to its place from beyond the right edge.
 * The caller staggers several rows through `delay`.
 */
import { useEffect, useState, type ReactNode } from 'react';
import { Animated } from 'react-native';

import { hasNativeAnimation } from '#/platform/display/nativeAnimation';
import { useWindowSize } from '#/platform/display/window';
import { Column } from '#/ui/primitives/Column';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';

interface NotificationInfoProps {
  icon?: ReactNode;
  title: string;
  text: string;
  /** In milliseconds. */
  delay?: number;
  duration?: number;
}

/** Something that notifications are good for. It slides in from the right. */
export function NotificationInfo({ icon, title, text, delay = 0, duration = 400 }: NotificationInfoProps) {
  const { width } = useWindowSize();
  // Kept in state so that a new render doesn't put the row back at its start. The first width
  // counts: a window resized later doesn't move it.
  const [distance] = useState(() => new Animated.Value(width));

  // Starts after mounting, and again from wherever the row is if the delay or duration changes.
  useEffect(() => {
    Animated.timing(distance, { toValue: 0, delay, duration, useNativeDriver: hasNativeAnimation }).start();
  }, [distance, delay, duration]);

  return (
    <Animated.View style={{ transform: [{ translateX: distance }] }}>
      <Row alignItems="center" gap={12} padding={12} borderRadius={8} backgroundColor="surfaceMuted">
        {icon}
        <Column flex={1} gap={2}>
          <Text variant="semiBold">{title}</Text>
          <Text fontSize={13} lineHeight={17} opacity={0.5}>
            {text}
          </Text>
        </Column>
      </Row>
    </Animated.View>
  );
}
