import { InsuredSelectionService } from './insuredSelectionService';
import { API } from '@/services/http/endpoints';
import { HttpClient } from '@/services/http/httpClient';
import { serverRecord } from '@/services/http/serverRecord';
import type { EligiblePerson } from '@/domain/eligibility';
import type { CrossSellItem, CrossSellMeta } from '@/domain/payments';
import type { ServerForm } from '@/domain/serverForm';

const priceFields = {
  travellerId: true,
  provider: true,
  planCode: true,
  coverage: true,
  crossSell: { id: true },
} as const;

const offers = serverRecord<CrossSellItem[]>([
  {
    friendlyId: true,
    order: true,
    provider: true,
    product: true,
    meta: { coverage: true },
    options: [
      {
        insuredPersons: [
          {
            travellerId: true,
            pricing: [
              {
                coverage: true,
                total: true,
                meta: priceFields,
              },
            ],
          },
        ],
      },
    ],
  },
]);

const eligiblePeople = serverRecord<EligiblePerson[]>([
  {
    id: true,
    displayName: true,
    age: true,
    province: true,
    relationship: true,
    isEligible: true,
    isHidden: true,
    isAlreadyCovered: true,
    questionnaires: true,
    messages: true,
  },
]);

const chosenPrices = serverRecord<CrossSellMeta[]>([priceFields]);

/** Converts offers from the server's form, and the prices chosen among them to it. */
export const CrossSellDTO = {
  parseCrossSellInputServiceToCrossSell: offers.toApp,
  parseMetaPropertiesToMetaPropertiesInputService: chosenPrices.toServer,
};

export const EligiblePersonDTO = { parseEligiblePersons: eligiblePeople.toApp };

export const CrossSellService = {
  /** Offers are optional: a reply without any must not stop a purchase. */
  retrieveCrossSells: async (cartId: number) => {
    const { available_cross_sells } = await HttpClient.get<{
      available_cross_sells?: ServerForm<CrossSellItem>[];
    }>(API.GET_CROSS_SELLS(cartId));
    return CrossSellDTO.parseCrossSellInputServiceToCrossSell(available_cross_sells ?? []);
  },
  userEligibilityCrossSell: async (providerId: string, productGroupId: string) => {
    const { persons } = await InsuredSelectionService.userEligibility(providerId, productGroupId);
    return EligiblePersonDTO.parseEligiblePersons(persons);
  },
};
