import { PixelRatio } from 'react-native';

import { CONSTANT_imgixBaseUrl, CONSTANT_imgixTestimonialBaseUrl } from '#/foundation/config/envConfig';
import { buildSettings } from '#/platform/buildSettings';

interface ImgixOptions {
  /** The picture's address as the back end gives it. */
  src?: string | null;
  /** Size and crop as the CDN takes them, such as "h=156&crop=fit". */
  imgFactor?: string;
  /** Quality. */
  q?: number;
  /** Pixels to a point; the phone's own unless given. A tiny one gives a thumbnail. */
  DPR?: number;
  enhance?: boolean;
}

const { media, testimonials, storage, bucket } = buildSettings.pictureHosts;
const DEFAULT_QUALITY = 20;

/** The address at which the image CDN serves a picture, scaled and compressed. Other hosts' pictures stay there. */
export function getImgixUrl({
  src,
  imgFactor = '',
  q = DEFAULT_QUALITY,
  DPR,
  enhance = true,
}: ImgixOptions): string {
  if (!src || typeof src !== 'string') return '';
  const url = moveToCdn(src);
  if (!url.includes(CONSTANT_imgixBaseUrl) && !url.includes(CONSTANT_imgixTestimonialBaseUrl)) return url;

  const ratio = DPR || PixelRatio.get();
  const quality = q === DEFAULT_QUALITY && ratio === 1 ? 40 : q;
  const auto = `auto=format,compress${enhance ? ',enhance' : ''}`;
  const isTeamSlide = imgFactor === 'isTeamSlide';
  const size = isTeamSlide ? `w=240&${auto}` : imgFactor;
  return `${url}?${size && `${size}&`}dpr=${isTeamSlide ? 2 : ratio}&${auto}&q=${quality}`;
}

function moveToCdn(src: string): string {
  const [, host = '', path = ''] = /^(?:https?:\/\/|\/\/)?([^/]*)(.*)$/s.exec(src) ?? [];
  if (host === testimonials) return CONSTANT_imgixTestimonialBaseUrl + path;
  if (host === media) return `${CONSTANT_imgixBaseUrl}/images${path}`;
  if (host === storage || host === bucket) return (CONSTANT_imgixBaseUrl + path).replace('/marevo-new', '');
  return src;
}
