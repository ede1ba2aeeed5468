/*
 * Draws the consultant's picture for the change-request screen and for the note card. The photo
 * and the word mark share one frame, so the layout around them stays the same.
 */
import { getImgixUrl } from '#/ui/common/images/getImgixUrl';
import { ProgressiveImage } from '#/ui/common/images/ProgressiveImage';
import { SmartImage } from '#/ui/common/images/SmartImage';
import { Box } from '#/ui/primitives/Box';
import { theme } from '#/ui/tokens/colors';
import { CONSTANT_wordmarkIcon } from '#/ui/tokens/images';

/**
 * Used as a style for the photo and spread as props over the box, so its keys must suit both.
 */
const frame = { width: 88, height: 88, borderRadius: 24, backgroundColor: theme.colors.brandTint };

/** The company's word mark stands in for a consultant without a photo. */
export function ConsultantPicture({ url }: { url?: string }) {
  if (url) return <ProgressiveImage source={{ uri: getImgixUrl({ src: url }) }} containerStyle={frame} />;
  return (
    <Box {...frame} alignItems="center" justifyContent="center">
      <SmartImage source={CONSTANT_wordmarkIcon} resizeMode="contain" style={{ width: 42, height: 24.5 }} />
    </Box>
  );
}
