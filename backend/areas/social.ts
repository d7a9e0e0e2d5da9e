/*
 * Keeps the links between members and their accounts at sign-in providers, and finds the member
 * whom such an account opens. All links stand in one list shared by the whole world, and each
 * request narrows it to the member who asks.
 */
import type { Member } from '../member';
import { asHolder, type Resource } from '../router';
import type { World } from '../world';

export interface SocialAccount {
  /** "google", "facebook" or "apple" */
  tipo: string;
  token: string;
}

interface Link extends SocialAccount {
  member: Member;
}

const links = (): { list: Link[] } => ({ list: [] });

export function linkSocialAccount(
  world: World,
  member: Member,
  { tipo = '', token = '' }: Partial<SocialAccount>,
) {
  const linked = world.shared(links);
  // Removing the old link first leaves a member at most one account per tipo.
  unlink(world, member, tipo);
  linked.list.push({ tipo, token, member });
}

function unlink(world: World, member: Member, tipo?: string) {
  const linked = world.shared(links);
  // Members are compared as objects, so a copy of a member would match no link.
  linked.list = linked.list.filter((each) => each.member !== member || each.tipo !== tipo);
}

/** Whose account a provider's token opens: a linked one, or the one with the provider's e-mail. */
export function memberOfSocialAccount(
  world: World,
  { tipo, token }: SocialAccount,
  email: string | undefined,
): Member | undefined {
  // A link wins over the e-mail, which is tried only among holders.
  const link = world.shared(links).list.find((each) => each.tipo === tipo && each.token === token);
  return (
    link?.member ??
    world.members.find(
      ({ id, holderId, record }) => id === holderId && record.usuario.email === email,
    )
  );
}

/**
 * The list names only the providers; tokens are not sent back.
 */
export const social: Resource[] = [
  asHolder('GET /seguranca/app/v1/redes-sociais', ({ member, world }) =>
    world
      .shared(links)
      .list.filter((each) => each.member === member)
      .map(({ tipo }) => ({ redeSocial: tipo })),
  ),

  asHolder('POST /seguranca/app/v1/adicionar-rede-social', ({ fields, member, world }) => {
    linkSocialAccount(world, member, fields<SocialAccount>());
    return { ok: true };
  }),

  asHolder('POST /seguranca/app/v1/remover-rede-social', ({ fields, member, world }) => {
    unlink(world, member, fields<SocialAccount>().tipo);
    return { ok: true };
  }),
];
