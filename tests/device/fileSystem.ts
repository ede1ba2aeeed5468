/*
 * Stands in for the phone's file system with one map in memory. Directory and File hold only a
 * path and look it up on each call, so two objects with the same path see the same content.
 * Folders have no entry of their own and are just the beginnings of paths.
 */
import type { UploadOptions } from 'expo-file-system';

/** The phone's files by their paths, as `expo-file-system` shows them. */
export const storedFiles = new Map<string, Uint8Array>();

type Place = string | { uri: string };

const join = (places: Place[]) =>
  places.map((place) => (typeof place === 'string' ? place : place.uri)).join('/');

export const Paths = { document: { uri: 'file:///documents' }, cache: { uri: 'file:///cache' } };

export const UploadType = { BINARY_CONTENT: 0, MULTIPART: 1 };

export class Directory {
  uri: string;

  constructor(...places: Place[]) {
    this.uri = join(places);
  }

  /**
   * A folder exists only while a file lies under it, so create has nothing to do.
   */
  get exists() {
    return this.files.length > 0;
  }

  create() {}

  delete() {
    this.files.forEach((uri) => storedFiles.delete(uri));
  }

  /**
   * The slash at the end keeps "/a" from also matching files in "/ab".
   */
  private get files() {
    return [...storedFiles.keys()].filter((uri) => uri.startsWith(`${this.uri}/`));
  }
}

export class File {
  uri: string;
  parentDirectory = { create: () => undefined };

  constructor(...places: Place[]) {
    this.uri = join(places);
    if (/[[\]|^]/.test(this.uri)) throw new Error(`Illegal character in path: ${this.uri}`);
  }

  get exists() {
    return storedFiles.has(this.uri);
  }

  get name() {
    return this.uri.slice(this.uri.lastIndexOf('/') + 1);
  }

  get contentUri() {
    return this.uri.replace('file:', 'content:');
  }

  get type() {
    return this.uri.endsWith('.pdf') ? 'application/pdf' : null;
  }

  async bytes() {
    return storedFiles.get(this.uri);
  }

  write(bytes: Uint8Array) {
    storedFiles.set(this.uri, bytes);
  }

  /**
   * Sends the bytes as a form, under the decoded name: "my%20pass.pdf" arrives as "my pass.pdf". A
   * missing file is sent empty.
   */
  async upload(url: string, { fieldName = 'file', mimeType, headers, signal }: UploadOptions) {
    const body = new FormData();
    body.append(
      fieldName,
      new Blob([new Uint8Array((await this.bytes()) ?? [])], { type: mimeType }),
      decodeURIComponent(this.name),
    );
    const response = await fetch(url, { method: 'POST', headers, signal, body });
    return { status: response.status, headers: {}, body: await response.text() };
  }

  async copy(target: Directory | File) {
    storedFiles.set(
      target instanceof File ? target.uri : join([target, this.name]),
      (await this.bytes()) ?? new Uint8Array(),
    );
  }

  /**
   * The new name is encoded before it joins the path. Since move awaits nothing, the uri has
   * already changed when rename returns.
   */
  rename(name: string) {
    if (name === '' || name.includes('/')) throw new Error('child name must be a single path segment');
    void this.move(new File(this.uri.slice(0, this.uri.lastIndexOf('/')), encodeURIComponent(name)));
  }

  async move(target: File) {
    storedFiles.set(target.uri, storedFiles.get(this.uri) ?? new Uint8Array());
    storedFiles.delete(this.uri);
    this.uri = target.uri;
  }

  delete() {
    storedFiles.delete(this.uri);
  }
}
