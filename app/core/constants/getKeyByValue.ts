/** The first key, in the table's order, that has the value. */
export const getKeyByValue = <Key extends string>(
  table: Readonly<Record<Key, unknown>>,
  value: unknown,
): Key | undefined => {
  for (const key in table) if (table[key] === value) return key;
  return undefined;
};
