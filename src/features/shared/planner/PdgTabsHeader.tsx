/*
 * Shows the wizard's steps as a strip of tabs that scrolls sideways and keeps the current one in
 * view. The current tab is found by comparing the screens with the one tracked in the lead source
 * store. Each tab reports its width once laid out, and the sum of the widths before a tab gives
 * the position to scroll to. Labels come from the answers, and a later tab without one can't be
 * pressed.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useRef, useState } from 'react';
import { ScrollView } from 'react-native';

import { navigateTo } from '#/foundation/navigation/navigationService';
import type { PlainRouteName } from '#/foundation/navigation/RouteParams';
import { rootStore } from '#/stores/rootStore';
import { Touchable } from '#/ui/common/buttons/Touchable';
import { FocusAwareStatusBar } from '#/ui/common/layout/FocusAwareStatusBar';
import { useEdgeInsets } from '#/ui/common/layout/useEdgeInsets';
import { Box } from '#/ui/primitives/Box';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';

import { getTabLabel, type PdgAnswers } from './getTabLabel';

export interface PdgTab {
  title: string;
  /** The screen of the step. Without it the tab can't be pressed. */
  screen?: PlainRouteName;
}

interface PdgTabsHeaderProps extends PdgAnswers {
  tabs: readonly PdgTab[];
  /**
   * Locks the tab titled exactly 'Destination' and fades it, even when it has an answer.
   */
  disableDestinationTab?: boolean;
}

/** The tabs of the steps, which show the answers so far and lead back to their steps. */
export const PdgTabsHeader = observer(function PdgTabsHeader({
  tabs,
  disableDestinationTab = false,
  ...answers
}: PdgTabsHeaderProps) {
  // Added to both the height and the padding, so the strip keeps its 44 points below the status
  // bar.
  const { top } = useEdgeInsets();
  const strip = useRef<ScrollView>(null);
  // Widths by the tab's position. Each covers the whole row, including the small square before the
  // tab.
  const [widths, setWidths] = useState<Readonly<Record<number, number>>>({});

  // This is -1 when the tracked screen belongs to no tab. Then no tab is selected and the strip
  // goes to its start.
  const current = tabs.findIndex(
    ({ screen }) => screen === rootStore.leadSourceStore.screenTrack.current_screen,
  );
  // The widths are added up, because a browser reports no layout for a tab that has only moved.
  const offsetOf = (index: number) =>
    index < 2 ? 0 : tabs.slice(0, index).reduce((sum, _, place) => sum + (widths[place] ?? 0), 0);
  // With widths of 80, 100 and 90, the third tab gives 80 + 100 = 180. The first two give 0, so
  // the first stays in view beside the second. A width not yet known counts as 0, and the effect
  // scrolls again once it changes the sum.
  const offset = offsetOf(current);
  useEffect(() => strip.current?.scrollTo({ x: offset }), [current, offset]);

  function open({ screen }: PdgTab, index: number) {
    if (!screen) return;
    navigateTo(screen);
    // Needed when the current tab is pressed after scrolling by hand: neither `current` nor
    // `offset` changes then, so the effect wouldn't run.
    strip.current?.scrollTo({ x: offsetOf(index) });
  }

  return (
    <Box height={44 + top} paddingTop={top} backgroundColor="neutral020">
      <FocusAwareStatusBar isLight />
      <ScrollView
        ref={strip}
        role="tablist"
        horizontal
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={{ paddingHorizontal: 30 }}
      >
        {tabs.map((tab, index) => {
          const label = getTabLabel(tab.title, answers);
          // The first tab is exempt, since it must be open before anything is answered. It shows
          // its title until then.
          const isInactive = index > 0 && !label;
          const isLocked = disableDestinationTab && tab.title === 'Destination';
          return (
            <Row
              key={index}
              alignItems="center"
              onLayout={({ nativeEvent: { layout } }) =>
                setWidths((known) => ({ ...known, [index]: layout.width }))
              }
            >
              {index > 0 && <Box width={4} height={4} marginHorizontal={12} backgroundColor="neutral019" />}
              <Touchable
                role="tab"
                aria-selected={index === current}
                disabled={isInactive || isLocked || !tab.screen}
                justifyContent="center"
                height={44}
                onPress={() => open(tab, index)}
              >
                <Text
                  variant="smallStrong"
                  color={isInactive ? 'grey012' : 'textInverse'}
                  opacity={isLocked ? 0.6 : 1}
                >
                  {label.trim() || tab.title}
                </Text>
                <Box height={2} marginTop={4} backgroundColor={isInactive ? 'grey012' : 'green010'} />
              </Touchable>
            </Row>
          );
        })}
      </ScrollView>
    </Box>
  );
});
