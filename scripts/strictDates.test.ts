afterEach(() => jest.useRealTimers());

describe.each(['real', 'fake'])('With %s timers', (timers) => {
  test.each([
    ['2026-12-31', true],
    ['2026-12-31T23:59:59.123456+00:00', true],
    ['Thu, 31 Dec 2026 23:59:59 GMT', true],
    ['12/31/2026, 11:59:59 PM', false],
    ['Dec 31, 2026', false],
  ])('"%s" is a date on a phone: %s', (text, isDate) => {
    if (timers === 'fake') jest.useFakeTimers();
    expect([new Date(text).getTime(), Date.parse(text)].map(Number.isFinite)).toEqual([
      isDate,
      isDate,
    ]);
  });
});
