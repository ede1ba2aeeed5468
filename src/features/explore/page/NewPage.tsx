import { useCallback, useEffect } from 'react';
import type { ViewStyle } from 'react-native';

import { PageSection } from '#/features/explore/home/PageSection';
import { FindCoinWidget } from '#/features/shared/findCoin/FindCoinWidget';
import { SCREEN_NEW_PAGE } from '#/foundation/constants/routeNames';
import { readLinkValue } from '#/foundation/links/readLinkValue';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { readRecords } from '#/foundation/utils/readRecords';
import { Header } from '#/ui/common/headers/Header';
import { LoadingAnimation } from '#/ui/common/loaders/LoadingAnimation';
import { RefreshScrollView } from '#/ui/common/loaders/RefreshScrollView';
import { isColor } from '#/ui/common/utils/isColor';
import { LoadFailed } from '#/ui/screen/LoadFailed';
import { Screen } from '#/ui/screen/Screen';

import { usePageData } from './usePageData';

/** Any page of explore widgets, by its name, so that a promotion needs no new release. */
export function NewPage({ route }: ScreenProps<'NewPage'>) {
  const { newPageName, pageTitle, backgroundColor } = route.params ?? {};
  return (
    <Screen header={<Header title={pageTitle} />}>
      <Page key={newPageName} name={newPageName} style={readPageStyle(backgroundColor)} />
    </Screen>
  );
}

function Page({ name, style }: { name?: string; style?: ViewStyle }) {
  const [{ isLoading, isError, failureResponseData: refusal, successResponseData: reply }, fetchPage] =
    usePageData();
  const load = useCallback(() => {
    // `fetchPage` has logged its failure, and the request's state tells of it.
    if (name) fetchPage(name).catch(() => undefined);
  }, [name, fetchPage]);
  useEffect(load, [load]);

  const hasFailed = isError || refusal !== undefined;
  return (
    <RefreshScrollView
      scrollComponent="FlatList"
      aria-label="Page"
      data={readRecords(reply?.data?.[0]?.value)}
      keyExtractor={(_, index) => String(index)}
      renderItem={({ item, index }) => (
        <PageSection widget={item} index={index} screenName={SCREEN_NEW_PAGE} allowsNoGap />
      )}
      ListEmptyComponent={
        isLoading ? (
          <LoadingAnimation height={500} speed={0.4} />
        ) : hasFailed ? (
          <LoadFailed onRetry={load} />
        ) : null
      }
      ListFooterComponent={isLoading ? null : <FindCoinWidget />}
      initialNumToRender={3}
      onRefresh={load}
      containerStyle={style}
      contentContainerStyle={content}
    />
  );
}

/** The page's style from a link's parameter: a style, one as JSON, or just the background colour. */
function readPageStyle(param: unknown): ViewStyle | undefined {
  const value = readLinkValue(param);
  if (isColor(value)) return { backgroundColor: value };
  if (typeof value !== 'object' || value === null || Array.isArray(value)) return undefined;
  const { backgroundColor, ...others }: ViewStyle = value;
  return isColor(backgroundColor) ? { ...others, backgroundColor } : others;
}

const content = { flexGrow: 1, paddingTop: 16 };
