import { json, refusal } from '../answers';
import { webPage } from '../pages';
import { picture } from '../pictures';
import { asAnyone, asMember, type Resource } from '../router';
import { advantages } from '../seeds/clubs';

const CLUB = '/beneficiario/app/v1/programa-relacionamento/clube-beneficio';

interface Registration {
  email: string;
  senha: string;
  confirmaSenha: string;
}

/** The account in the benefits club. Nobody has one at first. */
const accounts = (): Partial<Registration>[] => [];

/** Sends on whoever loads it, as the club's own sign-in does. */
const redirect = (origin: string) =>
  webPage(
    'Clube de benefícios',
    `<form method="post" action="${origin}/api/parceiros/clube?entrada=1"></form>`,
  );

export const clubs: Resource[] = [
  asMember('GET /singular/app/v1/clube-vantagem/beneficiario', ({ own }) => own(advantages)),
  asMember('GET /singular/clube/{arquivo}', ({ params }) => picture(params.arquivo)),

  asMember(`GET ${CLUB}/verificar-registro`, ({ own, member }) => ({
    registrado: own(accounts).length > 0,
    texto: `Olá, ${member.record.usuario.nome}! Seus descontos em lojas, viagens e cursos esperam por você.`,
  })),

  // A token in the address counts alone, also beside a good header.
  asMember(`GET ${CLUB}`, ({ world, origin, query: { token = '' } }) =>
    world.session(token)?.valid ? redirect(origin) : json({ error: 'unauthorized' }, 401),
  ),

  asMember(`POST ${CLUB}/registrar`, ({ own, fields }) => {
    const { email, senha, confirmaSenha } = fields<Registration>();
    if (own(accounts).length) throw refusal('CLB-1', 'Você já tem cadastro no clube.');
    if (!email || !senha) throw refusal('CLB-2', 'Informe o seu e-mail e uma senha.');
    if (senha !== confirmaSenha) throw refusal('CLB-3', 'A senha e a confirmação são diferentes.');
    own(accounts).push({ email, senha });
    return { ok: true };
  }),

  asMember(`POST ${CLUB}/login`, ({ own, origin, fields }) => {
    const { usuario, senha } = fields<{ usuario: string; senha: string }>();
    const isKnown = own(accounts).some((each) => each.email === usuario && each.senha === senha);
    if (!isKnown) throw refusal('CLB-4', 'Usuário ou senha inválidos.');
    return redirect(origin);
  }),

  asAnyone('GET /parceiros/clube', () =>
    webPage(
      'Clube de benefícios',
      '<main><h1>Clube de benefícios</h1><p>Escolha um desconto e mostre o código na loja.</p></main>',
    ),
  ),
];
