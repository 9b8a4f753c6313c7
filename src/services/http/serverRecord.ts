import type { ServerForm } from '@/domain/serverForm';

/**
 * The fields to convert. `true` copies a value as it is, and `[fields]` describes the records of a list. A text, a number
 * or `false` is what null becomes, and the type that the app expects: a text for 5, a number for "5".
 */
type Fields<Value> =
  | true
  | (Value extends (infer Item)[]
      ? [Fields<Item>]
      : { [Key in keyof Value]-?: Fields<NonNullable<Value[Key]>> });

type Direction = (name: string) => [from: string, to: string];

const serverName = (name: string) => name.replace(/[A-Z]/g, (letter) => `_${letter.toLowerCase()}`);

const toApp: Direction = (name) => [serverName(name), name];
const toServer: Direction = (name) => [name, serverName(name)];

const readAs = (blank: unknown, value: unknown) => {
  if (value === undefined) return undefined;
  if (value === null) return blank;
  if (typeof blank === 'string') return String(value);
  return typeof blank === 'number' ? Number(value) || blank : value;
};

const convert = (fields: unknown, value: unknown, direction: Direction): unknown => {
  if (fields === true) return value;
  if (typeof fields !== 'object') return readAs(fields, value);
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
 * Converts a record between the server's snake_case and the app's camelCase. Only the listed fields are copied, and
 * missing ones stay missing.
 */
export const serverRecord = <App extends object>(fields: Fields<App>) => ({
  toApp: (record: ServerForm<App>) => convert(fields, record, toApp) as App,
  toServer: <Part extends Partial<App>>(record: Part) =>
    convert(fields, record, toServer) as ServerForm<Part>,
});
