import { useEffect, useRef, useState } from 'react';
import {
  isCompleteAddress,
  readAddress,
  splitUnit,
  toAddressRecord,
  type AddressDraft,
  type AddressField,
} from '@/domain/addressEntry';
import { sleep } from '@/domain/sleep';
import { explainSilence, showUnreachable } from '@/services/http/httpClient';
import { googleMapsGeocode, querySuggestedAddresses, readGeocodedAddress } from '@/services/places';

/** The debounce of the address search. */
const searchDelay = 800;

type Found = {
  /** What was looked up, and the unit that stood before it. */
  typed: string;
  unit: string;
  suggestions: string[];
};

type Entry = {
  /** What the search field holds: a search, or the address once it is complete. */
  text: string;
  draft?: AddressDraft;
};

/** An address being entered: searched on the front of the form, in separate fields on its back. */
export const useAddressEntry = (country: string, entered?: AddressDraft) => {
  const entryOf = (address?: AddressDraft): Entry => ({
    text: isCompleteAddress(address, country) ? toAddressRecord(address, country).fullAddress : '',
    draft: address,
  });
  const [side, setSide] = useState<'front' | 'back'>('front');
  const [{ text, draft }, setEntry] = useState(() => entryOf(entered));
  const [found, setFound] = useState<Found>();

  // Every action starts a new step, and replies to earlier steps are ignored.
  const latest = useRef<unknown>(undefined);
  const begin = (step: unknown = {}) => {
    latest.current = step;
    return () => step === latest.current;
  };
  useEffect(
    () => () => {
      latest.current = undefined;
    },
    [],
  );

  const turnTo = (next: typeof side) => {
    begin();
    setSide(next);
  };
  const take = (address: AddressDraft) => {
    setEntry(entryOf(address));
    turnTo('back');
  };

  return {
    side,
    text,
    draft,
    found,
    turnTo,
    search: async (typed: string) => {
      const isLatest = begin();
      setEntry((entry) => ({ ...entry, text: typed }));
      if (typed.length < 4) {
        setFound(undefined);
        return;
      }
      const asked = typed.trim();
      const { unit, street } = splitUnit(asked);
      // In Queens and Hawaii, "37-25 Main" is a house number.
      const lookups = country === 'US' && unit ? [asked, street] : [street];
      // What was suggested before can be tapped until the next suggestions come.
      setFound((before) => before && { ...before, unit });
      if (typed.length < 5 || !asked || asked === found?.typed) return;
      await sleep(searchDelay);
      if (!isLatest()) return;
      try {
        const lists = await Promise.all(
          lookups.map((text) => querySuggestedAddresses(country, text)),
        );
        if (isLatest()) setFound({ typed: asked, unit, suggestions: [...new Set(lists.flat())] });
      } catch (error) {
        // The customer types on, or fills in the fields.
        if (isLatest()) explainSilence(error);
      }
    },
    choose: async (suggestion: string) => {
      // A house number that was found whole holds what looks like a unit.
      const unit = found && !suggestion.startsWith(`${found.unit}-`) ? found.unit : '';
      // Tapping it again for the same unit is no new step: on a slow line, the reply to the first tap comes sooner.
      const isLatest = begin([unit, suggestion].join());
      // The address chosen before goes, so the button waits for this one.
      setEntry({ text: suggestion });
      const reply = await googleMapsGeocode({ address: suggestion }, country);
      const address = readGeocodedAddress(reply, unit);
      if (!isLatest()) return;
      if (!reply) showUnreachable();
      if (address) take(address);
    },
    take,
    change: (field: AddressField, typed: string) =>
      // A phone may fill in several fields at once.
      setEntry((entry) => entryOf({ ...entry.draft, [field]: readAddress[field](typed, country) })),
    clear: () => {
      begin();
      setEntry({ text: '' });
    },
  };
};

export type AddressEntry = ReturnType<typeof useAddressEntry>;
