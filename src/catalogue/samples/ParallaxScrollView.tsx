/*
 * Shows a scrolling page under a banner picture, with a title and a back action, with a darkened
 * banner and a long title, and with the picture alone. Page supplies the banner, a fixed height
 * and the rows to scroll, and each sample adds only what differs.
 */
import type { Samples } from '#/catalogue/stories';
import { CONSTANT_miscImageBaseUrl } from '#/foundation/config/envConfig';
import { showAlert } from '#/foundation/utils/showAlert';
import { getImgixUrl } from '#/ui/common/images/getImgixUrl';
import { ParallaxScrollView, type ParallaxScrollViewProps } from '#/ui/common/parallax/ParallaxScrollView';
import { PARALLAX_BANNER_HEIGHT, PARALLAX_BANNER_WIDTH } from '#/ui/common/parallax/parallaxSizes';
import { Box } from '#/ui/primitives/Box';
import { Text } from '#/ui/primitives/Text';

/**
 * The size is asked for in the image's query from the same constants as the parallax view exports,
 * so a change of the banner's size carries over to the picture that is fetched.
 */
const bannerImage = getImgixUrl({
  src: `${CONSTANT_miscImageBaseUrl}bali-beach.jpg`,
  imgFactor: `w=${PARALLAX_BANNER_WIDTH}&h=${PARALLAX_BANNER_HEIGHT}&fit=crop`,
});

/**
 * A hundred rows make the page far taller than its box of 640, so there is something to scroll;
 * the sample of a short page asks for 2. The rows are taken out of the props before the rest goes
 * on to the view, and a bannerImage among them would win over the default.
 */
function Page({ rows = 100, ...props }: ParallaxScrollViewProps & { rows?: number }) {
  return (
    <Box height={640}>
      <ParallaxScrollView bannerImage={bannerImage} {...props}>
        {Array.from({ length: rows }, (_, index) => (
          <Box key={index} margin={24}>
            <Text>Dummy Text</Text>
          </Box>
        ))}
      </ParallaxScrollView>
    </Box>
  );
}

export const parallaxScrollViewSamples: Samples = {
  'Parallax Scroll View': () => (
    <Page
      titleText="Bali"
      smallText="Beaches, rice terraces and temples"
      backAction={() => showAlert('Click Back Arrow')}
    />
  ),
  'Darkened, long title, short page': () => (
    <Page
      titleText="Eight days of lagoons, volcanoes and temples in Indonesia"
      titleNumberOfLines={2}
      smallText="With flights"
      enableGradient
      rows={2}
    />
  ),
  'Nothing but a picture': () => <Page />,
};
