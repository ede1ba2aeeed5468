/*
 * Shows the listing filter, a search screen and the category pills. Just the pills need state
 * here; the other two are drawn without any from this module.
 */
import { useState } from 'react';

import type { Samples } from '#/catalogue/stories';
import { ListingFilterPanel } from '#/catalogue/unused/listing/ListingFilterPanel';
import { SearchCategoryPills, type SearchCategory } from '#/catalogue/unused/listing/SearchCategoryPills';
import { SearchScreenMock } from '#/catalogue/unused/listing/SearchScreenMock';

import { Page } from './frames';

/**
 * The first two entries have the same text, so the text alone does not identify an interest.
 */
const interests = [
  'Lorem ipsum',
  'Lorem ipsum',
  'Family Specials',
  'Beach Lovers',
  'Adrenaline Junkies',
  'Visa on arrival',
].map((text) => ({ text }));

export const listingFilterSamples: Samples = {
  'Listing Page Filter': () => (
    <Page>
      <ListingFilterPanel filterCheckboxData={interests} />
    </Page>
  ),
};

export const searchMockSamples: Samples = { 'Search Screen': SearchScreenMock };

/**
 * The first category has no emoji, so pills with and without one stand together.
 */
const categories = [{ text: 'ALL' }, { text: 'ROMANCE', emoji: '❤️' }, { text: 'LAID_BACK', emoji: '🏝' }];

function Categories() {
  // Starts undefined, so no category is chosen until a pill is pressed.
  const [category, setCategory] = useState<SearchCategory>();
  return (
    <SearchCategoryPills categories={categories} selectedCategory={category} selectCategory={setCategory} />
  );
}

export const searchCategorySamples: Samples = { 'One can be chosen': Categories };
