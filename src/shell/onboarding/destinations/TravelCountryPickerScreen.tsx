import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { ScrollView } from 'react-native';

import {
  SCREEN_TRAVEL_COUNTRY_PICKER,
  SCREEN_TRAVEL_MARITAL_STATUS,
} from '#/foundation/constants/routeNames';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { matchesSearchText } from '#/foundation/utils/matchesSearchText';
import { useWindowSize } from '#/platform/display/window';
import { skipQuestion } from '#/shell/onboarding/skipQuestion';
import { ColumnLayout } from '#/shell/onboarding/widgets/ColumnLayout';
import { MissingChoices } from '#/shell/onboarding/widgets/MissingChoices';
import { QuestionPage } from '#/shell/onboarding/widgets/QuestionPage';
import type { DomesticRegion, ProfileDestination } from '#/stores/records/TravelProfile';
import { rootStore } from '#/stores/rootStore';
import { SearchBox } from '#/ui/common/forms/SearchBox';
import { DestinationCard } from '#/ui/common/images/DestinationCard';
import { EmptyState } from '#/ui/common/layout/EmptyState';
import { SectionTitle } from '#/ui/common/layout/SectionTitle';
import { Entrance } from '#/ui/motion/Entrance';

import { SelectionBar } from './SelectionBar';

export const regionTypeGuard = (entry: ProfileDestination): entry is DomesticRegion => 'regionname' in entry;

/** The id of a region is its code, that of a country its number. */
const toItem = (entry: ProfileDestination) =>
  regionTypeGuard(entry)
    ? { id: entry.regionCode, name: entry.regionname, imageUrl: entry.mobileImage }
    : { id: entry.countryId, name: entry.name, imageUrl: entry.imageUrl };

/** In milliseconds. The first cards appear one after the other, all others together with the last of them. */
const CARD_DELAY = 300;
const FIRST_CARDS = 5;

export const TravelCountryPickerScreen = observer(function TravelCountryPickerScreen({
  navigation,
  route,
}: ScreenProps<'TravelCountryPicker'>) {
  // When a link opens the screen, its parameters are texts.
  const isPositive = String(route.params?.isPositive) === 'true';
  const { travelProfileStore, welcomeStateStore } = rootStore;
  const { width } = useWindowSize();
  const [searchText, setSearchText] = useState('');
  const [selectedIds, setSelectedIds] = useState<readonly (string | number)[]>([]);

  const items = travelProfileStore.countriesList.map(toItem);
  const found = items.filter(({ name }) => matchesSearchText(searchText, name));
  const selectedItems = items.filter(({ id }) => selectedIds.includes(id));

  const toggle = (id: string | number) =>
    setSelectedIds((ids) => (ids.includes(id) ? ids.filter((other) => other !== id) : [...ids, id]));

  const openNext = () => navigation.navigate(SCREEN_TRAVEL_MARITAL_STATUS);

  const save = () => {
    const ids = selectedItems.map(({ id }) => id);
    const countries = ids.filter((id) => typeof id === 'number');
    travelProfileStore.updateTravelProfileData({
      wishlistCountries: isPositive ? countries : [],
      travelledCountries: isPositive ? [] : countries,
      regionCode: ids.filter((id) => typeof id === 'string'),
    });
    void welcomeStateStore.patchWelcomeState('seenTravelCountryPicker', true);
    openNext();
  };

  const skip = () => {
    skipQuestion(SCREEN_TRAVEL_COUNTRY_PICKER);
    openNext();
  };

  return (
    <QuestionPage onBack={navigation.goBack} onSkip={skip}>
      <SearchBox
        text={searchText}
        onChangeText={setSearchText}
        textPlaceholder="Type destination name"
        onClear={() => setSearchText('')}
      />
      <ScrollView
        removeClippedSubviews
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={{ paddingHorizontal: 24, paddingBottom: 90 }}
      >
        <SectionTitle
          titleNumberOfLines={2}
          {...(isPositive
            ? { title: 'Where do you wish to travel?', description: 'We’ve got the world right here!' }
            : {
                title: 'Tell us where you’ve travelled before',
                description: 'And we’ll show you what more can be discovered!',
              })}
          containerStyle={{ marginBottom: 24 }}
        />
        {items.length === 0 && <MissingChoices load={travelProfileStore.loadCountriesList} />}
        {items.length > 0 && found.length === 0 && <EmptyState text="Search not found" />}
        <ColumnLayout
          columnStyle={{ width: width / 2 - 24 }}
          evenColumnStyle={{ paddingRight: 8 }}
          oddColumnStyle={{ paddingLeft: 8, paddingTop: 32 }}
        >
          {found.map(({ id, name, imageUrl }, position) => (
            <Entrance key={id} delay={CARD_DELAY * (Math.min(position, FIRST_CARDS) + 1)} duration={400}>
              <DestinationCard
                name={name}
                imageSource={imageUrl}
                portraitImageHeight={(width * 0.4 * 53) / 39}
                isSelected={selectedIds.includes(id)}
                onPress={() => toggle(id)}
                containerStyle={{ marginBottom: 8 }}
              />
            </Entrance>
          ))}
        </ColumnLayout>
      </ScrollView>
      <SelectionBar count={selectedItems.length} onContinue={save} />
    </QuestionPage>
  );
});
