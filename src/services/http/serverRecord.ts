import type { ServerForm } from '@/domain/serverForm';

/** `true` is a value that stays as it is, a list has the fields of the records in it. */
type Fields<Value> =
  | true
  | (Value extends (infer Item)[]
      ? [Fields<Item>]
      : { [Key in keyof Value]-?: Fields<NonNullable<Value[Key]>> });

type Direction = (name: string) => [from: string, to: string];

const serverName = (name: string) => name.replace(/[A-Z]/g, (letter) => `_${letter.toLowerCase()}`);

const toApp: Direction = (name) => [serverName(name), name];
const toServer: Direction = (name) => [name, serverName(name)];

const convert = (fields: unknown, value: unknown, direction: Direction): unknown => {
  if (fields === true) return value;
  if (Array.isArray(fields)) {
    return Array.isArray(value)
      ? value.map((item) => convert(fields[0], item, direction))
      : undefined;
  }
  const record = new Map(Object.entries(value ?? {}));
  return Object.fromEntries(
    Object.entries(fields as object)
      .map(([name, inner]): [string, unknown] => {
        const [from, to] = direction(name);
        return [to, convert(inner, record.get(from), direction)];
      })
      .filter(([, converted]) => converted !== undefined),
  );
};

/**
 * Reads one kind of record from the server and writes it back. Fields that aren't in the table go neither way, and what
 * is absent stays so.
 */
export const serverRecord = <App extends object>(fields: Fields<App>) => ({
  toApp: (record: ServerForm<App>) => convert(fields, record, toApp) as App,
  toServer: <Part extends Partial<App>>(record: Part) =>
    convert(fields, record, toServer) as ServerForm<Part>,
});
