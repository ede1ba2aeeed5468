import type { Clock } from './clock';
import type { Ids } from './createIds';
import type { Person } from './people';

interface Upload {
  id: string;
  /** Where it is kept; the last part is the file's name. */
  key: string;
  userId: string;
  folder: string;
  type: string;
  bytes: ArrayBuffer;
  uploadedAt: number;
}

const extensions: Record<string, string> = {
  'image/jpeg': 'jpg',
  'image/png': 'png',
  'application/pdf': 'pdf',
};

/**
 * "imagePassportfrontjpeg" of type "image/jpeg" is kept as "imagePassportfront.jpg": papers open by their
 * extension.
 */
function nameOf({ name, type }: File) {
  if (/\.\w{2,5}$/.test(name)) return name;
  const extension = extensions[type] ?? type.split('/').pop() ?? 'bin';
  return `${name.replace(/(jpe?g|png|pdf)$/i, '') || 'file'}.${extension}`;
}

/** Files that users have sent. */
export function createUploads(clock: Clock, ids: Ids) {
  const uploads: Upload[] = [];

  const add = (user: Person, folder: string, type: string, name: string, bytes: ArrayBuffer) => {
    const id = ids.next('upload');
    const key = `uploads/${id}/${name}`;
    const upload: Upload = { id, key, userId: user.userId, folder, type, bytes, uploadedAt: clock.now() };
    uploads.push(upload);
    return upload;
  };

  return {
    async keep(user: Person, folder: string, file: File) {
      return add(user, folder, file.type, nameOf(file), await file.arrayBuffer());
    },
    /** A photo whose bytes are still to be sent to its address. */
    expect: (user: Person, folder: string, name: string) =>
      add(user, folder, 'image/jpeg', name, new ArrayBuffer(0)),
    of: (user: Person, folder: string) =>
      uploads.filter((upload) => upload.userId === user.userId && upload.folder === folder),
    byKey: (key: string) => uploads.find((upload) => upload.key === key),
    remove(user: Person, id: string) {
      const index = uploads.findIndex((upload) => upload.id === id && upload.userId === user.userId);
      if (index >= 0) uploads.splice(index, 1);
    },
  };
}
