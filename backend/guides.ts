import { type Answer, file, refusal } from './answers';
import { instant } from './dates';
import { cardOf } from './member';
import type { MemberCall } from './router';
import { CODES, type Code, type Guide, NAMES, type Name } from './seeds/guideRecords';
import { seedGuides } from './seeds/guides';
import type { World } from './world';

type Asker = Pick<MemberCall, 'world' | 'member'>;

const byCard = () => new Map<string, Guide[]>();

/** The requests and authorizations of one of the member's cards, the newest first. Add in front. */
export function guidesOf({ world, member }: Asker, numero: string | undefined): Guide[] {
  const card = cardOf({ member }, numero, 'AUT-1');
  const cards = world.shared(byCard);
  const guides = cards.get(card.numero) ?? seedGuides(card, world.now());
  cards.set(card.numero, guides);
  return guides;
}

export const allGuides = (asker: Asker) =>
  asker.member.record.cartoes.flatMap(({ numero }) => guidesOf(asker, numero));

export function withAuthorization(asker: Asker, numero: unknown) {
  const guide = allGuides(asker).find(
    ({ autorizacao }) => autorizacao?.autorizacao === `${numero}`,
  );
  if (!guide?.autorizacao) throw refusal('AUT-2', 'Autorização não encontrada.', 404);
  return guide as Guide & Required<Pick<Guide, 'autorizacao'>>;
}

export function withRequest(asker: Asker, id: unknown) {
  const guide = allGuides(asker).find(({ solicitacao }) => solicitacao?.id === Number(id));
  if (!guide?.solicitacao) throw refusal('AUT-3', 'Solicitação não encontrada.', 404);
  return guide as Guide & Required<Pick<Guide, 'solicitacao'>>;
}

/** Puts the authorization into another situation, and writes that into the history. */
export function moveAuthorization({ autorizacao, historico }: Guide, situacao: Code, now: Date) {
  if (!autorizacao) return;
  const situacaoDesc = CODES[situacao];
  Object.assign(autorizacao, { situacao, situacaoDesc, ultimaAtualizacao: instant(now) });
  historico.unshift({
    dataSolicitacao: now.getTime(),
    situacaoDesc,
    situacaoAutorizacao: situacao,
  });
}

/** The same for the request. */
export function moveRequest({ solicitacao, historico }: Guide, situacao: Name, now: Date) {
  if (!solicitacao) return;
  const situacaoDesc = NAMES[situacao];
  Object.assign(solicitacao, { situacao, situacaoDesc, tsSituacao: instant(now) });
  historico.unshift({
    dataSolicitacao: now.getTime(),
    situacaoDesc,
    situacaoSolicitacao: situacao,
  });
}

const serial = () => ({ last: 1000 });

/** For the id or number of anything new; no seed has it. */
export const nextNumber = (world: World) => ++world.shared(serial).last;

const sentFiles = () => new Map<string, Answer>();

/** Keeps a file that a member sent, under the name that it gives back. */
export function keepFile(world: World, sent: unknown) {
  if (!sent || typeof sent !== 'object') throw refusal('AUT-4', 'A foto não chegou inteira.');
  const photo = sent as File;
  const name = `${nextNumber(world)}-${photo.name}`;
  world.shared(sentFiles).set(name, file(photo, photo.type));
  return name;
}

/** The same for a photo of a guide: gives the path that its records list under `fotos`. */
export const keepPhoto = (world: World, sent: unknown) =>
  `/app/v1/arquivo?file=${encodeURIComponent(keepFile(world, sent))}`;

export const keptPhoto = (world: World, name: string) => world.shared(sentFiles).get(name);
