import type { Ref } from 'react';
import { FlatList, StyleSheet, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { Touchable } from '#/ui/common/buttons/Touchable';
import { Box } from '#/ui/primitives/Box';

import { Tab } from './Tab';

export interface NavTabItem<Identifier = string | number> {
  name: string;
  identifier: Identifier;
  /** An invisible tab keeps its place in the count. */
  visible: boolean;
}

export interface NavTabProps<Identifier> {
  tabs: readonly NavTabItem<Identifier>[];
  /** The place of the active tab */
  tabScroll: number;
  scrollToSection: (identifier: Identifier, index: number) => void;
  /** With it the strip can be scrolled to a tab. */
  horizontalRef?: Ref<FlatList<NavTabItem<Identifier>>>;
  onLayout?: () => void;
  textStyle?: StyleProp<TextStyle>;
  contentContainerStyle?: StyleProp<ViewStyle>;
}

const HEIGHT = 40;
const TOUCH_HEIGHT = 44;
/** By how much a finger can miss the strip above and below. */
const OVERLAP = (TOUCH_HEIGHT - HEIGHT) / 2;

/** A strip of tabs that lead to the sections of a page. */
export function NavTab<Identifier extends string | number>({
  tabs,
  tabScroll,
  scrollToSection,
  horizontalRef,
  onLayout,
  textStyle,
  contentContainerStyle,
}: NavTabProps<Identifier>) {
  const barColor = StyleSheet.flatten(textStyle)?.color ?? '#333333';
  return (
    <FlatList
      ref={horizontalRef}
      horizontal
      role="tablist"
      data={tabs}
      extraData={tabScroll}
      // All are drawn, so that the list knows where each one is.
      initialNumToRender={tabs.length}
      onScrollToIndexFailed={() => {}}
      onLayout={onLayout}
      keyExtractor={({ identifier }) => String(identifier)}
      showsHorizontalScrollIndicator={false}
      nestedScrollEnabled
      style={styles.strip}
      contentContainerStyle={[styles.content, contentContainerStyle]}
      renderItem={({ item: { visible, ...tab }, index }) => {
        if (!visible) return null;
        const isActive = index === tabScroll;
        const start = index === 0 ? 20 : 16;
        return (
          <Touchable
            role="tab"
            aria-selected={isActive}
            justifyContent="center"
            height={TOUCH_HEIGHT}
            paddingLeft={start}
            paddingRight={16}
            onPress={() => scrollToSection(tab.identifier, index)}
          >
            <Tab {...tab} isActive={isActive} textStyle={textStyle} />
            {isActive && (
              <Box
                position="absolute"
                bottom={OVERLAP}
                left={start}
                width={24}
                height={2}
                style={{ backgroundColor: barColor }}
              />
            )}
          </Touchable>
        );
      }}
    />
  );
}

const styles = StyleSheet.create({
  strip: { height: TOUCH_HEIGHT, marginVertical: -OVERLAP, flexGrow: 0 },
  content: { paddingRight: 40 },
});
