type ServerKey<Key extends string> = Key extends `${infer First}${infer Rest}`
  ? `${First extends Lowercase<First> ? First : `_${Lowercase<First>}`}${ServerKey<Rest>}`
  : '';

/** The same record as the server spells it: `travellerId` is `traveller_id` there. */
export type ServerForm<Value> = Value extends (infer Item)[]
  ? ServerForm<Item>[]
  : Value extends object
    ? {
        [Key in keyof Value as Key extends string ? ServerKey<Key> : never]: ServerForm<Value[Key]>;
      }
    : Value;
