const IN_QUERY = /[?&]v=([\w-]+)/;
const AFTER_MARKER = /(?:vi\/|v%3D|v=|\/v\/|youtu\.be\/|\/embed\/)([\w-]*)/;
const SHORTS = 'https://youtube.com/shorts/';

/** A link of an unknown form comes back without its query. */
export function getYoutubeIdFromURL(link: string): string {
  const [address = ''] = link.split('?');
  return AFTER_MARKER.exec(address)?.[1] ?? IN_QUERY.exec(link)?.[1] ?? address.replace(SHORTS, '');
}
