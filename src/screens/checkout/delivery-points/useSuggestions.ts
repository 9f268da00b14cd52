import { noop } from 'es-toolkit';
import { useEffect, useState } from 'react';
import { Geocoder, type PlaceDetails } from '@/api/places/Geocoder';

const PAUSE = 750;
const MIN_LENGTH = 3;
const MAX_SUGGESTIONS = 5;

/** Places for a text, after a pause in typing. A short text or a failure keeps the earlier ones. */
export function useSuggestions(text: string, country_id: string) {
  const [suggestions, setSuggestions] = useState<PlaceDetails[]>([]);

  useEffect(() => {
    const q = text.trim();
    if (!text) setSuggestions([]);
    if (q.length < MIN_LENGTH) return;

    let isCurrent = true;
    const load = () =>
      Geocoder.findAll({ q, country_id }).then((hits) => {
        if (isCurrent) setSuggestions(hits.slice(0, MAX_SUGGESTIONS).map(({ details }) => details));
      }, noop);
    const timer = setTimeout(load, PAUSE);
    return () => {
      isCurrent = false;
      clearTimeout(timer);
    };
  }, [text, country_id]);

  return suggestions;
}
