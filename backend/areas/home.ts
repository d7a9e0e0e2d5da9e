/*
 * Serves the small pieces around the home screen: a seal, a consent text, settings, a survey and
 * ratings of features. The survey and the ratings work in pairs: the GET says whether to ask, and
 * the POST notes the answer so that the next GET says no. Settings are changed on the member's
 * record itself.
 */
import { refusal } from '../answers';
import { pictureBytes } from '../pictures';
import { asEither, asMember, type Call, type Resource } from '../router';

/** Which of the home's questions this member has answered. */
const answeredPopups = () => ({ survey: false });

/** The codes of the features that somebody has rated. */
const rated = () => new Set<string>();
/**
 * Without a member each call gets a new empty set, so a rating is not kept and the question stays
 * open.
 */
const ratedBy = ({ member, world }: Call) => (member ? world.own(member, rated) : rated());

export const home: Resource[] = [
  asMember('GET /singular/app/v1/selo-consumidor/{singular}', () => ({
    seloConsumidor: Buffer.from(pictureBytes('selo-consumidor.png')).toString('base64'),
    url: 'https://consumidor.example/',
  })),

  asMember('GET /singular/app/v1/termo-consentimento/permissao-acesso-titular', () => ({
    id: 3,
    termo:
      '<p>Autorizo os meus <strong>dependentes</strong> a verem os cartões virtuais uns dos outros no aplicativo.</p>',
  })),

  asMember('POST /beneficiario/app/v1/configuracoes', ({ fields, member: { record } }) => {
    const { configuracao, valor = false } = fields<{ configuracao: string; valor: boolean }>();
    // Checked first because the map below would leave the list unchanged for an unknown name and
    // still answer ok.
    if (!record.configuracoesBeneficiario.some((each) => each.configuracao === configuracao)) {
      throw refusal('BEN-2', 'Configuração não encontrada.', 404);
    }
    // Builds a new list with a new object for the changed entry; the others are passed on as they
    // are.
    record.configuracoesBeneficiario = record.configuracoesBeneficiario.map((each) =>
      each.configuracao === configuracao ? { ...each, valor } : each,
    );
    return { ok: true };
  }),

  asMember('GET /beneficiario/app/v1/nps/habilitar', ({ own }) => ({
    ok: !own(answeredPopups).survey,
  })),

  asMember('POST /beneficiario/app/v1/nps', ({ fields, own }) => {
    // A missing mark becomes -1 and is refused by the range check, while 0 is a valid mark.
    const { nota = -1 } = fields<{ nota: number }>();
    if (nota < 0 || nota > 10) throw refusal('BEN-3', 'Escolha uma nota de 0 a 10.');
    own(answeredPopups).survey = true;
    return { ok: true };
  }),

  asEither('GET /singular/app/v1/feedback/BENEFICIARIO/{funcionalidade}', (call) => ({
    ok: !ratedBy(call).has(call.params.funcionalidade),
  })),

  asEither('POST /singular/app/v1/feedback', (call) => {
    ratedBy(call).add(call.fields<{ funcionalidade: string }>().funcionalidade ?? '');
    return { ok: true };
  }),
];
