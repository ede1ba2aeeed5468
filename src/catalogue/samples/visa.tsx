/*
 * Gathers the visa samples, from small tiles to whole cards, checklists and HTML rules. Shared
 * constants at the top hold the texts, and each sample spreads them and changes what it wants to
 * show. Small wrapper components supply what several samples repeat, such as a page or a scroll
 * view. Most samples are static, while the checklist tile keeps its ticked and expanded state so
 * that it can be tried out.
 */
import { useState } from 'react';
import { LayoutAnimation, ScrollView } from 'react-native';

import { samplePicture } from '#/catalogue/samplePicture';
import type { SampleGroup } from '#/catalogue/stories';
import { VisaChecklistTile } from '#/features/visa/checklist/VisaChecklistTile';
import { VisaDropDown } from '#/features/visa/checklist/VisaDropDown';
import { VisaInfoModalContent } from '#/features/visa/checklist/VisaInfoModalContent';
import { VisaFaqItem } from '#/features/visa/help/VisaFaqItem';
import { VisaWelcomeMessage } from '#/features/visa/home/VisaWelcomeMessage';
import { FabButton } from '#/features/visa/status/FabButton';
import { VisaInfoCard } from '#/features/visa/status/stages/VisaInfoCard';
import { VisaCallUsBar } from '#/features/visa/status/VisaCallUsBar';
import { VisaOnArrivalWidget } from '#/features/visa/status/window/VisaOnArrivalWidget';
import { VisaStagesCard } from '#/features/visa/status/window/VisaStagesCard';
import { VisaTypeCard } from '#/features/visa/status/window/VisaTypeCard';
import { VisaWindowStatus } from '#/features/visa/status/window/VisaWindowStatus';
import { DocumentChecklistButton } from '#/features/visa/widgets/DocumentChecklistButton';
import { VisaClickableTile } from '#/features/visa/widgets/VisaClickableTile';
import { VisaCompanionInfo } from '#/features/visa/widgets/VisaCompanionInfo';
import { buildSettings } from '#/platform/buildSettings';
import type { VisaStage } from '#/stores/records/Visa';
import { Row } from '#/ui/primitives/Row';
import { CONSTANT_firstColor, CONSTANT_secondColor, CONSTANT_thirdColor } from '#/ui/tokens/colors';
import { CONSTANT_activityIcon, CONSTANT_busIcon } from '#/ui/tokens/glyphNames';

import { doNothing } from './doNothing';
import { Page, padded } from './frames';

const tile = { title: 'France, Italy', infoText: 'Schengen visa: documents received', onPress: doNothing };
/**
 * Builds on tile and adds an icon and a title colour. The const assertion keeps the types of the
 * added values as narrow as the imported constants allow, where a plain object literal could widen
 * them to string.
 */
const tileWithIcon = { ...tile, tileIcon: CONSTANT_activityIcon, titleColor: CONSTANT_firstColor } as const;
const address = '2nd floor, 18 Cathedral Road, Chennai 600086';
/**
 * Attached to some checklist rows but not to others, so one card shows rows with and without
 * notes.
 */
const notes = { title: 'Send the originals by courier to', text: address };
/**
 * Spread into both substages below, which therefore share title, body, colour and icon and differ
 * in what they add.
 */
const appointment = {
  title: 'Unassigned',
  body: 'Visa appointment date',
  color: CONSTANT_secondColor,
  icon: CONSTANT_activityIcon,
} as const;

/**
 * Holds what the two stage cards have in common. Each sample adds its own stage value, and the
 * completed one also adds the substages.
 */
const stage = {
  active: true,
  title: 'Initial Call',
  body: 'Completed on 5 Jan, 2 remarks',
  color: CONSTANT_firstColor,
} as const;
/**
 * The first substage varies its rows: the passport has an icon and notes, the photos an icon
 * alone, the statements neither, and the letter another icon with notes. The second has no rows
 * and carries an email and notes of its own instead.
 */
const substages = [
  {
    ...appointment,
    listCheckBox: [
      { text: 'Passport', color: CONSTANT_firstColor, icon: CONSTANT_activityIcon, notes },
      { text: 'Two photos', color: CONSTANT_secondColor, icon: CONSTANT_activityIcon },
      { text: 'Bank statements', color: CONSTANT_thirdColor },
      { text: 'Letter from your employer', color: CONSTANT_thirdColor, icon: CONSTANT_busIcon, notes },
    ],
  },
  { ...appointment, email: 'visa@quilmora.example', stageNotes: address },
] as const;

const stages = [
  { stageText: 'Initial Call', dateText: '5 Jan' },
  { stageText: 'Documentation', dateText: '19 Jan' },
  { stageText: 'Final Status', dateText: '12 Feb' },
];

/**
 * Plain sentences without markup, so that the same three rules can be shown as a list, as
 * paragraphs or with line breaks.
 */
const rules = [
  'Copies are on A4 paper.',
  'Statements carry the bank’s seal.',
  'Photos are less than six months old.',
];
/**
 * Wraps each rule in the tag and joins them without a separator: wrapEach('p') starts with
 * '<p>Copies are on A4 paper.</p><p>Statements'. The rules are not escaped, so a rule with a < in
 * it would be read as markup.
 */
const wrapEach = (tag: string) => rules.map((rule) => `<${tag}>${rule}</${tag}>`).join('');

/**
 * Puts the HTML into the modal content directly on a page, so no modal has to be opened to see it.
 */
const Rules = ({ content }: { content: string }) => (
  <Page>
    <VisaInfoModalContent title="Rules for your documents" content={content} onClose={doNothing} />
  </Page>
);

/**
 * The stage parameter hides the constant of the same name above, so the card shows what the sample
 * passes. The report handler resolves at once without doing anything, and the scroll view leaves
 * room for a card taller than the screen.
 */
const StageCard = ({ stage }: { stage: VisaStage }) => (
  <ScrollView>
    <VisaInfoCard stage={stage} onReport={async () => {}} />
  </ScrollView>
);

/**
 * Holds the state that the tile itself takes as props. Both flags default to false, so the
 * component can also serve as a sample without a wrapper, and then shows the text and the link.
 */
function VisaChecklistTileSample({ hideLink = false, noBody = false }) {
  const [isChecked, setIsChecked] = useState(false);
  // Starts expanded, so the description and the link can be seen without a press.
  const [isExpanded, setIsExpanded] = useState(true);
  // A flag that is set passes undefined, which to the tile is the same as leaving the prop out.
  // The download path is added without a slash, so sandboxOrigin has to end in one.
  return (
    <VisaChecklistTile
      title="Passport"
      desc={noBody ? undefined : 'It must be valid for six months after your return.'}
      downloadUrl={hideLink ? undefined : `${buildSettings.sandboxOrigin}samples/passport.pdf`}
      isChecked={isChecked}
      isExpanded={isExpanded}
      onToggleSelection={() => setIsChecked(!isChecked)}
      onToggleExpand={() => {
        // Has to come before the state change: it sets up the animation for the next layout, which
        // the new expanded state then causes.
        LayoutAnimation.easeInEaseOut();
        setIsExpanded(!isExpanded);
      }}
    />
  );
}

/**
 * The label and the value are the same string, so 'option1' below selects the entry that reads
 * option1.
 */
const options = ['option1', 'option2', 'option3'].map((value) => ({ label: value, value }));

/**
 * Handlers here mostly do nothing, so props that a parent would update stay put: the drop down
 * keeps selectedValue at 'option1' whatever is chosen. Bars meant for the bottom of a screen sit
 * in a page that pushes its content to the end. The rules appear in three shapes of HTML, and the
 * line break variant joins them with two breaks, which gives two gaps for three rules.
 */
export const visaSamples: SampleGroup = {
  VisaWelcomeMessage: {
    'Welcome message': () => (
      <VisaWelcomeMessage
        name="Meera"
        message="All news of your visa arrives here."
        numOfPax={4}
        date="12 March 2027"
      />
    ),
  },
  VisaClickableTile: {
    'Visa Clickable Tile': () => <VisaClickableTile {...tile} subTitle="& 2 more" />,
    'Visa Clickable Tile with notifications': () => (
      <VisaClickableTile {...tile} subTitle="& 2 more" hasUnread />
    ),
    'Visa Clickable Tile with icon': () => <VisaClickableTile {...tileWithIcon} />,
    'Visa Clickable Tile with icon & long text': () => (
      <VisaClickableTile
        {...tileWithIcon}
        infoText="Passport, two photos, bank statements of six months, tax returns of three years, pay slips and a letter from your employer"
      />
    ),
  },
  VisaWindowStatus: {
    'Visa Window Status': () => (
      <VisaWindowStatus dateText="12 Jan 2027" count={24} countText="days left" fillPercentage={75} />
    ),
  },
  VisaOnArrivalWidget: {
    'Visa On Arrival Widget': () => (
      <VisaOnArrivalWidget
        title="You land at Krabi International Airport"
        info="Your visa is issued there when you arrive."
      />
    ),
  },
  VisaCompanionInfo: {
    'Visa Companion Info': () => (
      <VisaCompanionInfo
        contact={{ name: 'Anita Rao', tag: 'VISA PRO', image: { uri: samplePicture('woman', 'anita') } }}
      />
    ),
  },
  VisaChecklistTile: {
    'Visa Checklist Tile': () => <VisaChecklistTileSample hideLink />,
    'Visa Checklist Tile with link': VisaChecklistTileSample,
    'Visa Checklist Tile without body': () => <VisaChecklistTileSample noBody />,
  },
  VisaStagesCard: { 'Visa Stages Card': () => <VisaStagesCard stages={stages} /> },
  VisaTypeCard: {
    'Visa Info Card': () => (
      <VisaTypeCard
        label="Visa Type"
        visaType="Visa on arrival"
        shortText="You need no visa before you leave. It is stamped into your passport at the airport."
        onPress={doNothing}
      />
    ),
  },
  VisaDropDown: {
    'Visa Drop Down Options': () => (
      <Row justifyContent="center" padding={16}>
        <VisaDropDown label="Option" dropDownOptions={options} selectedValue="option1" onChange={doNothing} />
      </Row>
    ),
  },
  VisaInfoCard: {
    'Visa Card': () => <StageCard stage={{ ...stage, stage: 'COMPLETED', substages }} />,
    'Visa Card disabled': () => <StageCard stage={{ ...stage, stage: 'NOT_STARTED' }} />,
  },
  VisaInfoModalContent: {
    'Visa Info Sheet': () => <Rules content={`<p><ul>${wrapEach('li')}</ul></p>`} />,
    'Visa Info Sheet with Paragraphs': () => <Rules content={wrapEach('p')} />,
    'Visa Info Sheet with line breaks': () => <Rules content={`<p>${rules.join('<br/><br/>')}</p>`} />,
  },
  DocumentChecklistButton: {
    'Sticky Action Bar': () => (
      <Page justifyContent="flex-end">
        <DocumentChecklistButton
          title="Document Checklist"
          icon={CONSTANT_activityIcon}
          onPress={doNothing}
        />
      </Page>
    ),
  },
  FabButton: {
    'Fab Call Button': () => (
      <Page>
        <FabButton aria-label="Call" icon={CONSTANT_activityIcon} onPress={doNothing} />
      </Page>
    ),
  },
  VisaFaqItem: padded({
    'Help QA Block': () => (
      <VisaFaqItem
        question="<p>Do I have to go to the embassy?</p>"
        answer="<p>Only once, to give your fingerprints. We book the appointment.</p>"
      />
    ),
  }),
  VisaCallUsBar: {
    'Visa Rejected Action Bar': () => (
      <Page justifyContent="flex-end">
        <VisaCallUsBar onPress={doNothing} />
      </Page>
    ),
  },
};
