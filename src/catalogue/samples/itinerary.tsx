/*
 * Shows the itinerary page's body before and after costing, and the whole summary screen. The two
 * body samples share their content and buttons and differ in the highlight bar: before costing it
 * stands above the content, afterwards between the content and the buttons.
 */
import { ScrollView } from 'react-native';

import type { Samples } from '#/catalogue/stories';
import { ItineraryBodyContainer } from '#/features/itinerary/summary/ItineraryBodyContainer';
import { ItinerarySummaryScreen } from '#/features/itinerary/summary/ItinerarySummaryScreen';
import { CostingHighlightBar } from '#/features/shared/itinerary/CostingHighlightBar';
import { BottomButtonBar } from '#/ui/common/bars/BottomButtonBar';
import { BlankSpacer } from '#/ui/common/layout/BlankSpacer';
import { Box } from '#/ui/primitives/Box';

const page = { minHeight: 320 };

/**
 * Created once at module level and placed in both samples; React elements are immutable
 * descriptions, so each sample still mounts its own copy.
 */
const content = (
  <ScrollView>
    <BlankSpacer height={166} />
  </ScrollView>
);

const buttons = <BottomButtonBar leftButtonName="Customize" rightButtonName="Update cost" />;

export const itinerarySamples: Samples = {
  'Before costing': () => (
    <ItineraryBodyContainer containerStyle={page}>
      <CostingHighlightBar />
      {content}
      {buttons}
    </ItineraryBodyContainer>
  ),
  'After costing': () => (
    <ItineraryBodyContainer containerStyle={page}>
      {content}
      <CostingHighlightBar afterCost />
      {buttons}
    </ItineraryBodyContainer>
  ),
};

/**
 * The box gives the screen a fixed height of 720, and the slug is the one thing that tells it
 * which package to show.
 */
export const itinerarySummarySamples: Samples = {
  'Summary of a package in the sandbox': () => (
    <Box height={720}>
      <ItinerarySummaryScreen slug="three-cities-by-train" />
    </Box>
  ),
};
