/*
 * Lets someone search the countries and pick one for its calling code. The search text is the only
 * state, and the sections are worked out from it on every render. A choice goes to the caller
 * together with the whole country, and then the modal is asked to close; the caller decides
 * through isVisible whether it does.
 */
import { useState } from 'react';
import { SectionList } from 'react-native';

import { countries, type Country } from '#/foundation/phone/countries';
import { matchesSearchText } from '#/foundation/utils/matchesSearchText';
import { Modal } from '#/platform/display/Modal';
import { Touchable } from '#/ui/common/buttons/Touchable';
import { useEdgeInsets } from '#/ui/common/layout/useEdgeInsets';
import { SectionHeader } from '#/ui/common/lists/SectionHeader';
import { Box } from '#/ui/primitives/Box';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';

import { CountrySearchInput } from './CountrySearchInput';

export interface CountryCodePickerProps {
  isVisible: boolean;
  onClose: () => void;
  selectCountryCode: (callingCode: string, country: Country) => void;
}

const ALL_COUNTRIES = 'All Countries';

/**
 * Filtering keeps the order of countries, so the order of the codes here has no effect.
 */
const popularCountries = countries.filter(({ alpha2 }) => ['US', 'IN', 'AE'].includes(alpha2));

/**
 * A match in either the name or the two-letter code is enough. An empty search comes through here
 * too, so the full list depends on matchesSearchText accepting it.
 */
const findCountries = (search: string) =>
  countries.filter(({ name, alpha2 }) => [name, alpha2].some((text) => matchesSearchText(search, text)));

/** Covers the screen with the countries and their calling codes. */
export function CountryCodePicker({ isVisible, onClose, selectCountryCode }: CountryCodePickerProps) {
  return (
    <Modal visible={isVisible} animationType="slide" onRequestClose={onClose}>
      <CountryList onClose={onClose} selectCountryCode={selectCountryCode} />
    </Modal>
  );
}

/**
 * Keeps the search inside the modal's children, which are mounted only while it is visible, so
 * that each opening starts with an empty field.
 */
function CountryList({ onClose, selectCountryCode }: Omit<CountryCodePickerProps, 'isVisible'>) {
  const insets = useEdgeInsets();
  const [search, setSearch] = useState('');
  // Spaces alone count as no search, while the field still shows them as typed.
  const wanted = search.trim();
  // Without a search, the popular countries appear twice, at the top and in their place among all.
  // While searching, the first section is empty, so a match is listed once.
  const sections = [
    { title: 'Default', data: wanted ? [] : popularCountries },
    { title: ALL_COUNTRIES, data: findCountries(wanted) },
  ];

  const select = (country: Country) => {
    selectCountryCode(country.callingCode, country);
    onClose();
  };

  return (
    <Box flex={1} paddingTop={insets.top} backgroundColor="surface">
      <Row alignItems="center" gap={16} paddingHorizontal={24} paddingVertical={12}>
        <CountrySearchInput
          value={search}
          onSearch={setSearch}
          onClearSearch={() => setSearch('')}
          containerStyle={{ flex: 1 }}
        />
        <Touchable onPress={onClose}>
          <Text fontSize={15} color="textPrimary">
            Cancel
          </Text>
        </Touchable>
      </Row>
      <SectionList
        sections={sections}
        keyExtractor={({ alpha2 }) => alpha2}
        initialNumToRender={20}
        keyboardShouldPersistTaps="handled"
        stickySectionHeadersEnabled
        contentContainerStyle={{ paddingHorizontal: 24, paddingBottom: insets.bottom + 24 }}
        renderSectionHeader={({ section: { title } }) => {
          // Results follow each other without headings while searching.
          if (wanted) return null;
          // The first section's title is never shown; it only tells the sections apart. A plain
          // gap stands in its place, painted because headers stick while rows pass beneath.
          if (title !== ALL_COUNTRIES) return <Box height={16} backgroundColor="surface" />;
          return <SectionHeader sectionName={title} containerStyle={{ marginTop: 0, paddingTop: 24 }} />;
        }}
        renderItem={({ item }) => <CountryRow country={item} onPress={() => select(item)} />}
        ListFooterComponent={
          sections.every(({ data }) => data.length === 0) ? (
            <Text marginTop={24} textAlign="center" color="textSecondary">
              No countries matching your search criteria.
            </Text>
          ) : null
        }
      />
    </Box>
  );
}

/**
 * The name may wrap on a narrow screen, but the calling code keeps its full width.
 */
function CountryRow({ country, onPress }: { country: Country; onPress: () => void }) {
  return (
    <Touchable
      flexDirection="row"
      alignItems="center"
      justifyContent="space-between"
      gap={16}
      minHeight={48}
      onPress={onPress}
    >
      <Text fontSize={16} color="textPrimary">
        {country.name}
      </Text>
      <Text fontSize={16} flexShrink={0} color="textSecondary">
        {country.callingCode}
      </Text>
    </Touchable>
  );
}
