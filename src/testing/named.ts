export type Name = string | RegExp;

/** The whole name, in small letters or capitals: as a member reads it. */
export const named = (name: Name) =>
  typeof name === 'string'
    ? new RegExp(`^\\s*${name.replace(/[\\^$.*+?()[\]{}|]/g, '\\$&')}\\s*$`, 'i')
    : name;
