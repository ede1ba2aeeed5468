/*
 * Shows a promotion that is fetched from the address in the route's parameters. Once the document
 * is there, its cover image becomes a parallax banner with the HTML below it, and a button opens
 * the listing page for the route's slug. Until then the screen has just a plain header and
 * `NotLoaded`, which gets the whole load to work with.
 */
import { fetchPromo } from '#/features/explore/requests';
import { useLoad } from '#/foundation/api/useLoad';
import { SCREEN_LISTING_PAGE } from '#/foundation/constants/routeNames';
import { deepLinkRouter } from '#/foundation/links/deepLinkRouter';
import type { ScreenProps } from '#/foundation/navigation/ScreenProps';
import { useWindowSize } from '#/platform/display/window';
import { BottomButtonBar } from '#/ui/common/bars/BottomButtonBar';
import { Header } from '#/ui/common/headers/Header';
import { HtmlView } from '#/ui/common/html/HtmlView';
import { getImgixUrl } from '#/ui/common/images/getImgixUrl';
import { ParallaxScrollView } from '#/ui/common/parallax/ParallaxScrollView';
import { PARALLAX_BANNER_HEIGHT, PARALLAX_BANNER_WIDTH } from '#/ui/common/parallax/parallaxSizes';
import { Box } from '#/ui/primitives/Box';
import { NotLoaded } from '#/ui/screen/NotLoaded';
import { Screen } from '#/ui/screen/Screen';

/**
 * Asks the image service for the cover at the size of the banner.
 */
const imgFactor = `h=${PARALLAX_BANNER_HEIGHT}&w=${PARALLAX_BANNER_WIDTH}&crop=fit`;

/** An advertisement. Its content is a JSON document on any server. */
export function PromoScreen({ navigation, route }: ScreenProps<'Promo'>) {
  // `promoData` is renamed because it holds the URL of the content, not the content.
  const { slug = '', promoData: address } = route.params;
  // Sets the free space below the text, a fifth of the window: 160 when the height is 800.
  const { height } = useWindowSize();
  const load = useLoad(() => fetchPromo(address), [address]);
  const promo = load.data;

  if (!promo) {
    return (
      <Screen header={<Header />}>
        <NotLoaded load={load} />
      </Screen>
    );
  }

  return (
    <Screen edges={[]}>
      <ParallaxScrollView
        bannerImage={getImgixUrl({ src: promo.coverImage, imgFactor })}
        backAction={navigation.goBack}
      >
        <Box paddingTop={20} paddingHorizontal={16} paddingBottom={height * 0.2}>
          <HtmlView html={promo.html ?? ''} />
        </Box>
      </ParallaxScrollView>
      <BottomButtonBar
        disableLeftButton
        rightButtonName={promo.cta}
        rightButtonAction={() => deepLinkRouter(SCREEN_LISTING_PAGE, { slug })}
      />
    </Screen>
  );
}
