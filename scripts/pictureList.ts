/** Every picture under its file name: what it shows, in which colours, at which size on the screen. */
import { colors } from '../src/presentation/theme/colors';
import {
  button,
  emoji,
  glyph,
  lettering,
  mark,
  scene,
  seeThrough,
  shape,
  sign,
  thing,
  together,
  turned,
  wordMark,
  type Art,
  type Picture,
} from './drawing';

const { pink, keppel, downy, monza, mySin, white, greyXDark, greyDark, stormGray, darkBlue } =
  colors;
const life = colors.cosmos;
const travel = colors.amazon;
const property = colors.lightXYellow;

const added = mark('plus', keppel);
const renewed = mark('arrows-clockwise', keppel);
const approved = mark('check', keppel);
const cancelled = mark('x', pink);
const interrupted = mark('pause', mySin);
const forever = mark('infinity', keppel);
const dated = mark('calendar-blank', pink);

const faded = (picture: Picture): Picture => ({ ...picture, faded: true });

/** The icon set's own hospital looks like a floppy disk at these sizes. */
const hospital = shape(
  32,
  32,
  `<path fill="#D3DEEA" d="M2 13h28v17H2z"/><path fill="#F4F8FB" d="M8 5h16v25H8z"/><path fill="#9DB4C8" d="M7 4h18v2H7z"/>
  <path fill="#F8312F" d="M14.5 8h3v2.5H20v3h-2.5V16h-3v-2.5H12v-3h2.5z"/>
  <path fill="#00A6ED" d="M4 16h2.5v3H4zm0 5.5h2.5v3H4zM25.5 16H28v3h-2.5zm0 5.5H28v3h-2.5zM10.5 19H13v3h-2.5zM19 19h2.5v3H19z"/>
  <path fill="#636A7B" d="M13.5 24h5v6h-5z"/><path fill="#5EAF5A" d="M1 29.5h30V31H1z"/>`,
);
const twoPeople = together([emoji('woman'), [0, 4, 60, 92]], [emoji('man'), [42, 8, 58, 88]]);

const flagOfCanada = `<path fill="#fff" d="M0 0h40v30H0z"/><path fill="#D80621" d="M0 0h9v30H0zM31 0h9v30h-9z"/>
  <path fill="#D80621" transform="translate(-4.7 5) scale(.00515)" d="M4890 4430l-45-863a95 95 0 0 1 111-98l859 151-116-320a65 65 0 0 1 20-73l941-762-212-99a65 65 0 0 1-34-79l186-572-542 115a65 65 0 0 1-73-38l-105-247-423 454a65 65 0 0 1-111-57l204-1052-327 189a65 65 0 0 1-91-27l-332-652-332 652a65 65 0 0 1-91 27l-327-189 204 1052a65 65 0 0 1-111 57l-423-454-105 247a65 65 0 0 1-73 38l-542-115 186 572a65 65 0 0 1-34 79l-212 99 941 762a65 65 0 0 1 20 73l-116 320 859-151a95 95 0 0 1 111 98l-45 863z"/>`;
const stars = Array.from({ length: 9 }, (_, row) =>
  Array.from(
    { length: row % 2 ? 5 : 6 },
    (__, column) =>
      `<circle cx="${1.5 + column * 2.8 + (row % 2) * 1.4}" cy="${1.7 + row * 1.6}" r=".55"/>`,
  ).join(''),
).join('');
const flagOfTheUnitedStates = `<path fill="#fff" d="M0 0h40v30H0z"/><path stroke="#B22234" stroke-width="2.31" d="${Array.from(
  { length: 7 },
  (_, stripe) => `M0 ${1.155 + stripe * 4.62}h40`,
).join('')}"/><path fill="#3C3B6E" d="M0 0h17v16.2H0z"/><g fill="#fff">${stars}</g>`;
const flag = (drawing: string): Picture => ({
  width: 40,
  height: 30,
  layers: [
    [
      shape(
        40,
        30,
        `<clipPath id="c"><rect width="40" height="30" rx="3"/></clipPath><g clip-path="url(#c)">${drawing}</g>`,
      ),
    ],
  ],
});

const fourColourG = (() => {
  const wedges = [
    ['#EA4335', 'M128 128L10 40V0H256V60Z'],
    ['#FBBC05', 'M128 128L10 40V205Z'],
    ['#34A853', 'M128 128L10 205V256H190V200Z'],
    ['#4285F4', 'M100 100H256V256H196V200L128 140Z'],
  ];
  return shape(
    208,
    208,
    `<g transform="translate(-24 -24)"><clipPath id="g"><path d="M228 128a100 100 0 1 1-22.86-63.64a12 12 0 0 1-18.51 15.28A76 76 0 1 0 203.05 140H128a12 12 0 0 1 0-24h88a12 12 0 0 1 12 12"/></clipPath><g clip-path="url(#g)">${wedges
      .map(([color, path]) => `<path fill="${color}" d="${path}"/>`)
      .join('')}</g></g>`,
  );
})();

const tick = (name: string, color: string) => sign(name, color, 36);

export const icons: Record<string, Picture> = {
  'accident-insurance': scene(life, 'adhesive-bandage', mark('first-aid', pink)),
  accident: thing('crutch'),
  'add-pink': sign('plus-circle-fill', pink),
  'addon-baggage': thing('luggage', added),
  'addon-trip-canint': thing('airplane-departure', cancelled),
  'addon-trip-int': thing('airplane-arrival', interrupted),
  'advance-care': thing('money-with-wings'),
  'ambulance-service': thing('ambulance', approved),
  'ambulance-services': thing('ambulance'),
  ambulance: thing('ambulance'),
  'android-logo': sign('android-logo-fill', colors.seaGreen),
  'apple-logo': sign('apple-logo-fill', colors.black, 30),
  apple: sign('apple-logo-fill', colors.black, 30),
  archived: sign('archive', greyDark),
  'arrow-down-pink': sign('caret-down-bold', pink, 16, 8),
  'arrow-left': sign('arrow-left', greyXDark, 25, 20),
  'arrow-right': sign('arrow-right', greyXDark, 25, 20),
  'arrow-up-pink': sign('caret-up-bold', pink, 16, 8),
  'attention-teal': sign('warning-circle', keppel, 40),
  'attn-lg': sign('warning-circle', greyDark, 60),
  'attn-pink-lg': sign('warning-circle', pink, 60),
  'auto-renew': thing('calendar', renewed),
  'auto-renew-2': sign('arrows-clockwise', keppel),
  baggage: thing('luggage'),
  beneficiary: thing('people-hugging'),
  'calendar-single': sign('calendar-blank', pink),
  calendar: sign('calendar-dots', pink),
  'call-claim': sign('phone', pink),
  'cancellation-interruption': thing('airplane-departure', cancelled),
  'cancer-insurance': scene(life, 'reminder-ribbon'),
  'cc-generic': thing('credit-card'),
  chat: sign('chat-circle-dots', pink),
  'check-disabled-green': faded(tick('check-circle-fill', keppel)),
  'check-green': tick('check-circle-fill', keppel),
  // With a margin, so that it stays inside the round box that it is laid over.
  'check-pink': { width: 18, height: 18, layers: [[glyph('check-bold', pink), [18, 18, 64, 64]]] },
  'check-round-light': tick('check-circle-fill', colors.illusion),
  'check-round': tick('check-circle-fill', pink),
  'check-square': tick('check-square-fill', pink),
  'check-square-green': tick('check-square-fill', keppel),
  check: sign('check-bold', pink, 18),
  'circle-add-1color': sign('plus-circle', greyXDark),
  'circle-add-pink': sign('plus-circle', pink),
  'circle-check-stroke-thick': sign('check-circle-bold', keppel),
  'circle-check-stroke': sign('check-circle', keppel),
  'circle-check': sign('check-circle-fill', white),
  'circle-warning': sign('warning-circle-fill', white),
  'circle-x-stroke': sign('x-circle', pink),
  'claim-grey': sign('clipboard-text', stormGray),
  claim: sign('clipboard-text', pink),
  close: sign('x-bold', stormGray, 24),
  'coming-soon': thing('hourglass-not-done'),
  'compassionate-living': thing('heart-hands'),
  'conditions-covered': thing('clipboard', approved),
  'connect-agent': button('headset-bold', keppel, white, 28),
  'contact-velko': sign('headset', pink),
  copy: sign('copy', pink),
  'copy-link': sign('link', greyDark),
  'country-map': thing('world-map'),
  couple: thing(twoPeople),
  coupon: thing('admission-tickets'),
  'covid-usa': thing('microbe', approved),
  'covid-virus': thing('microbe'),
  covid: scene(travel, 'microbe', mark('shield-check', keppel)),
  'credit-card-green': sign('credit-card', keppel, 28, 14),
  'credit-card': sign('credit-card', greyXDark, 42, 20),
  'critical-illness': scene(life, 'anatomical-heart', mark('heartbeat', pink)),
  'dates-arrow': {
    width: 50,
    height: 20,
    layers: [
      [
        shape(
          50,
          20,
          `<path fill="none" stroke="${greyDark}" stroke-width="1.5" stroke-linecap="round" stroke-linejoin="round" d="M2 10h46M41 3l7 7-7 7"/>`,
        ),
      ],
    ],
  },
  'daycare-benefit': thing('teddy-bear'),
  'delete-account-request': {
    width: 105,
    height: 85,
    layers: [
      [emoji('bust-in-silhouette'), [12, 0, 76, 92]],
      [cancelled, [58, 54, 36, 46]],
    ],
  },
  doc: sign('file-text', pink),
  'down-arrow-white': sign('caret-down-bold', white, 16, 8),
  'down-arrow': sign('caret-down-bold', greyDark, 16, 8),
  download: sign('download-simple', pink),
  earn: thing('money-bag'),
  'edit-green': sign('pencil-simple', keppel),
  'edit-pink': sign('pencil-simple', pink),
  edit: sign('pencil-simple', greyXDark),
  'education-benefit': thing('graduation-cap'),
  'education-center': thing('school'),
  'effortless-snap': thing('ok-hand'),
  ellipsis: sign('dots-three-bold', greyDark),
  email: sign('envelope-simple', pink, 30),
  'emergency-911': thing('sos-button'),
  'emergency-air': thing('helicopter'),
  'emergency-evacuation': thing('helicopter', mark('first-aid', pink)),
  emergency: sign('siren', pink),
  'emoji-grin': thing('grinning-face-with-big-eyes'),
  eyes: sign('eye', greyDark, 26, 18),
  facebook: sign('facebook-logo-fill', colors.facebookBlue, 30),
  'facebook-v2': sign('facebook-logo-fill', colors.facebookBlue, 30),
  'female-button': scene(life, 'woman', undefined, 123),
  fire: thing('fire-engine'),
  'flag-ca': flag(flagOfCanada),
  'flag-us': flag(flagOfTheUnitedStates),
  flag: sign('flag', pink),
  'gift-pink': sign('gift', pink),
  gift: thing('wrapped-gift'),
  'google-v2': { width: 30, height: 30, layers: [[fourColourG]] },
  'push-opt-in': thing('bell'),
  gplus: { width: 30, height: 30, layers: [[fourColourG]] },
  'green-tick': sign('check-bold', keppel, 18),
  'group-grey': sign('users-three', stormGray),
  group: sign('users-three', pink),
  'hamburger-nobg': sign('list', white),
  hamburger: sign('list', greyDark),
  'hand-white': sign('hand-waving', white),
  height: thing('straight-ruler'),
  'help-center': thing('ring-buoy'),
  'home-life-insurance': thing('house', mark('heart', pink)),
  'home-vehicle': thing('house', mark('wheelchair', keppel)),
  'hospital-cash-disabled': scene(life, hospital, mark('currency-dollar', keppel)),
  'hospital-services': thing(hospital),
  'icon-hospital-cash-upsell': thing(hospital, mark('currency-dollar', keppel)),
  'income-protection-disabled': scene(life, 'money-bag', mark('shield-check', keppel)),
  info: sign('info', pink),
  invalid: sign('x-circle-fill', monza),
  'kid-insurance': scene(life, 'teddy-bear', mark('heart', pink)),
  language: sign('globe', greyXDark, 22),
  'leaving-usaus': thing('statue-of-liberty'),
  'life-insurance': scene(life, 'red-heart', mark('shield-check', keppel)),
  lock: sign('lock-simple', keppel),
  logout: sign('sign-out', pink),
  mail: sign('envelope', greyDark),
  'mail-v2': sign('envelope-open', pink),
  'male-button': scene(travel, 'man', undefined, 123),
  'marker-health-android': thing(hospital, mark('map-pin', pink)),
  'marker-health': thing(hospital, mark('map-pin', pink)),
  marker: sign('map-pin-fill', pink, 40),
  'medical-directory': thing('stethoscope'),
  'medical-faq': thing('stethoscope', mark('question', pink)),
  message: sign('chat-text', pink),
  'mobility-insurance': thing('automobile'),
  'multiple-events': thing('spiral-calendar', added),
  'multi-trip-auto-renew': thing('globe-showing-americas', renewed),
  'multi-trip-baggage': thing('luggage', approved),
  'multi-trip-buy-travel-insurance': thing('shopping-cart'),
  'multi-trip-calendar': thing('spiral-calendar'),
  'multi-trip-deductible': thing('coin'),
  'multitrip-disabled-v2': faded(scene(travel, 'globe-showing-americas')),
  'multitrip-disabled': faded(thing('globe-showing-americas')),
  'multi-trip-emergency': thing('ambulance'),
  'multi-trip-get-quote': thing('receipt'),
  'multi-trip-life-insurance': thing('red-heart'),
  'multi-trip-medical': thing('stethoscope'),
  'multi-trip-negative': thing('globe-showing-americas', cancelled),
  'multitrip-v2': scene(travel, 'globe-showing-americas', mark('airplane-tilt', pink)),
  'multitrip-white': sign('globe-hemisphere-west', white, 40),
  multitrip: thing('globe-showing-americas', mark('airplane-tilt', pink)),
  'my-policies-grey': sign('files', stormGray),
  'my-policies-pink': sign('files', pink),
  'no-thanks-arrow': sign('arrow-right', pink, 24),
  'nonsmoker-button': scene(travel, 'no-smoking', undefined, 123),
  notification: sign('bell', pink),
  'optional-bedbug': thing('beetle'),
  'optional-coverages': thing('umbrella', added),
  'optional-earthquake': thing('derelict-house'),
  'optional-water': thing('droplet'),
  'optional-pet': thing('paw-prints'),
  'onboarding-check': sign('check-circle-fill', keppel, 40),
  'passport-disabled': faded(thing('passport-control')),
  passport: scene(travel, 'passport-control'),
  'payment-add': sign('plus-circle', pink),
  'payment-nav': sign('credit-card', pink),
  payment: thing('credit-card'),
  'pdf-pink': sign('file-pdf', pink),
  pdf: sign('file-pdf', greyDark),
  'pink-eyes': sign('eye', pink, 26, 18),
  'plan-accidental-damages': thing('collision'),
  'plan-critical-illness': thing('anatomical-heart'),
  'plan-emergency-transportation': thing('ambulance'),
  'plan-hospital-expenses': thing(hospital),
  'plan-fire-lightning': thing('fire'),
  'plan-personal-liability': thing('balance-scale'),
  'plan-plumbing-heating': thing('shower'),
  'plan-theft-vandalism': thing('locked'),
  'plan-travel-medical': thing('airplane', mark('first-aid', pink)),
  'plan-tutoring': thing('books'),
  'plus-green': sign('plus-bold', keppel, 18),
  'plus-pink': sign('plus-bold', pink, 18),
  police: thing('police-car'),
  policy: sign('shield-check', pink),
  'prescription-drug-plan': thing('pill'),
  profile: sign('user-circle', pink),
  'property-insurance': thing('house-with-garden'),
  question: sign('question', pink),
  'questions-fail': thing('clipboard', cancelled),
  'questions-ok': thing('clipboard', approved),
  'reach-us': sign('phone-call', pink),
  'rehabilitation-benefit': thing('crutch'),
  'renew-light': sign('arrows-clockwise', colors.illusion),
  'rental-car-disabled': faded(thing('automobile', mark('key', keppel))),
  'rental-car': thing('automobile', mark('key', keppel)),
  'repatriation-benefit': thing('airplane-arrival'),
  repatriation: thing('airplane-arrival', mark('house-simple', keppel)),
  'retraining-benefit': thing('laptop'),
  'return-children-pets': thing('dog-face', mark('house-simple', keppel)),
  'return-children': thing('child', mark('house-simple', keppel)),
  'reunion-plan': thing('people-hugging', mark('airplane-tilt', keppel)),
  reverse: sign('arrow-counter-clockwise', pink, 20),
  round: sign('circle', pink),
  'sand-timer': thing('hourglass-not-done'),
  search: sign('magnifying-glass', greyDark, 20),
  settings: sign('gear-six', greyDark),
  'shadow-alert': thing('warning'),
  'shadow-clock': thing('alarm-clock'),
  'shadow-doc': thing('page-facing-up'),
  'shadow-emer-coverage': thing('ambulance', approved),
  'shadow-heart': thing('red-heart'),
  'shadow-hospital': thing(hospital),
  'shadow-mail': thing('envelope'),
  'shadow-meds': thing('pill'),
  'shadow-plane': thing('airplane'),
  'shadow-wallet': thing('dollar-banknote'),
  'share-policy': sign('share-network', pink),
  'shield-lock': thing('shield', mark('lock-simple', keppel)),
  'single-trip-disabled-v2': faded(scene(travel, 'airplane')),
  'single-trip-v2': scene(travel, 'airplane'),
  'single-trip': thing('airplane'),
  'smiling-phone': thing('mobile-phone', mark('smiley', mySin)),
  'smoker-button': scene(life, 'cigarette', undefined, 123),
  'takeoff-ok': thing('airplane-departure', approved),
  'tick-green': sign('check-bold', keppel, 18),
  'topup-disabled-v2': faded(scene(travel, 'luggage', added)),
  'topup-disabled': faded(thing('luggage', added)),
  'topup-v2': scene(travel, 'luggage', added),
  topup: thing('luggage', added),
  'trash-sm': sign('trash', pink, 20),
  trash: sign('trash', greyDark),
  'travel-check': thing('airplane', approved),
  'travel-insurance': thing('luggage'),
  'travel-medical-plan': thing('stethoscope', mark('airplane-tilt', pink)),
  'travel-medical': thing('stethoscope', mark('airplane-tilt', pink)),
  'triangle-warning': sign('warning-fill', white),
  'trip-cancel': thing('ticket', cancelled),
  'trip-cancellation-plan': thing('ticket', cancelled),
  'trip-int': thing('airplane-arrival', interrupted),
  'trip-interruption': thing('airplane-arrival', interrupted),
  'trip-protection-home': thing('beach-with-umbrella'),
  'trip-protection-plan': thing('beach-with-umbrella', approved),
  'trip-protection': thing('beach-with-umbrella', mark('shield-check', keppel)),
  'tripcant-disabled-v2': faded(scene(travel, 'ticket', cancelled)),
  'tripcant-v2': scene(travel, 'ticket', cancelled),
  'unlimited-trips': thing('airplane', forever),
  'view-policy': sign('eye', pink),
  'wedge-down': sign('caret-down-fill', greyDark, 16, 10),
  'wedge-right': sign('caret-right-bold', greyDark, 16),
  'wedge-right-2': sign('caret-right-bold', greyDark, 16),
  weight: thing('balance-scale'),
  'white-close': sign('x-bold', white, 24),
  'worldwide-coverage': thing('globe-showing-americas'),
  'nav-home': sign('house-simple', greyXDark, 24),
  'nav-claim': sign('clipboard-text', greyXDark, 24),
  'nav-mypolicies': sign('shield-check', greyXDark, 24),
  'nav-contact': sign('chat-circle-dots', greyXDark, 24),
  'nav-profile': sign('user-circle', greyXDark, 24),
  rewards: sign('gift', pink),
  'contact-call': button('phone', keppel, travel),
  'contact-email': button('envelope-simple', colors.walnut, property),
  'contact-chat': button('chat-circle-dots', pink, life),
  'jewellery-insurance': scene(property, 'ring'),
  'pet-insurance': scene(property, 'dog-face', mark('paw-print', pink)),
  'renters-insurance': scene(property, 'house-with-garden', mark('key', keppel)),
  avatar: button('user-fill', pink, life, 60),
  'profile-cake': sign('cake', pink),
  'profile-home': sign('house-simple', pink),
  'pink-rightarrow': button('caret-right-bold', white, pink, 30),
  'pink-right-arrow-ghost': button('caret-right-bold', pink, life, 30),
  'arrow-pink': sign('caret-up-bold', pink, 16, 8),
  empty: { width: 8, height: 8, layers: [] },
  'error-text': sign('warning-circle-fill', monza, 16),
  payment_failure: thing('credit-card', cancelled),
  'vtc-insurance': scene(travel, 'maple-leaf', mark('airplane-landing', keppel)),
  currentlyInCanada: thing('maple-leaf', mark('map-pin', pink)),
  waitingPeriodApplies: thing('hourglass-not-done', dated),
  inCanadaLonger: thing('maple-leaf', mark('clock', keppel)),
  'plan-accidental-dental': thing('tooth'),
  'icon_prescription-drugs': thing('pill'),
  'icon-accidental-medical': thing('health-worker'),

  'plan-eye-broken-glass': thing('glasses'),
  'icon-plan-medical-equipment': thing('manual-wheelchair'),
  'icon-plan-trip-cancellation': thing('ticket', cancelled),
  'icon-income-replacement': thing('money-bag'),
  'icon-accidental-death': thing('dove'),
  icon_dismemberment: thing('mechanical-arm'),
  'icon-permanent-disability': thing('manual-wheelchair'),
  icon_funeral_planning: thing('bouquet'),
  'icon-checkmark': sign('check-bold', pink, 12, 15),
  'cyan-right-arrow': sign('arrow-right', colors.jungleGreen, 20),
  'emergency-phone-911': sign('phone-call', white),
  cat_button: scene(property, 'cat-face', undefined, 123),
  dog_button: scene(travel, 'dog-face', undefined, 123),
};

const shieldPath =
  'M50 2C62 10 79 15 94 15V50C94 76 75 90 50 98 25 90 6 76 6 50V15C21 15 38 10 50 2Z';
const emblem = (ground: string, letter: string) =>
  shape(
    100,
    100,
    `<path fill="${ground}" d="${shieldPath}"/><path fill="none" stroke="${letter}" stroke-width="13" stroke-linecap="round" stroke-linejoin="round" d="M30 38L47 68 73 30"/>`,
  );
const shade = shape(
  100,
  20,
  `<defs><radialGradient id="s"><stop stop-color="${greyXDark}" stop-opacity=".28"/><stop offset="1" stop-color="${greyXDark}" stop-opacity="0"/></radialGradient></defs><ellipse cx="50" cy="10" rx="50" ry="10" fill="url(#s)"/>`,
  'none',
);
const logo = (ground: string, letter: string, text: string): Picture => ({
  width: 140,
  height: 50,
  layers: [
    [emblem(ground, letter), [0, 8, 30, 84]],
    [lettering('velko', { color: text }), [34, 22, 66, 56]],
  ],
});
const largeLogo = (ground: string, letter: string, text: string, shaded = false): Picture => ({
  width: 120,
  height: 124,
  layers: [
    ...(shaded ? ([[shade, [15, 56, 70, 12]]] as const) : []),
    [emblem(ground, letter), [18, 0, 64, 62]],
    [lettering('velko', { color: text }), [10, 72, 80, 26]],
  ],
});

const circles = (left: string, right: string, middle: string) =>
  shape(
    160,
    100,
    `<circle cx="50" cy="50" r="50" fill="${left}"/><circle cx="110" cy="50" r="50" fill="${right}"/><path fill="${middle}" d="M80 10a50 50 0 0 1 0 80 50 50 0 0 1 0-80Z"/>`,
  );
const cardMark = (art: Art): Picture => ({ width: 50, height: 20, layers: [[art]] });
const wallet = (logoArt: Art): Picture => ({
  width: 62,
  height: 26,
  layers: [
    [logoArt, [3, 12, 32, 74]],
    [lettering('Pay', { color: greyXDark, weight: 'Medium' }), [39, 18, 56, 76]],
  ],
});

const giftCard = (text: string): Picture => ({
  width: 167,
  height: 105,
  layers: [
    [
      shape(
        167,
        105,
        `<rect width="167" height="105" rx="9" fill="#232F3E"/><path d="M0 78H167V96a9 9 0 0 1-9 9H9a9 9 0 0 1-9-9Z" fill="#FF9900"/>`,
      ),
    ],
    [lettering('amazon', { color: white, weight: 'Bold' }), [8, 12, 52, 24]],
    [lettering(text, { color: '#232F3E', weight: 'Bold' }), [8, 80, 60, 13]],
    [emoji('wrapped-gift'), [66, 22, 28, 44]],
  ],
});

const town: readonly (readonly [name: string, x: number, height: number])[] = [
  ['tree-evergreen-fill', 2, 20],
  ['buildings-fill', 8, 34],
  ['house-fill', 19, 18],
  ['tree-fill', 26, 18],
  ['house-line-fill', 32, 22],
  ['building-apartment-fill', 41, 36],
  ['tree-fill', 50, 16],
  ['house-fill', 55, 20],
  ['tree-evergreen-fill', 63, 20],
  ['buildings-fill', 69, 32],
  ['house-line-fill', 80, 19],
  ['tree-fill', 88, 18],
  ['house-fill', 93, 16],
];

export const images: Record<string, Picture> = {
  'amazon-gift-card-ca-en': giftCard('gift card'),
  'amazon-gift-card-ca-fr': giftCard('carte-cadeau'),
  'amex-logo': cardMark(lettering('AMEX', { color: colors.black })),
  'auto-renew-claim': scene(life, 'clipboard', renewed),
  'auto-renew-current-claim': scene(life, 'clipboard', mark('clock', mySin)),
  'auto-renew-home-province': scene(property, 'house', mark('map-pin', pink)),
  'auto-renew-medical': scene(travel, 'stethoscope', renewed),
  'auto-renew-seen-doctor': scene(travel, 'health-worker'),
  'auto-renew-trip-expired': scene(travel, 'spiral-calendar', cancelled),
  'bg-onboarding': {
    width: 180,
    height: 320,
    layers: [
      [
        shape(
          180,
          320,
          `<defs><linearGradient id="b" x2="0" y2="1"><stop stop-color="${pink}"/><stop offset="1" stop-color="${colors.illusion}"/></linearGradient></defs><path fill="url(#b)" d="M0 0h180v320H0z"/><g fill="#fff" fill-opacity=".08"><circle cx="150" cy="40" r="80"/><circle cx="10" cy="210" r="100"/></g>`,
        ),
      ],
    ],
  },
  'cc-small-bkg': {
    width: 160,
    height: 100,
    layers: [
      [
        shape(
          160,
          100,
          `<defs><linearGradient id="c" x2="1" y2="1"><stop stop-color="${pink}"/><stop offset="1" stop-color="${colors.darkPink}"/></linearGradient></defs><rect width="160" height="100" rx="10" fill="url(#c)"/><circle cx="140" cy="10" r="60" fill="#fff" fill-opacity=".12"/>`,
        ),
      ],
    ],
  },
  'contact-immediate': {
    width: 54,
    height: 66,
    layers: [[emoji('woman-office-worker')]],
  },
  'duration-flight': scene(travel, 'airplane', mark('clock', mySin)),
  'education-fulltime': scene(property, 'student'),
  'error-404': scene(travel, 'compass', mark('question', pink)),
  'error-lost-connection': scene(travel, 'electric-plug', cancelled),
  'faux-shadow': {
    width: 4,
    height: 12,
    layers: [
      [
        shape(
          4,
          12,
          `<defs><linearGradient id="f" x2="0" y2="1"><stop stop-color="${greyXDark}" stop-opacity="0"/><stop offset="1" stop-color="${greyXDark}" stop-opacity=".09"/></linearGradient></defs><path fill="url(#f)" d="M0 0h4v12H0z"/>`,
        ),
      ],
    ],
  },
  'flight-in-air-right': scene(travel, 'airplane-departure'),
  'flight-in-air': scene(travel, 'airplane', mark('cloud', downy)),
  'gifts-rewards': scene(life, 'wrapped-gift', mark('star', mySin)),
  'velko-cash': scene(property, 'money-bag', mark('heart', pink)),
  'velko-error-one': scene(life, 'construction'),
  'velko-error-two': scene(property, 'hammer-and-wrench'),
  'velko-logo-lg-black': largeLogo(colors.black, white, colors.black),
  'velko-logo-lg-shadow': largeLogo(pink, white, greyXDark, true),
  'velko-logo-lg-white': largeLogo(white, pink, white),
  'velko-logo-no-text': { width: 45, height: 45, layers: [[emblem(pink, white)]] },
  'velko-logo-raised': {
    width: 100,
    height: 108,
    layers: [
      [shade, [10, 86, 80, 14]],
      [emblem(pink, white), [5, 0, 90, 88]],
    ],
  },
  'velko-logo': logo(pink, white, greyXDark),
  'velko-lost-connection': scene(life, 'satellite-antenna', cancelled),
  'velko-splash': {
    width: 150,
    height: 100,
    layers: [
      // A title lies over the lower edge.
      [emblem(pink, white), [33, 0, 34, 51]],
      [lettering('velko', { color: greyXDark }), [26, 56, 48, 22]],
    ],
  },
  'gpay-logo': wallet(fourColourG),
  'home-building-bg': {
    width: 400,
    height: 180,
    layers: [
      [
        shape(
          400,
          180,
          `<defs><linearGradient id="h" x2="0" y2="1"><stop stop-color="#fff" stop-opacity=".28"/><stop offset="1" stop-color="#fff" stop-opacity="0"/></linearGradient></defs><path fill="url(#h)" d="M0 136h400v44H0z"/>`,
        ),
      ],
      [
        seeThrough(
          together(
            ...town.map(
              ([name, x, height]) =>
                [glyph(name, white), [x, 76 - height, height * 0.45, height]] as const,
            ),
          ),
          0.28,
        ),
      ],
    ],
  },
  'img-logo-en': wordMark('IMG', { color: darkBlue }, 90, 36),
  'input-invalid': sign('x-circle-fill', monza, 20),
  'input-valid': sign('check-circle-fill', keppel, 20),
  'leaving-usa': scene(travel, 'statue-of-liberty', mark('airplane-takeoff', pink)),
  'logo-IA': wordMark('iA', { color: '#003DA5' }, 60, 44),
  'logo-apple-pay': wallet(glyph('apple-logo-fill', colors.black)),
  'logo-facebook': sign('facebook-logo-fill', colors.facebookBlue, 40),
  'logo-instagram': sign('instagram-logo', pink, 40),
  'logo-lloyds': wordMark('LLOYD’S', { color: darkBlue, weight: 'Medium' }, 140, 36),
  'logo-messenger': sign('messenger-logo-fill', '#0084FF', 40),
  'logo-msh-claims': wordMark('MSH', { color: '#00558C' }, 100, 36),
  'logo-tugo-claims': wordMark('TuGo', { color: '#00A19B' }, 100, 40),
  'logo-tugo': wordMark('TuGo', { color: '#00A19B' }, 100, 40),
  'logo-twitter': sign('twitter-logo-fill', '#1DA1F2', 40),
  'logo-whatsapp': sign('whatsapp-logo-fill', '#25D366', 40),
  'made-claim': scene(life, 'clipboard', mark('pencil-simple', pink)),
  'mastercard-logo': {
    width: 42,
    height: 20,
    layers: [[circles('#000000', '#5C5C5C', '#2E2E2E')]],
  },
  'medical-attention': scene(life, 'stethoscope', mark('heartbeat', pink)),
  'multitrip-topup': scene(travel, twoPeople, added),
  'oops-bell': scene(property, 'bellhop-bell'),
  'outside-usa': scene(travel, 'globe-showing-americas', mark('map-pin', pink)),
  physician: scene(travel, 'health-worker'),
  'product-accident-insurance': scene(life, 'adhesive-bandage', mark('first-aid', pink)),
  'product-cancer-insurance': scene(life, 'reminder-ribbon'),
  'product-ci-insurance': scene(life, 'anatomical-heart', mark('heartbeat', pink)),
  'product-covid-insurance': scene(travel, 'microbe', mark('shield-check', keppel)),
  'product-kid-insurance': scene(life, 'teddy-bear', mark('heart', pink)),
  'product-life-insurance': scene(life, 'red-heart', mark('shield-check', keppel)),
  'product-single-trip-medical': scene(travel, 'airplane', mark('first-aid', pink)),
  'product-topup': scene(travel, 'luggage', added),
  'product-trip-can-inter': scene(travel, 'ticket', cancelled),
  'received-med-attn': scene(life, hospital, mark('heartbeat', pink)),
  'signup-credit': scene(property, 'coin', added),
  'travel-usa': scene(travel, 'statue-of-liberty'),
  'trip-cost-piggy-bank': scene(life, 'pig-face', mark('currency-dollar', keppel)),
  'tugo-logo-en': wordMark('TuGo', { color: '#00A19B' }, 100, 40),
  'tugo-logo-fr': wordMark('TuGo', { color: '#00A19B' }, 100, 40),
  'visa-logo': cardMark(lettering('VISA', { color: colors.black, slant: 10 })),
  'waiting-period': scene(property, 'hourglass-not-done', dated),
  'loading-planet': {
    width: 85,
    height: 85,
    layers: [[emoji('globe-showing-americas'), [22, 22, 56, 56]]],
  },
  'loading-plane': {
    width: 85,
    height: 85,
    layers: [[turned(emoji('airplane'), 45), [36, 0, 28, 28]]],
  },
  umbrella: { width: 114, height: 132, layers: [[emoji('umbrella')]] },
  'payment-visa': cardMark(lettering('VISA', { color: '#1A1F71', slant: 10 })),
  'payment-american-express': cardMark(lettering('AMEX', { color: '#016FD0' })),
  'payment-diners-club': cardMark(lettering('Diners', { color: '#0079BE', weight: 'Bold' })),
  'payment-mastercard': cardMark(circles('#EB001B', '#F79E1B', '#FF5F00')),
  'payment-discover': cardMark(lettering('Discover', { color: '#F27712', weight: 'Bold' })),
  'add-spouse': scene(life, twoPeople, mark('heart', pink)),
  landlord: scene(property, 'old-key', mark('house-simple', keppel)),

  'aig-logo': wordMark('AIG', { color: '#001871' }, 90, 40),
  'logo-occidental-life': wordMark(
    'Occidental Life',
    { color: '#00427A', weight: 'Bold' },
    180,
    30,
  ),
  'icons-teachers-life-logo': wordMark(
    'Teachers Life',
    { color: '#00539B', weight: 'Bold' },
    160,
    30,
  ),
  'currently-employed': scene(property, 'briefcase', approved),
  'medical-service-animal': scene(travel, 'service-dog'),
  neutered: scene(life, 'paw-prints', approved),
  'product-accident-insurance-policy': scene(life, 'page-facing-up', mark('first-aid', pink)),
  'term-life-policy': scene(life, 'page-facing-up', mark('heart', pink)),
  'policy-replacement': scene(life, 'page-facing-up', renewed),
  rocket: scene(travel, 'rocket'),
};

/** Names that the file's name doesn't give. */
const named: Record<string, string> = {
  'delete-account-request': 'deleteaccount',
  'icon-hospital-cash-upsell': 'hospitalCashUpSell',
  'icon-accidental-medical': 'accidentalMedica',
  'icon_prescription-drugs': 'prescriptionDrugs',
  'optional-coverages': 'optionalcoverage',
  'nav-home': 'navigationhome',
  'nav-claim': 'navigationclaim',
  'nav-mypolicies': 'navigationpolicies',
  'nav-contact': 'navigationcontact',
  'nav-profile': 'navigationprofile',
  'pink-right-arrow-ghost': 'pinkRightarrowghost',
  'arrow-pink': 'arrowPink',
  'plan-accidental-dental': 'planAccidentalDental',
  'amazon-gift-card-ca-en': 'amazoncarden',
  'amazon-gift-card-ca-fr': 'amazoncardfr',
  'loading-planet': 'loadingPlanet',
  'loading-plane': 'loadingPlane',
};
export const nameOf = (file: string) => {
  const stem = file.replace(/\.\w+$/, '');
  return named[stem] ?? stem.replace(/[-_]/g, '');
};

type Film = { loop: number; moment: (time: number) => Picture };
const wave = (time: number, turns = 1) => Math.sin(time * turns * 2 * Math.PI);
/** Two beats, then rest. */
const beat = (time: number) => (time < 0.5 ? Math.abs(wave(time, 2)) : 0);
const centred = (x: number, y: number, size: number) =>
  [x - size / 2, y - size / 2, size, size] as const;
const film = (loop: number, layers: (time: number) => Picture['layers']): Film => ({
  loop,
  moment: (time) => ({ width: 60, height: 60, layers: layers(time) }),
});

/** They move for a few seconds and rest: only a wait goes on. */
const A_FEW_TIMES = 3;
const FOR_EVER = 0;
export const films: Record<string, Film> = {
  'home-life-insurance': film(A_FEW_TIMES, (time) => [
    [emoji('red-heart'), centred(46, 46, 78 + 8 * beat(time))],
    [emoji('stethoscope'), centred(72, 70, 52)],
  ]),
  'life-insurance': film(A_FEW_TIMES, (time) => [
    [emoji('red-heart'), centred(50, 50, 78 + 12 * beat(time))],
  ]),
  loading: film(FOR_EVER, (time) =>
    [0, 1, 2].map(
      (dot) =>
        [
          glyph('circle-fill', pink),
          centred(22 + dot * 28, 50 - 12 * wave(time - dot / 6), 18),
        ] as const,
    ),
  ),
  'mobility-insurance': film(A_FEW_TIMES, (time) => [
    [emoji('automobile'), [8, 10 + 2 * wave(time, 4), 84, 80]],
  ]),
  'property-insurance': film(A_FEW_TIMES, (time) => [
    [emoji('house-with-garden'), [4, 10, 84, 84]],
    [emoji('sparkles'), centred(82, 20, 26 + 10 * beat(time))],
  ]),
  'travel-insurance': film(A_FEW_TIMES, (time) => [
    [emoji('cloud'), [60 - 8 * wave(time), 62, 38, 30]],
    [emoji('airplane'), [6 + 4 * wave(time), 6 - 4 * wave(time), 78, 78]],
  ]),
};
