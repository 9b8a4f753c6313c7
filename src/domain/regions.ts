import { plain } from './texts';

/** Every province and state that mail reaches: its code, and its names as customers write them. */
const regions: Record<'CA' | 'US', Record<string, string[]>> = {
  CA: {
    AB: ['Alberta'],
    BC: ['British Columbia', 'Colombie-Britannique'],
    MB: ['Manitoba'],
    NB: ['New Brunswick', 'Nouveau-Brunswick'],
    NL: ['Newfoundland', 'Newfoundland and Labrador', 'Terre-Neuve', 'Terre-Neuve-et-Labrador'],
    NS: ['Nova Scotia', 'Nouvelle-Écosse'],
    NT: ['Northwest Territories', 'Territoires du Nord-Ouest'],
    NU: ['Nunavut'],
    ON: ['Ontario'],
    PE: ['Prince Edward Island', 'PEI', 'Île-du-Prince-Édouard'],
    QC: ['Québec'],
    SK: ['Saskatchewan'],
    YT: ['Yukon'],
  },
  US: {
    AL: ['Alabama'],
    AK: ['Alaska'],
    AS: ['American Samoa'],
    AZ: ['Arizona'],
    AR: ['Arkansas'],
    AA: ['Armed Forces Americas'],
    AE: ['Armed Forces Europe'],
    AP: ['Armed Forces Pacific'],
    CA: ['California'],
    CO: ['Colorado'],
    CT: ['Connecticut'],
    DE: ['Delaware'],
    DC: ['District of Columbia', 'Washington DC'],
    FL: ['Florida'],
    GA: ['Georgia'],
    GU: ['Guam'],
    HI: ['Hawaii'],
    ID: ['Idaho'],
    IL: ['Illinois'],
    IN: ['Indiana'],
    IA: ['Iowa'],
    KS: ['Kansas'],
    KY: ['Kentucky'],
    LA: ['Louisiana'],
    ME: ['Maine'],
    MD: ['Maryland'],
    MA: ['Massachusetts'],
    MI: ['Michigan'],
    MN: ['Minnesota'],
    MS: ['Mississippi'],
    MO: ['Missouri'],
    MT: ['Montana'],
    NE: ['Nebraska'],
    NV: ['Nevada'],
    NH: ['New Hampshire'],
    NJ: ['New Jersey'],
    NM: ['New Mexico'],
    NY: ['New York'],
    NC: ['North Carolina'],
    ND: ['North Dakota'],
    MP: ['Northern Mariana Islands'],
    OH: ['Ohio'],
    OK: ['Oklahoma'],
    OR: ['Oregon'],
    PA: ['Pennsylvania'],
    PR: ['Puerto Rico'],
    RI: ['Rhode Island'],
    SC: ['South Carolina'],
    SD: ['South Dakota'],
    TN: ['Tennessee'],
    TX: ['Texas'],
    UT: ['Utah'],
    VT: ['Vermont'],
    VI: ['Virgin Islands', 'US Virgin Islands'],
    VA: ['Virginia'],
    WA: ['Washington'],
    WV: ['West Virginia'],
    WI: ['Wisconsin'],
    WY: ['Wyoming'],
  },
};

/** Without capitals, accents, hyphens and full stops: "N.Y." is "ny". */
const comparable = (text: string) =>
  plain(text.trim())
    .replace(/\./g, '')
    .replace(/[\s-]+/g, ' ');

const findRegion = (
  typed: string,
  country: string,
  fits: (name: string, text: string) => boolean,
) =>
  Object.entries(regions[country === 'CA' ? 'CA' : 'US']).find(([code, names]) =>
    [code, ...names].some((name) => fits(comparable(name), comparable(typed))),
  )?.[0];

/** The two letters of a province or state that was typed as its code or its name: "QC" for "Quebec". */
export const regionCode = (typed: string, country: string) =>
  findRegion(typed, country, (name, text) => name === text);

/** Whether it can still become a province or state. */
export const beginsRegion = (typed: string, country: string) =>
  findRegion(typed, country, (name, text) => name.startsWith(text)) !== undefined;
