/*
 * Loads a page by the name in the route's parameters and draws its widgets in a list that can be
 * pulled to refresh. While the list is empty, its place shows the loading animation, the failure
 * with a retry, or nothing. The look of the page comes from a link, so `readPageStyle` checks it
 * before it reaches the list.
 */
import type { ViewStyle } from 'react-native';

import { PageSection } from '#/features/explore/home/PageSection';
import { fetchPage } from '#/features/explore/requests';
import { FindCoinWidget } from '#/features/shared/findCoin/FindCoinWidget';
import { useLoad } from '#/foundation/api/useLoad';
import { SCREEN_NEW_PAGE } from '#/foundation/constants/routeNames';
import { readLinkValue } from '#/foundation/links/readLinkValue';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { Header } from '#/ui/common/headers/Header';
import { LoadingAnimation } from '#/ui/common/loaders/LoadingAnimation';
import { RefreshScrollView } from '#/ui/common/loaders/RefreshScrollView';
import { isColor } from '#/ui/common/utils/isColor';
import { LoadFailed } from '#/ui/screen/LoadFailed';
import { Screen } from '#/ui/screen/Screen';

/** Any page of explore widgets, by its name, so that a promotion needs no new release. */
export function NewPage({ route }: ScreenProps<'NewPage'>) {
  const { newPageName, pageTitle, backgroundColor } = route.params ?? {};
  // The name as key gives each page a fresh component, so nothing of the previous page's state or
  // scroll position carries over.
  return (
    <Screen header={<Header title={pageTitle} />}>
      <Page key={newPageName} name={newPageName} style={readPageStyle(backgroundColor)} />
    </Screen>
  );
}

function Page({ name, style }: { name?: string; style?: ViewStyle }) {
  // Without a name the load is disabled, as there is no page to ask for.
  const { data, isLoading, hasFailed, reload } = useLoad(() => fetchPage(name), [name], {
    enabled: Boolean(name),
  });

  return (
    <RefreshScrollView
      scrollComponent="FlatList"
      aria-label="Page"
      data={data}
      keyExtractor={(_, index) => String(index)}
      renderItem={({ item, index }) => (
        <PageSection widget={item} index={index} screenName={SCREEN_NEW_PAGE} allowsNoGap />
      )}
      ListEmptyComponent={
        isLoading ? (
          <LoadingAnimation height={500} speed={0.4} />
        ) : hasFailed ? (
          <LoadFailed onRetry={reload} />
        ) : null
      }
      ListFooterComponent={isLoading ? null : <FindCoinWidget />}
      initialNumToRender={3}
      onRefresh={reload}
      containerStyle={style}
      contentContainerStyle={content}
    />
  );
}

/** The page's style from a link's parameter: a style, one as JSON, or just the background colour. */
function readPageStyle(param: unknown): ViewStyle | undefined {
  const value = readLinkValue(param);
  if (isColor(value)) return { backgroundColor: value };
  // `typeof` also gives "object" for null and arrays, so both are ruled out separately. Text that
  // is no colour ends here, too, and the page goes without a style.
  if (typeof value !== 'object' || value === null || Array.isArray(value)) return undefined;
  // A bad colour costs only itself: if `isColor` refuses the one beside a `padding` of 8, the
  // padding is still applied.
  const { backgroundColor, ...others }: ViewStyle = value;
  return isColor(backgroundColor) ? { ...others, backgroundColor } : others;
}

/**
 * Lets short content fill the height of the list.
 */
const content = { flexGrow: 1, paddingTop: 16 };
