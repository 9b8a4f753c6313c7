/**
 * Makes `Date` parse only what Hermes, the phones' JavaScript engine, parses: ISO dates and the output of `toString` and
 * `toUTCString`. Node and browsers also accept "12/31/2026", which would hide an "Invalid Date" on a phone.
 *
 * It is also sent to the browser as source text, so it must not use anything outside itself.
 */
exports.strictDates = () => {
  const iso = /^([+-]\d\d)?\d{4}(-\d\d){0,2}([T ]\d\d:\d\d(:\d\d(\.\d+)?)?(Z|[+-]\d\d:?\d\d)?)?$/;
  const weekdayFirst = /^(Mon|Tue|Wed|Thu|Fri|Sat|Sun),? /;
  const isRefused = (value) =>
    typeof value === 'string' && !iso.test(value) && !weekdayFirst.test(value);

  const makeStrict = (Lenient) =>
    new Proxy(Lenient, {
      construct: (target, args, newTarget) =>
        Reflect.construct(
          target,
          args.length === 1 && isRefused(args[0]) ? [NaN] : args,
          newTarget,
        ),
      get: (target, name) =>
        name === 'parse' ? (text) => (isRefused(text) ? NaN : target.parse(text)) : target[name],
    });

  // Fake timers assign their own `Date`, which must be strict too.
  let current = makeStrict(Date);
  Object.defineProperty(globalThis, 'Date', {
    configurable: true,
    get: () => current,
    set: (next) => {
      current = makeStrict(next);
    },
  });
};
