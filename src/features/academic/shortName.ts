/** Names are cut where a row has no more room. */
export const shortName = (name: string, longest: number) =>
  name.length > longest ? `${name.slice(0, longest)}...` : name;
