type WithId = { id?: number | string };

export const without = <Entry extends WithId>(list: readonly Entry[], id: Entry['id']) =>
  list.filter((entry) => entry.id !== id);

/** The changed entry goes to the end of the list. */
export const withChanged = <Entry extends WithId>(list: readonly Entry[], entry: Entry) => [
  ...without(list, entry.id),
  entry,
];
