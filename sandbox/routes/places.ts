/*
 * Answers place searches and place details over HTTP from a fixed list of towns and streets. The
 * list is built once, on first use, and both endpoints read it, so an id handed out by a search
 * can be looked up by the details call. Refusals and empty results are told by the status field of
 * the body.
 */
import { seededRandom } from '@sandbox/catalogue/random';
import { defineArea } from '@sandbox/core/area';
import { streetNames, towns } from '@sandbox/data/towns';
import { deburr, once } from 'es-toolkit';

const KEY = 'sandbox-maps-key';
const COUNTRY_NAMES = ['poland', 'polska'];
const MAX_PREDICTIONS = 5;

/**
 * Accents and case are dropped and digits ignored, so "Kraków 12" gives only "krakow". match
 * returns null when there are no letters, hence the empty list.
 */
const wordsOf = (text: string): string[] =>
  deburr(text)
    .toLowerCase()
    .match(/[a-z]+/g) ?? [];

/** Each town, then its streets. */
const allPlaces = once(() =>
  towns.flatMap(({ code, name, latitude, longitude }) => [
    { id: code, names: [name], location: { lat: latitude, lng: longitude } },
    ...streetNames.map((street, index) => {
      // The seed is the town's code with the street, so a street keeps its place between runs.
      const random = seededRandom(code + street);
      // With next() between 0 and 1 this stays within 0.01 of a degree either way. Each call draws
      // a new number, so latitude and longitude shift separately.
      const offset = () => (random.next() - 0.5) * 0.02;
      return {
        id: `${code}-${index}`,
        names: [street, name],
        location: { lat: latitude + offset(), lng: longitude + offset() },
      };
    }),
  ]),
);

/** House numbers and the country's name do not narrow the search. */
function search(input: string) {
  const typed = wordsOf(input).filter((word) => !COUNTRY_NAMES.includes(word));
  // every() is true for an empty list, so without this line a search for "12" or "Polska" would
  // match all places.
  if (typed.length === 0) return [];
  return allPlaces().filter(({ names }) => {
    const words = wordsOf(names.join(' '));
    // Words match from their start and in any order: for "Nowa" in "Kraków", "krak no" matches and
    // "rak" does not.
    return typed.every((start) => words.some((word) => word.startsWith(start)));
  });
}

/** The maps provider's place search, which knows Poland alone. */
export const places = defineArea({
  web(app) {
    app.get('/maps/api/place/autocomplete/json', (c) => {
      const { input = '', language, components = 'country:PL', key } = c.req.query();
      if (key !== KEY) return c.json({ status: 'REQUEST_DENIED', predictions: [] });
      // The filter keeps the order of the list, so a matching town comes before its streets when
      // the result is cut to five.
      const found = components === 'country:PL' ? search(input).slice(0, MAX_PREDICTIONS) : [];
      const predictions = found.map(({ id, names }) => {
        // A street gives "Nowa" as the main text and "Kraków, Poland" as the secondary one; a town
        // has just the country as its second.
        const parts = [...names, language === 'pl' ? 'Polska' : 'Poland'];
        return {
          place_id: id,
          description: parts.join(', '),
          structured_formatting: { main_text: parts[0], secondary_text: parts.slice(1).join(', ') },
        };
      });
      return c.json({ status: found.length > 0 ? 'OK' : 'ZERO_RESULTS', predictions });
    });

    app.get('/maps/api/place/details/json', (c) => {
      const { place_id, key } = c.req.query();
      if (key !== KEY) return c.json({ status: 'REQUEST_DENIED' });
      const place = allPlaces().find(({ id }) => id === place_id);
      return c.json(
        place
          ? { status: 'OK', result: { geometry: { location: place.location } } }
          : { status: 'NOT_FOUND' },
      );
    });
  },
});
