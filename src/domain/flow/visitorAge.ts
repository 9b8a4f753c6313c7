import { dayjs, localDay } from '@/domain/dates';

/** The insurer's years have 365 days, and the youngest visitor is 15 days old. */
const yearsOf = (birthday: string) => dayjs().diff(localDay(birthday), 'day', true) / 365;

export const readVisitorAge = (birthday: string) => {
  const years = birthday ? yearsOf(birthday) : NaN;
  return {
    years: Math.floor(years),
    isAccepted: years > 15 / 365 && years < 85,
    /** Too young or too old. A future date is a typo, and gets no age message. */
    isRefused: (years > 0 && years <= 15 / 365) || years >= 85,
  };
};
