import { apiInstance } from '@/api/client/apiInstance';
import { API_ERRORS, errorText } from '@/api/client/errors';
import { photoPicker } from '@/platform/photoPicker/photoPicker';
import type { Photo } from '@/platform/photoPicker/types';
import { recordOf } from '@/utils/data/conversions';
import { parseJson } from '@/utils/data/json';
import type { SellValues } from './sellForm';

/** Far longer than other requests get: eight full-size photos may travel over a mobile network. */
const UPLOAD_TIMEOUT_MS = 180_000;

const SENT_FIELDS = [
  'name',
  'description',
  'category',
  'designer',
  'size',
  'color',
  'condition',
  'measurements',
  'composition',
  'source',
  'price',
] as const;

type Answer = Pick<XMLHttpRequest, 'status' | 'statusText' | 'responseText'>;

/** The text parts of the body, in their order. */
export const textParts = (values: SellValues) =>
  SENT_FIELDS.flatMap((field): [string, string][] => {
    const value = values[field];
    if (value === undefined) return [];
    if (typeof value === 'string') return [[field, value]];
    const members = 'id' in value ? { id: value.id } : value;
    return Object.entries(members).map(([member, part]) => [`${field}[${member}]`, String(part)]);
  });

/** Why the server did not take the item; nothing when it did. */
export function failureOf({ status, statusText, responseText }: Answer) {
  const body = parseJson(responseText);
  if (!body) return 'Empty response';
  const { message, error } = recordOf(body);
  if (status >= 200 && status < 300) return error ? errorText(error === true ? message : error) : undefined;
  return errorText(message || error || statusText || API_ERRORS.unknownError);
}

/** A phone's XMLHttpRequest streams the files from their addresses. */
const post = (url: string, body: FormData) =>
  new Promise<Answer>((resolve, reject) => {
    const request = new XMLHttpRequest();
    request.open('POST', url);
    request.timeout = UPLOAD_TIMEOUT_MS;
    for (const [name, value] of Object.entries(apiInstance.getHeaders())) {
      // The request names the multipart type itself, together with its boundary.
      if (name.toLowerCase() !== 'content-type') request.setRequestHeader(name, value);
    }
    request.onload = () => resolve(request);
    request.onerror = request.ontimeout = () => reject('alerts.general_error');
    request.send(body);
  });

/** Rejects with the text to show, or its key. */
export async function uploadItem(values: SellValues, photos: readonly Photo[]) {
  const body = new FormData();
  for (const [name, value] of textParts(values)) body.append(name, value);
  for (const [index, photo] of photos.entries()) await photoPicker.attach(body, `images[${index}]`, photo);

  const failure = failureOf(await post(`${apiInstance._getBaseURL()}/psrSellProduct`, body));
  if (failure) throw failure;
}
