import { refusal } from './answers';
import type { OldRegister } from './oldRegister';
import type { MemberRecord } from './record';

/** A contract with access to the app. */
export interface Member {
  id: number;
  /** Contracts beside the first belong to the login of their holder. */
  holderId: number;
  password: string;
  record: MemberRecord;
  authorities: string[];
  /** Life of the next tokens, in seconds. */
  expiresIn: number;
  /** The back end knows this member's face and document. */
  faceEnrolled: boolean;
  /** Where the cooperative's register is an old one, all answers come through it. */
  register?: OldRegister;
  /** What the areas keep for this member, by the function that seeded it. */
  state: Map<unknown, unknown>;
}

/** One of the member's cards. Nobody sees anything of another's; the area gives its own code. */
export function cardOf({ member }: { member: Member }, numero: unknown, code: string) {
  const card = member.record.cartoes.find((each) => each.numero === numero);
  if (!card) throw refusal(code, 'Este cartão não está entre os seus.', 403);
  return card;
}

/** The number of a card that somebody may ask about: a visitor has one, and no card. */
export function numberOf({ member }: { member: Member }, numero: unknown, code: string) {
  const { visitante, usuario } = member.record;
  const isVisitors = visitante && numero === usuario.cartao;
  return isVisitors ? usuario.cartao : cardOf({ member }, numero, code).numero;
}
