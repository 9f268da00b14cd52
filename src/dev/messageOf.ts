/** The text of anything thrown. An SDK's errors are plain records with a `message`. */
export function messageOf(failure: unknown, fallback = 'Unknown error') {
  const isRecord = typeof failure === 'object' && failure !== null && 'message' in failure;
  return String((isRecord ? failure.message : failure) ?? '') || fallback;
}
