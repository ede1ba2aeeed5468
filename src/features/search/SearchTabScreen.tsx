/*
 * Switches between suggestions and search results according to whether the box holds any text. The
 * text lives here and is passed down, so typing, clearing and showing results all follow from one
 * state.
 */
import { useState } from 'react';

import { useLoad } from '#/foundation/api/useLoad';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { SearchBox } from '#/ui/common/forms/SearchBox';
import { Loaded } from '#/ui/screen/Loaded';
import { Screen } from '#/ui/screen/Screen';

import { fetchSearchPage } from './requests';
import { SearchResults } from './SearchResults';
import { SearchSuggestions } from './SearchSuggestions';

/** Searches the packages as one types, and makes suggestions until then. */
export function SearchTabScreen({ navigation }: ScreenProps) {
  const [text, setText] = useState('');
  // Loaded at the level of the screen, not within the branch that shows it, so clearing the text
  // brings the suggestions back without another request.
  const suggestions = useLoad(fetchSearchPage, []);

  return (
    <Screen avoidKeyboard>
      <SearchBox
        autoFocus
        autoCorrect={false}
        returnKeyType="search"
        text={text}
        textPlaceholder="Search for city, country or continent"
        onChangeText={setText}
        onClear={() => setText('')}
        onBackPress={() => navigation.goBack()}
      />
      {text ? (
        <SearchResults text={text} />
      ) : (
        <Loaded load={suggestions}>{(content) => <SearchSuggestions content={content} />}</Loaded>
      )}
    </Screen>
  );
}
