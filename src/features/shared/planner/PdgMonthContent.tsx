/*
 * Offers the months of travel as cards, with notes below them. The chosen month comes in by name
 * and a press hands the whole entry to `onSelect`, so the caller keeps the choice. Without months,
 * `PdgMissingList` takes the place of the cards, and while loading the campaign hint or the note
 * on later dates is held back. The visa note depends on the device's locale as well as on the
 * props.
 */
import { observer } from 'mobx-react-lite';
import { ScrollView } from 'react-native';

import type { PdgMonth } from '#/stores/records/TripPlanner';
import { rootStore } from '#/stores/rootStore';
import { Touchable } from '#/ui/common/buttons/Touchable';
import { Each } from '#/ui/common/errors/Each';
import { Column } from '#/ui/primitives/Column';
import { Icon } from '#/ui/primitives/Icon';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';

import type { PdgLoadState } from './PdgLoadState';
import { PdgMissingList } from './PdgMissingList';
import { PdgStep } from './PdgStep';
import { PdgMonthCard } from './tiles/PdgMonthCard';
import { PdgTileGrid } from './tiles/PdgTileGrid';

interface PdgMonthContentProps<Month> extends PdgLoadState {
  months?: readonly Month[];
  /**
   * When empty, the title asks about the travel without naming a place.
   */
  regionName: string;
  /** The name of the chosen month. */
  selectedValue?: string;
  onSelect: (month: Month) => void;
  /**
   * Called by the chat link, which `ausCampaign` replaces with the hint.
   */
  requestCallback?: () => void;
  /**
   * Shown only for the locale `in`. Zero counts as not given, and the ternary turns it into
   * `null`, because a bare 0 would be rendered outside a `Text`.
   */
  visaProcessingDays?: number;
  ausCampaign?: boolean;
}

/**
 * `as const` keeps the literal types, so that the spread fits the props of `Text`, which a plain
 * `string` might not.
 */
const note = { variant: 'small', lineHeight: 20, textAlign: 'center', color: 'neutral019' } as const;

/**
 * An observer, because the locale is read from a store during rendering and the visa note must
 * follow it.
 */
export const PdgMonthContent = observer(function PdgMonthContent<Month extends PdgMonth>({
  months = [],
  regionName,
  selectedValue,
  onSelect,
  requestCallback,
  visaProcessingDays,
  ausCampaign = false,
  loading = false,
  onRetry,
}: PdgMonthContentProps<Month>) {
  const isInIndia = rootStore.deviceLocaleStore.deviceLocale === 'in';

  // Months that are already there stay visible during another load: the loader needs an empty
  // list, whereas the notes below go by `loading` alone.
  return (
    <PdgStep title={regionName ? `When are you traveling to ${regionName}?` : 'When are you traveling?'}>
      <ScrollView>
        <PdgTileGrid>
          <Each of={months}>
            {(entry) => (
              <PdgMonthCard
                entry={entry}
                selected={entry.month === selectedValue}
                onPress={() => onSelect(entry)}
              />
            )}
          </Each>
        </PdgTileGrid>
        {months.length === 0 && <PdgMissingList loading={loading} onRetry={onRetry} />}
        {!loading && (
          <Column gap={4} paddingHorizontal={20} paddingBottom={20}>
            {ausCampaign ? <CampaignHint /> : <LaterDateNote onChat={() => requestCallback?.()} />}
          </Column>
        )}
        {isInIndia && visaProcessingDays ? (
          <Row
            alignItems="center"
            gap={12}
            margin={20}
            marginTop={0}
            padding={12}
            borderRadius={12}
            backgroundColor="yellow26"
          >
            <Icon name="Fyi" width={20} fill="yellow21" />
            <Text variant="small" flex={1} lineHeight={18} color="yellow21">
              {`Keep in mind that your visa will take around ${visaProcessingDays} working days to process.`}
            </Text>
          </Row>
        ) : null}
      </ScrollView>
    </PdgStep>
  );
});

/**
 * A fragment, so that both lines become direct children of the `Column` and get its gap.
 */
function CampaignHint() {
  return (
    <>
      <Text {...note}>Can you guess the best month to visit Australia?</Text>
      <Text {...note}>Hint: Follow ‘our’ cue!</Text>
    </>
  );
}

/**
 * The row wraps, so on a narrow screen the link moves below its sentence instead of being cut off.
 */
function LaterDateNote({ onChat }: { onChat: () => void }) {
  return (
    <>
      <Text {...note}>Issue of online vouchers are restricted for departure within the next 9 months.</Text>
      <Row flexWrap="wrap" alignItems="center" justifyContent="center" columnGap={4}>
        <Text {...note}>If you are planning for a later date</Text>
        <Touchable role="link" flexDirection="row" alignItems="center" gap={2} onPress={onChat}>
          <Text variant="smallStrong" lineHeight={20} color="green010">
            chat with us
          </Text>
          <Icon name="ChevronRight" width={12} fill="green010" />
        </Touchable>
      </Row>
    </>
  );
}
