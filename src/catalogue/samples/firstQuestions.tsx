/*
 * Holds samples for the widgets of a first-questions flow: titles, portrait pictures, selectable
 * cards, check boxes and an action sheet. Fixed texts and one picture are shared at module level,
 * while samples that react to a press are small components with their own state. Most records go
 * through padded(), which frames each sample; the check boxes and sheets set their own layout
 * instead. The sheet samples take their positions from the window's height.
 */
import { useRef, useState } from 'react';

import { samplePicture } from '#/catalogue/samplePicture';
import type { Samples } from '#/catalogue/stories';
import { useWindowSize } from '#/platform/display/window';
import { ActionButton } from '#/ui/common/buttons/ActionButton';
import { DestinationCard } from '#/ui/common/images/DestinationCard';
import { PortraitImage } from '#/ui/common/images/PortraitImage';
import { SectionTitle } from '#/ui/common/layout/SectionTitle';
import { CheckBoxItem } from '#/ui/common/lists/CheckBoxItem';
import {
  InteractableActionSheet,
  ISnapPointsEnum,
  type ActionSheetHandle,
  type SnapPoint,
} from '#/ui/common/modals/InteractableActionSheet';
import { Box } from '#/ui/primitives/Box';
import { Column } from '#/ui/primitives/Column';
import { Text } from '#/ui/primitives/Text';
import { TextInput } from '#/ui/primitives/TextInput';

import { padded } from './frames';

const title = 'Where to next?';
const sentence = 'Tell us which places you dream of.';
/**
 * Starts with the short sentence, so the two description samples differ just in length.
 */
const sentences = `${sentence} We plan the flights, the hotels and the days between them.`;

export const sectionTitleSamples: Samples = padded({
  'Section Title': () => <SectionTitle title={title} />,
  'Section Title With Short Description': () => <SectionTitle title={title} description={sentence} />,
  'Section Title With Longer Description': () => <SectionTitle title={title} description={sentences} />,
  'Section Title with custom text styles': () => (
    <SectionTitle
      title={title}
      description={sentences}
      titleTextStyle={{ color: 'black', fontSize: 30, lineHeight: 36 }}
      descriptionTextStyle={{ color: 'black' }}
    />
  ),
});

/**
 * Made once when the module loads and used by both the portrait and the card samples.
 */
const city = samplePicture('island', 'ubud');

export const portraitImageSamples: Samples = padded({
  'Portrait Image': () => (
    <PortraitImage
      imageSource={city}
      containerStyle={{ width: 146, height: 200 }}
      portraitImageStyle={{ width: 146, height: 200, borderRadius: 4 }}
    />
  ),
});

/**
 * The card gets its selection as a prop, so the state is kept here and each press flips it.
 */
function SelectableCard() {
  const [isSelected, setIsSelected] = useState(false);
  return (
    <DestinationCard
      name="Ubud"
      imageSource={city}
      containerStyle={{ width: 146 }}
      isSelected={isSelected}
      onPress={() => setIsSelected(!isSelected)}
    />
  );
}

export const destinationCardSamples: Samples = padded({ 'Selectable Portrait Image': SelectableCard });

function CheckBoxList() {
  // Five independent flags. `with` returns a copy, so the array in state is not mutated and React
  // sees a new reference: pressing the third box at the start gives [false, false, true, false,
  // false]. The index can serve as key because the list never grows, shrinks or changes order.
  const [checked, setChecked] = useState<readonly boolean[]>(Array(5).fill(false));
  return (
    <Column padding={40}>
      {checked.map((isChecked, index) => (
        <CheckBoxItem
          key={index}
          text="Lorem ipsum"
          isChecked={isChecked}
          action={() => setChecked(checked.with(index, !isChecked))}
        />
      ))}
    </Column>
  );
}

export const checkBoxItemSamples: Samples = { 'Check box': CheckBoxList };

/**
 * Looked up by snap point number, so the order must follow the values of ISnapPointsEnum. A snap
 * point without an entry here would print as 'undefined'.
 */
const stateNames = ['Full Screen', 'Visible', 'Hidden'];

/**
 * Commands go to the sheet through the ref, and its position comes back through onSnap into
 * `place`, which just feeds the text. The same text element is drawn on the page and inside the
 * sheet, so both show the same state. The viewable position is three quarters of the window's
 * height, 600 for a window of 800.
 */
function OpenedSheet() {
  const { height } = useWindowSize();
  const sheet = useRef<ActionSheetHandle>(null);
  // Shown until the sheet first reports a snap, so it should agree with where the sheet starts.
  const [place, setPlace] = useState<SnapPoint>(ISnapPointsEnum.minimized);
  const state = <Text fontWeight="600" textAlign="center">{`Action sheet is\n  ${stateNames[place]}`}</Text>;
  return (
    <Column alignItems="center" justifyContent="center" gap={16} height={height}>
      <ActionButton
        text="Open Panel"
        textColor="white"
        action={() => sheet.current?.snapTo({ index: ISnapPointsEnum.open })}
      />
      {state}
      <InteractableActionSheet
        aria-label="Sample"
        interactableRef={sheet}
        panelViewablePosition={height * 0.75}
        onSnap={setPlace}
      >
        <Text textAlign="center">This is the Action sheet!</Text>
        {state}
      </InteractableActionSheet>
    </Column>
  );
}

/**
 * Starts the sheet at a quarter of the window's height, for example 200 of 800. Without `hasField`
 * the sheet's child is `false`, which React draws as nothing.
 */
function SheetAtStart({ hasField = false }) {
  const { height } = useWindowSize();
  return (
    <Box height={height}>
      <InteractableActionSheet aria-label="Sample" panelStartingPosition={height * 0.25}>
        {hasField && <TextInput placeholder="Tap here to show keyboard!" margin={16} height={44} />}
      </InteractableActionSheet>
    </Box>
  );
}

export const actionSheetSamples: Samples = {
  'Action Sheet': () => <SheetAtStart />,
  'Action Sheet Props': OpenedSheet,
  'Action Sheet with Text Input': () => <SheetAtStart hasField />,
};
