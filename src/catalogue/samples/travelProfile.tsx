/*
 * Shows the parts of the travel profile questions: header links, the intro, a marital status card
 * and two action sheets. The sheets are driven through a ref, so each has a small component that
 * creates the ref, passes it to the sheet and opens it after mounting. The other samples are plain
 * props inside shared frames.
 */
import { useEffect, useRef } from 'react';

import { sampleFigures } from '#/catalogue/samplePicture';
import type { SampleGroup } from '#/catalogue/stories';
import { showAlert } from '#/foundation/utils/showAlert';
import { MaritalStatusCard } from '#/shell/onboarding/companions/MaritalStatusCard';
import { TravellerDetailsSheet } from '#/shell/onboarding/companions/TravellerDetailsSheet';
import { FirstHolidaySheet } from '#/shell/onboarding/welcome/FirstHolidaySheet';
import { TravelProfileIntro } from '#/shell/onboarding/welcome/TravelProfileIntro';
import { TravelProfileHeaderLink } from '#/shell/onboarding/widgets/TravelProfileHeaderLink';
import { ISnapPointsEnum, type ActionSheetHandle } from '#/ui/common/modals/InteractableActionSheet';
import { CONSTANT_firstColor } from '#/ui/tokens/colors';

import { doNothing } from './doNothing';
import { padded, Page } from './frames';

const skip = { rightLinkText: 'Skip Question', clickRightLink: () => showAlert('Click Right Link') };
/**
 * Extends skip with the left link, so the samples with both links keep the same right link and its
 * alert.
 */
const links = { ...skip, leftLinkText: 'PART 1 OF 5', clickLeftLink: () => showAlert('Click Left Link') };

/**
 * The text doubles as the id, so no two travellers may share a text. All start unselected.
 */
const travellers = ['Senior Citizens', 'Adults', 'Teenagers', 'Kids below 7', 'Infants'].map((text) => ({
  id: text,
  text,
  isSelected: false,
}));

/** Opens a sheet, since sheets start below the screen's edge. */
function useOpenedSheet() {
  const sheet = useRef<ActionSheetHandle>(null);
  // Runs after the first render, when the sheet has had its chance to fill the ref; during render
  // it would still be null. If nothing was attached, the optional call does nothing and the sheet
  // stays closed.
  useEffect(() => sheet.current?.snapTo({ index: ISnapPointsEnum.open }), []);
  return sheet;
}

function FirstHoliday() {
  const sheet = useOpenedSheet();
  // The page clips its overflow, so the part of the sheet beyond the page's edge stays hidden.
  return (
    <Page overflow="hidden">
      <FirstHolidaySheet actionSheetRef={sheet} positiveAction={doNothing} negativeAction={doNothing} />
    </Page>
  );
}

/**
 * No handlers are passed here, just the ref and the rows to tick.
 */
function Travellers() {
  const sheet = useOpenedSheet();
  return (
    <Page overflow="hidden">
      <TravellerDetailsSheet actionSheetRef={sheet} checkboxData={travellers} />
    </Page>
  );
}

export const travelProfileSamples: SampleGroup = {
  TravelProfileHeaderLink: padded({
    'Profile Header': () => <TravelProfileHeaderLink {...skip} />,
    'Profile Header With LeftSide Link': () => <TravelProfileHeaderLink {...links} />,
    'Profile Header With Different Right Text Color': () => (
      <TravelProfileHeaderLink {...links} rightTextColorStyle={{ color: CONSTANT_firstColor }} />
    ),
  }),
  TravelProfileIntro: {
    'Profile Intro Component': () => (
      <Page>
        <TravelProfileIntro onClickContinue={doNothing} />
      </Page>
    ),
  },
  FirstHolidaySheet: { 'Travel Profile Action Sheet': FirstHoliday },
};

export const maritalStatusSamples: SampleGroup = {
  MaritalStatusCard: padded({
    'Marital Status Card': () => <MaritalStatusCard text="Single" imageSource={sampleFigures('solo')} />,
  }),
  TravellerDetailsSheet: { 'Marital Status Action Sheet': Travellers },
};
