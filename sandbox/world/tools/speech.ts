/**
 * Turns text into the bytes of a playable WAV file with 16-bit mono sound. The text is cut into
 * pieces of equal length, each piece is written as a tone into one sample buffer, and a 44-byte
 * header is put in front.
 */
const RATE = 16000;
const SYLLABLE_SECONDS = 0.15;
const HEADER_BYTES = 44;

/** Hums a text, one tone for every syllable: enough to hear that something is being said. */
export function hum(text: string): Uint8Array {
  // A piece is a run of vowels, one or two characters of a script beyond Latin, or a run of
  // spaces; Latin consonants make no sound. "Hello you" gives "e", "o", a space and "you", so 4 *
  // 2400 samples or 0.6 seconds.
  const syllables = text.match(/[aeiouyàâäéèêëïîôöùûü]+|[^\u0000-\u024f\s]{1,2}|\s+/gi) ?? [];
  const perSyllable = Math.round(RATE * SYLLABLE_SECONDS);
  // At least one piece is reserved, so a text without any gives a short silence and not a file
  // without samples.
  const samples = new Int16Array(Math.max(1, syllables.length) * perSyllable);

  syllables.forEach((syllable, place) => {
    // The samples are zero from the start, so skipping a space leaves a pause.
    if (!syllable.trim()) return;
    const pitch = 150 + ((syllable.charCodeAt(0) * 37) % 90) - (place / syllables.length) * 25;
    for (let index = 0; index < perSyllable; index += 1) {
      const time = index / RATE;
      // Fades each tone in and out, as a hard edge between pieces would click.
      const swell = Math.sin((Math.PI * index) / perSyllable) ** 0.6;
      const voice = [1, 0.5, 0.3, 0.12].reduce(
        (sum, level, overtone) => sum + level * Math.sin(2 * Math.PI * pitch * (overtone + 1) * time),
        0,
      );
      // The four levels add up to 1.92, so a sample stays within 17280 and fits into 16 bits.
      samples[place * perSyllable + index] = voice * swell * 9000;
    }
  });

  const file = new Uint8Array(HEADER_BYTES + samples.byteLength);
  const header = new DataView(file.buffer);
  const write = (offset: number, letters: string) =>
    [...letters].forEach((letter, index) => header.setUint8(offset + index, letter.charCodeAt(0)));
  write(0, 'RIFF');
  header.setUint32(4, file.length - 8, true);
  write(8, 'WAVEfmt ');
  header.setUint32(16, 16, true);
  header.setUint16(20, 1, true);
  header.setUint16(22, 1, true);
  header.setUint32(24, RATE, true);
  header.setUint32(28, RATE * 2, true);
  header.setUint16(32, 2, true);
  header.setUint16(34, 16, true);
  write(36, 'data');
  header.setUint32(40, samples.byteLength, true);
  file.set(new Uint8Array(samples.buffer), HEADER_BYTES);
  return file;
}
