export type Name = string | RegExp;

/** A blank also stands for one that holds two words together, as in an amount of money. */
const patternOf = (name: string) =>
  name.replace(/[\\^$.*+?()[\]{}|]/g, '\\$&').replaceAll(' ', '[ \\u00a0]');

/** The whole name, in small letters or capitals: as a member reads it. */
export const named = (name: Name) =>
  typeof name === 'string' ? new RegExp(`^\\s*${patternOf(name)}\\s*$`, 'i') : name;
