import { randomUUID } from 'node:crypto';
import { shopUrl } from '@sandbox/core/addresses';
import type { WebApp } from '@sandbox/core/area';
import type { Call } from '@sandbox/core/call';
import { deviceState } from '@sandbox/core/device';
import { badRequest } from '@sandbox/core/errors';

const TYPES = ['image/jpeg', 'image/png'];
const MAX_BYTES = 5 * 1024 * 1024;
const PATH = '/uploads/pre-owned';

export const uploadedPhotos = deviceState(() => new Map<string, File>());

/** Keeps the pictures of a submission, and gives their addresses. */
export function keepPhotos(call: Call) {
  const files = Object.entries(call.input.raw)
    .filter(([name]) => /^images\[\d+]$/.test(name))
    .map(([name, part]) => (part instanceof File ? part : badRequest(`"${name}" is not a file`)));
  if (files.some(({ type, size }) => !TYPES.includes(type) || size > MAX_BYTES))
    call.refuse(
      'Photos must be JPEG or PNG files of up to 5 MB.',
      'Zdjęcia muszą być plikami JPEG lub PNG do 5 MB.',
    );

  return files.map((file) => {
    const name = randomUUID();
    uploadedPhotos(call.device).set(name, file);
    return shopUrl(`${PATH}/${name}`);
  });
}

export function servePhotos(app: WebApp) {
  app.get(`${PATH}/:name`, async (c) => {
    const file = uploadedPhotos(c.var.device).get(c.req.param('name'));
    return file ? c.body(await file.arrayBuffer(), 200, { 'Content-Type': file.type }) : c.notFound();
  });
}
