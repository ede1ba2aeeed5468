import { Picture } from '#/platform/media/Picture';
import { getImgixUrl } from '#/ui/common/images/getImgixUrl';

export function BankLogo({ url, size }: { url: string | undefined; size: number }) {
  // SVG images are loaded directly, because the image CDN would turn them into pixels.
  const source = String(url).includes('svg') ? url : getImgixUrl({ src: url, imgFactor: `w=${size}`, q: 80 });
  return (
    <Picture
      accessibilityLabel=""
      source={source}
      contentFit="contain"
      style={{ width: size, height: size, borderRadius: size / 4 }}
    />
  );
}
