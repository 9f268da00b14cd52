/*
 * Readers for place suggestions and for a place's coordinates; suggestions lacking their
 * description, id or formatting are skipped.
 */
import { listOf, needed, number, or, type Read, shape, text } from './readers';

// The answers of the maps provider.

const prediction = shape({
  description: needed(text),
  place_id: needed(text),
  structured_formatting: needed(shape({ main_text: or('', text), secondary_text: text })),
});
export type WirePrediction = Read<typeof prediction>;

export const suggestedPlaces = shape({ predictions: listOf(prediction) });

/**
 * Each level may be absent, so check before reaching the coordinates.
 */
export const placeDetails = shape({
  result: shape({ geometry: shape({ location: shape({ lat: number, lng: number }) }) }),
});
