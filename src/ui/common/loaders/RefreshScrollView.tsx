/*
 * Wraps a scrolling view with pull-to-refresh and a loading line above it. The component keeps
 * what concerns the frame and hands the rest to `drawScroller`, which picks the list, the plain
 * scroll view or the one that avoids the keyboard. Pulling calls `onRefresh`; the line follows
 * `refreshing`, which the caller has to set and clear.
 */
import type { Ref } from 'react';
import {
  FlatList,
  ScrollView,
  StyleSheet,
  type FlatListProps,
  type ScrollViewProps,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import { KeyboardAvoidingView } from '#/platform/display/KeyboardAvoidingView';
import { PullToRefresh } from '#/platform/display/PullToRefresh';
import { Box } from '#/ui/primitives/Box';
import { CONSTANT_firstColor } from '#/ui/tokens/colors';

import { LoadingLine } from './LoadingLine';

interface OwnProps {
  onRefresh?: () => void;
  /** Shows a moving line above the content. */
  refreshing?: boolean;
  horizontalPadding?: number;
  containerStyle?: StyleProp<ViewStyle>;
}

/**
 * `scrollComponent` decides which props and which kind of ref are allowed. Leaving it out means a
 * plain `ScrollView`.
 */
type Scroller<Item> =
  | ({ scrollComponent: 'FlatList'; scrollRef?: Ref<FlatList<Item>> } & FlatListProps<Item>)
  | ({
      /** "KeyboardAvoidingScroll" keeps the focused field above the keyboard. */
      scrollComponent?: 'ScrollView' | 'KeyboardAvoidingScroll';
      scrollRef?: Ref<ScrollView>;
    } & ScrollViewProps);

export type RefreshScrollViewProps<Item> = OwnProps & Scroller<Item>;

/** The content of a screen that can be pulled down to load it anew. Other props go to the view that scrolls. */
export function RefreshScrollView<Item>({
  onRefresh = () => {},
  refreshing = false,
  horizontalPadding = 0,
  containerStyle,
  ...scroller
}: RefreshScrollViewProps<Item>) {
  // The line is as wide as the window but sits inside the padding, so a padding of 16 needs a
  // margin of -16 to bring it back to the edge. A `refreshControl` among the caller's props
  // replaces the one made here, as it is spread later.
  return (
    <Box flex={1} backgroundColor="surface" paddingHorizontal={horizontalPadding} style={containerStyle}>
      <LoadingLine isVisible={refreshing} containerStyle={{ marginLeft: -horizontalPadding }} />
      {drawScroller({
        refreshControl: <PullToRefresh onRefresh={onRefresh} color={CONSTANT_firstColor} />,
        ...scroller,
      })}
    </Box>
  );
}

function drawScroller<Item>(props: Scroller<Item>) {
  if (props.scrollComponent === 'FlatList') {
    // The two props of this wrapper are taken out so that they aren't passed on to the list; the
    // ref is attached under its real name.
    const { scrollComponent, scrollRef, ...list } = props;
    return <FlatList {...list} ref={scrollRef} />;
  }
  const { scrollComponent, scrollRef, ...view } = props;
  const content = <ScrollView {...view} ref={scrollRef} />;
  // Covers both 'ScrollView' and a missing value.
  if (scrollComponent !== 'KeyboardAvoidingScroll') return content;
  return <KeyboardAvoidingView style={styles.fill}>{content}</KeyboardAvoidingView>;
}

/**
 * Lets the keyboard wrapper take the height that is left below the loading line.
 */
const styles = StyleSheet.create({ fill: { flex: 1 } });
