/** A read-only table whose values equal its names, as most of the school's vocabularies do. */
export const sameNames = <Name extends string>(...names: Name[]) =>
  Object.fromEntries(names.map((name) => [name, name])) as { readonly [N in Name]: N };

export type ValueOf<Table> = Table[keyof Table];
