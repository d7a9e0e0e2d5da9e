import { digitsOf } from '@/core/format';
import type { Maybe } from '@/core/maybe';

const plain = (name: Maybe<string>) => (name?.includes('@') ? name.toLowerCase() : digitsOf(name));

/** A login is known by its address, in any letter case, or by its CPF, with its signs or without. */
export const isSameLogin = (one: Maybe<string>, other: Maybe<string>) =>
  plain(one) !== '' && plain(one) === plain(other);
