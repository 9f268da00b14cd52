/*
 * Picks pictures through a hidden file input and hands them on as object URLs, which `attach`
 * later fetches back into a blob for the upload.
 */
import { listen } from '@/platform/browser/listen';
import type { Photo, PhotoPicker } from './types';

const toPhoto = (file: File): Photo => ({
  uri: URL.createObjectURL(file),
  fileName: file.name,
  type: file.type,
  fileSize: file.size,
});

export const photoPicker: PhotoPicker = {
  pick: (limit) =>
    new Promise((resolve) => {
      const input = document.createElement('input');
      Object.assign(input, {
        type: 'file',
        accept: 'image/*',
        multiple: limit > 1,
        hidden: true,
      });
      const finish = () => {
        input.remove();
        // `accept` is only a hint to the file dialog, so the types are checked again.
        const pictures = Array.from(input.files ?? []).filter(({ type }) => type.startsWith('image/'));
        resolve(pictures.slice(0, limit).map(toPhoto));
      };
      // Cancelling leaves no files, so the same handler resolves with an empty list.
      listen(input, { change: finish, cancel: finish });
      document.body.append(input);
      input.click();
    }),

  async attach(body, field, { uri, fileName }) {
    body.append(field, await (await fetch(uri)).blob(), fileName);
  },
};
