import { isStaging } from '@/config/buildSetting';
import { analytics } from '@/platform/analytics';
import type { EventValues } from '@/platform/analytics/types';
import { attribution } from '@/platform/attribution';
import { storage } from '@/platform/storage';
import { store } from '@/state/store';

export type AnalyticsHistoryEntry = {
  /** When it was recorded, in milliseconds. */
  id: number;
  type: 'EVENT' | 'SCREEN';
  description: string;
};

const historyKey = '@HISTORY_EVENT_OR_SCREEN';
const historyOwnerKey = '@HISTORY_OWNER';
const longestHistory = 70;

export const AnalyticsHelper = {
  /** Puts the country and the flow being bought before a screen's name. */
  formatName: (name: string) => {
    const { settings, products } = store.getState();
    const flow = products.productLineFlowSelected?.productLineID;
    return [settings.countryResidence, flow, name].filter(Boolean).join('_');
  },

  getUser: () => store.getState().user,

  /** Staging accounts are marked, so that nobody takes them for customers. */
  getUserID: () => {
    const { id } = AnalyticsHelper.getUser();
    return id ? `${isStaging() ? 'S' : ''}${id}` : null;
  },

  /** The last screens and events, newest first. */
  retrieveLogEventOrScreenInApp: (): AnalyticsHistoryEntry[] => {
    try {
      const history: unknown = JSON.parse(storage.read(historyKey) ?? '[]');
      return Array.isArray(history) ? history : [];
    } catch {
      return [];
    }
  },

  logEventOrScreenInApp: (type: AnalyticsHistoryEntry['type'], description: string) => {
    const history = [
      { id: Date.now(), type, description },
      ...AnalyticsHelper.retrieveLogEventOrScreenInApp(),
    ];
    storage.write(historyKey, JSON.stringify(history.slice(0, longestHistory)));
  },

  /** The history stays after a sign-out, but another customer starts with an empty one. */
  keepHistoryOf: (id: string) => {
    if (storage.read(historyOwnerKey) === id) return;
    storage.remove(historyKey);
    storage.write(historyOwnerKey, id);
  },
};

export interface AnalyticsTracker {
  init(): void;
  trackEvent(name: string, values?: EventValues): void;
  trackScreen(name: string): void;
}

export const FirebaseAnalyticsTracker: AnalyticsTracker = {
  ...analytics.firebase,
  init: () => {
    const id = AnalyticsHelper.getUserID();
    // The id identifies the customer, so the name isn't sent.
    if (id) analytics.firebase.setUser(id, { country: AnalyticsHelper.getUser().country });
  },
};

export const CleverTapTracker = {
  init: () => {
    analytics.cleverTap.start({ debug: isStaging() });
    const id = AnalyticsHelper.getUserID();
    if (id) analytics.cleverTap.identify(id);
  },
  trackEvent: analytics.cleverTap.trackEvent,
  trackScreen: () => {},
  pushNotification: analytics.cleverTap.registerForPush,
} satisfies AnalyticsTracker & { pushNotification(token: string): void };

export const Analytics = {
  /** Names the signed-in customer. */
  init: () => {
    const id = AnalyticsHelper.getUserID();
    if (id) AnalyticsHelper.keepHistoryOf(id);
    FirebaseAnalyticsTracker.init();
  },

  /** Names nobody any more. CleverTap knows no sign-out: its campaigns change hands when the next customer signs in. */
  leave: () => analytics.firebase.setUser(null, { country: null }),

  trackEvent: (name: string, values?: EventValues, toCleverTap = false) => {
    FirebaseAnalyticsTracker.trackEvent(name, values);
    if (toCleverTap) CleverTapTracker.trackEvent(name, values);
    AnalyticsHelper.logEventOrScreenInApp('EVENT', name);
  },

  trackScreen: (name: string) => {
    FirebaseAnalyticsTracker.trackScreen(name);
    AnalyticsHelper.logEventOrScreenInApp('SCREEN', name);
  },
};

export const EventName = {
  START_FLOW: 'Start Flow',
  GOT_PRICING: 'Got Pricing',
  QUOTE_SUMMARY: 'Quote Summary',
} as const;

/** Sends a product event to CleverTap, with the provider and product line being bought. */
export const CleverTapService = (event: (typeof EventName)[keyof typeof EventName]) => {
  const { productSelected, productLineFlowSelected } = store.getState().products;
  CleverTapTracker.trackEvent(event, {
    Provider: productSelected?.providerId ?? null,
    ProductLine: productLineFlowSelected?.productLineFlowID ?? null,
  });
};

/**
 * Sends a purchase event to analytics and install attribution, then again with the provider's id appended to its name
 * and with `providerValues`.
 */
export const trackPurchaseStep = (
  event: 'af_got_pricing' | 'af_quote_received' | 'af_purchase',
  values?: Record<string, string>,
  providerValues = values,
) => {
  const track = (name: string, details?: Record<string, string>) => {
    Analytics.trackEvent(name, details);
    attribution.trackEvent(name, details);
  };
  const provider = store.getState().products.productSelected?.providerId;
  track(event, values);
  if (provider) track(`${event}_${provider.toLowerCase()}`, providerValues);
};

/** Tells analytics that the customer has come as far as a price. */
export const trackGotPricing = () => {
  CleverTapService(EventName.GOT_PRICING);
  trackPurchaseStep('af_got_pricing');
};
