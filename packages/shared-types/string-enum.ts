/** Returns a read-only object whose values equal its keys, as in most of the school's enums. */
export const stringEnum = <Name extends string>(...names: Name[]) =>
  Object.fromEntries(names.map((name) => [name, name])) as { readonly [N in Name]: N };

export type ValueOf<Enum> = Enum[keyof Enum];
