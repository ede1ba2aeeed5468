/** The bytes of a photo that the user has picked, by the address that the browser has given it. */
export async function readPhoto(uri: string): Promise<Uint8Array<ArrayBuffer>> {
  const photo = await fetch(uri);
  return new Uint8Array(await photo.arrayBuffer());
}
