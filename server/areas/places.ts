/*
 * Answers address searches and nearby places from a fixed table of streets, in the shape that the
 * app expects from a maps service. Autocomplete and geocoding share `search`, so a suggestion sent
 * back as an address finds its street again. The house number is taken from the typed text and
 * passed through, since the table holds none. No route here needs an account.
 */
import type { FastifyInstance } from 'fastify';

/** Streets that the maps service knows; every house number stands in them. */
const streets = `
CA | Main Street | Toronto | ON | M4E 2V6
CA | Queen Street West | Toronto | ON | M5H 2M9
CA | Jump Street | Toronto | ON | M4M 1K2
CA | Bank Street | Ottawa | ON | K1P 5N2
CA | King Street East | Hamilton | ON | L8N 1A1
CA | Dundas Street | London | ON | N6A 1E7
CA | Rue Saint-Jean | Québec | QC | G1R 1P8
CA | Rue Sainte-Catherine Ouest | Montréal | QC | H3G 1M8
CA | Boulevard des Laurentides | Laval | QC | H7G 2T8
CA | Rue Laurier | Gatineau | QC | J8X 3W9
CA | Robson Street | Vancouver | BC | V6B 2B5
CA | Government Street | Victoria | BC | V8W 1X4
CA | Stephen Avenue SW | Calgary | AB | T2P 1G5
CA | Jasper Avenue | Edmonton | AB | T5J 1N9
CA | Portage Avenue | Winnipeg | MB | R3C 0B1
CA | Albert Street | Regina | SK | S4R 2N3
CA | Barrington Street | Halifax | NS | B3J 1Z2
CA | Water Street | St. John’s | NL | A1C 1A1
CA | Franklin Avenue | Yellowknife | NT | X1A 2N4
US | Main Street | Houston | TX | 77002
US | Elm Street | Austin | TX | 78703
US | Broadway | New York | NY | 10012
US | Market Street | San Francisco | CA | 94103
US | Sunset Boulevard | Los Angeles | CA | 90028
US | Michigan Avenue | Chicago | IL | 60611
US | Peachtree Street | Atlanta | GA | 30303
US | Ocean Drive | Miami Beach | FL | 33139
US | Pine Street | Seattle | WA | 98101
US | Beacon Street | Boston | MA | 02108
US | Colfax Avenue | Denver | CO | 80203
US | Washington Street | Phoenix | AZ | 85003
US | Fourth Avenue | Anchorage | AK | 99501
US | Main Street | Flushing | NY | 11354
US | Farrington Highway | Waipahu | HI | 96797
`
  .trim()
  .split('\n')
  .map((row) => {
    // Columns are split at a bar with one space on each side; a row written otherwise would end up
    // with empty fields.
    const [country = '', route = '', city = '', region = '', postal = ''] = row.split(' | ');
    return { country, route, city, region, postal };
  });
type Street = (typeof streets)[number];

/** Where house numbers are like "37-25". */
const citiesWithDashes = ['Flushing', 'Waipahu'];

/**
 * Makes texts comparable: accents are split off and dropped, and anything but letters and digits
 * separates words. "Rue Saint-Jean, Québec" becomes rue, saint, jean, quebec.
 */
const wordsOf = (text: string) =>
  text
    .normalize('NFD')
    .replace(/\p{M}/gu, '')
    .toLowerCase()
    .split(/[^a-z0-9]+/)
    .filter(Boolean);

const countryNames: Partial<Record<string, string>> = { CA: 'Canada', US: 'USA' };

/** Streets that have every word of a text, or a word that begins so, and the house number before them. */
const search = (text: string, components: string) => {
  // The number is optional and must end at a word boundary: "37-25 Main" gives "37-25" and "
  // Main", while "4th Avenue" has no number and stays whole.
  const [, number = '', street = ''] = /^\s*(\d+(?:-\d+)?[a-z]?\b)?(.*)$/i.exec(text) ?? [];
  const asked = wordsOf(street);
  const isMeant = ({ country, ...place }: Street) => {
    // The country's name is added because suggestions end in it: without "USA" among the known
    // words, such a suggestion wouldn't be found by geocoding. The code is left out of the words
    // and is compared with `components` instead.
    const known = wordsOf([...Object.values(place), countryNames[country]].join(' '));
    // All three must hold. "main tor" with "country:ca" finds Main Street in Toronto, as each
    // typed word begins a known one. Empty `components` match no country, so nothing is found.
    return (
      components.toUpperCase().includes(country) &&
      (!number.includes('-') || citiesWithDashes.includes(place.city)) &&
      asked.every((word) => known.some((other) => other.startsWith(word)))
    );
  };
  // `every` is true for an empty list, so without this check a text with just a number would
  // return whole countries of streets.
  return asked.length > 0 ? streets.filter(isMeant).map((place) => ({ number, ...place })) : [];
};

type Query = { Querystring: Partial<Record<string, string>> };

/** Plays the maps service, so that the app can be tried out without a key for the real one. */
export const places = (api: FastifyInstance) => {
  const open = { config: { open: true } };

  api.get<Query>('/maps/api/place/autocomplete/json', open, async ({ query }) => ({
    status: 'OK',
    predictions: search(query.input ?? '', query.components ?? '')
      .slice(0, 5)
      .map(({ number, route, city, region, country }) => ({
        description: `${number} ${route}, ${city}, ${region}, ${countryNames[country]}`.trim(),
      })),
  }));

  // The keys of this object become the `types` of the components, so their names are part of the
  // reply.
  api.get<Query>('/maps/api/geocode/json', open, async ({ query }) => ({
    status: 'OK',
    results: search(query.address ?? '', query.components ?? '').map(
      ({ number, route, city, region, country, postal }) => ({
        address_components: Object.entries({
          street_number: number,
          route,
          locality: city,
          administrative_area_level_1: region,
          country,
          postal_code: postal,
        }).map(([type, short_name]) => ({ types: [type], short_name, long_name: short_name })),
      }),
    ),
  }));

  /** There is always help nearby, wherever the customer is. */
  api.get<Query>('/maps/api/place/nearbysearch/json', open, async ({ query }) => {
    // With "43.7,-79.4" the first hospital is at 43.71, -79.4 and the second at 43.72, -79.41. A
    // missing location counts as 0, 0.
    const [latitude = 0, longitude = 0] = (query.location ?? '').split(',').map(Number);
    return {
      status: 'OK',
      results: ['General Hospital', 'St. Mary’s Hospital', 'Children’s Hospital'].map(
        (name, index) => ({
          name,
          vicinity: `${100 * (index + 1)} Hospital Road`,
          geometry: {
            location: { lat: latitude + 0.01 * (index + 1), lng: longitude - 0.01 * index },
          },
        }),
      ),
    };
  });
};
