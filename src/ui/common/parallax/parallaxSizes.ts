import { getWindowSize } from '#/platform/display/window';
import { CONSTANT_statusBarHeight } from '#/ui/tokens/layout';

/** The banner is as wide as the phone. Its picture is requested from the image CDN in this size. */
export const PARALLAX_BANNER_WIDTH = getWindowSize().width;
export const PARALLAX_BANNER_HEIGHT = (PARALLAX_BANNER_WIDTH * 2) / 3;
export const ParallaxScrollViewBannerHeight = PARALLAX_BANNER_HEIGHT;

export const STATUS_BAR_HEIGHT = CONSTANT_statusBarHeight;
export const BLUR_HEADER_HEIGHT = 64 + STATUS_BAR_HEIGHT;
