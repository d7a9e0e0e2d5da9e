import { refusal } from '../answers';
import { daysFrom, instant } from '../dates';
import type { Member } from '../member';
import { webPage } from '../pages';
import { asAnyone, asMember, type Resource } from '../router';
import { holderOf } from './family';

interface Channels {
  app: boolean;
  email: string;
  celular: string;
}

interface SignUp extends Partial<Channels> {
  tsSolicitacao?: string;
  tsExclusao?: string;
  cpfResponsavelFinanceiro: string;
}

/** Marina's second contract does without paper already. */
const signUp = (member: Member, now: Date): SignUp => ({
  cpfResponsavelFinanceiro: holderOf(member)?.cpf ?? member.record.usuario.cpf,
  ...(member.id === 777 && { tsSolicitacao: instant(daysFrom(now, -200)), app: true }),
});

const protocols = () => ({ next: 777 });

const B = '/boleto/app/v1/boletoeletronico';
const TERMS = '/termos-da-conta-online';

export const onlineBillTerms = (origin: string) => `${origin}/api${TERMS}`;

export const onlineBill: Resource[] = [
  asMember(`GET ${B}/beneficiario/{cartao}`, ({ own }) => own(signUp)),

  asMember(`POST ${B}/cadastrar`, ({ fields, member, own, world }) => {
    const { cartao, excluir, app, email, celular } = fields<
      Channels & { cartao: string; excluir: boolean }
    >();
    const record = own(signUp);
    const now = instant(world.now());
    const isActive = record.tsSolicitacao && !record.tsExclusao;

    if (cartao !== member.record.usuario.cartao) throw refusal('INT-1', 'Cartão não encontrado.');
    if (excluir) {
      if (!isActive) throw refusal('INT-1', 'Este cartão não possui a Conta Online.');
      record.tsExclusao = now;
    } else {
      if (!app && !email && !celular) throw refusal('INT-1', 'Escolha uma forma de envio.');
      if (!isActive) record.tsSolicitacao = now;
      Object.assign(record, { app, email, celular, tsExclusao: undefined });
    }
    const mensagemProtocolo = `Protocolo ${world.shared(protocols).next++}`;
    return { ok: true, mensagemProtocolo, boletoEletronico: record };
  }),

  asAnyone(`GET ${TERMS}`, () =>
    webPage(
      'Termos de uso da Conta Online',
      `<main>
        <h1>Termos de uso da Conta Online</h1>
        <p>Seus boletos e avisos de inadimplência deixam de ir pelo correio e chegam pelos canais que você escolher.</p>
        <p>Mantenha seu e-mail e seu celular em dia. Você pode voltar ao papel quando quiser.</p>
      </main>`,
    ),
  ),
];
