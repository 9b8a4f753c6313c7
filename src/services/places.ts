import axios from 'axios';
import { settings } from '@/config/settings';
import type { EnteredAddress } from '@/domain/addressEntry';
import { sleep } from '@/domain/sleep';

const geocodeAddress = `${settings.mapsAddress}/maps/api/geocode/json`;
export const GMAP_PLACE_AUTOCOMPLETE_URL = `${settings.mapsAddress}/maps/api/place/autocomplete/json`;
export const GMAP_PLACE_URL = `${settings.mapsAddress}/maps/api/place/nearbysearch/`;
/** Suggestions near the middle of the continent's north come first. */
export const GMAP_PLACE_CA_LAT = '62';
export const GMAP_PLACE_CA_LNG = '-110.0';

type Suggestions = { predictions?: { description: string }[] };
export type GeocodeReply = {
  results?: { address_components?: { types: string[]; short_name: string }[] }[];
};
export type Place = {
  name: string;
  vicinity: string;
  geometry: { location: { lat: number; lng: number } };
};
type Places = { results: Place[]; next_page_token?: string };

/** The maps service isn't the agency's: it hears nothing of the customer but what is asked. */
const ask = async <Reply extends object>(address: string, values: Record<string, string>) => {
  const query = Object.entries(values).map(
    ([name, value]) => `${name}=${encodeURIComponent(value)}`,
  );
  const { data } = await axios.get<Reply | string>(`${address}?${query.join('&')}`);
  if (typeof data !== 'object') throw new Error('The reply of the maps service can’t be read.');
  return data;
};

const askIfPossible = async (values: Record<string, string>) => {
  try {
    return await ask<GeocodeReply>(geocodeAddress, { ...values, key: settings.mapsKey });
  } catch {
    return undefined;
  }
};

export const googlePlaceAutoComplete = ({
  address,
  countryResidence,
}: {
  address: string;
  countryResidence: string;
}) =>
  ask<Suggestions>(GMAP_PLACE_AUTOCOMPLETE_URL, {
    language: 'en',
    location: `${GMAP_PLACE_CA_LAT},${GMAP_PLACE_CA_LNG}`,
    components: countryResidence ? `country:${countryResidence}` : 'country:ca|country:us',
    types: 'geocode',
    input: address,
    key: settings.placesKey,
  });

/** Whole addresses that begin like what was typed. */
export const querySuggestedAddresses = async (countryResidence: string, address: string) => {
  const { predictions } = await googlePlaceAutoComplete({ address, countryResidence });
  if (!predictions) throw new Error('The maps service gave no suggestions.');
  return predictions.map(({ description }) => description);
};

export const googleMapsGeocode = ({ address }: { address: string }, country: string) =>
  askIfPossible({ address, components: `country:${country}` });

export const googleMapsGeocodePlaceId = ({ placeId }: { placeId: string }) =>
  askIfPossible({ place_id: placeId });

/** The address in the first result. A unit that the customer typed counts more than the service's. */
export const readGeocodedAddress = (
  reply: GeocodeReply | undefined,
  unit: string,
): EnteredAddress | undefined => {
  const components = reply?.results?.[0]?.address_components;
  if (!components) return undefined;
  const parts: Partial<Record<string, string>> = Object.fromEntries(
    components.map(({ types, short_name }) => [types[0], short_name]),
  );
  const { street_number = '', route = '', subpremise = '' } = parts;
  return {
    aptNumber: unit || subpremise,
    address: `${street_number} ${route}`.trim(),
    city: parts.locality ?? '',
    province: parts.administrative_area_level_1 ?? '',
    postal: parts.postal_code ?? '',
  };
};

export const removeDuplicateAddresses = <Entry extends { address: string }>(
  entries: readonly Entry[],
) =>
  entries.filter(
    ({ address }, index) => entries.findIndex((other) => other.address === address) === index,
  );

const furtherPages = 2;
/** The service knows a page's token only a moment after it has given it out. */
const pageDelay = 2000;

/** The hospitals within five kilometres. */
export const googlePlaces = async (latitude: number, longitude: number, language: string) => {
  const values = {
    language,
    location: `${latitude},${longitude}`,
    radius: '5000',
    type: 'hospital',
    key: settings.placesKey,
  };
  const search = (more = {}) => ask<Places>(`${GMAP_PLACE_URL}json`, { ...values, ...more });
  const first = await search();
  const results = [...first.results];
  let pagetoken = first.next_page_token;
  for (let page = 0; pagetoken && page < furtherPages; page++) {
    await sleep(pageDelay);
    const next = await search({ pagetoken });
    results.push(...next.results);
    pagetoken = next.next_page_token;
  }
  return { ...first, results };
};
