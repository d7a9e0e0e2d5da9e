import { asMember, type Resource } from '../router';
import { priceTable } from '../seeds/procedures';
import { plain } from '../texts';

type Procedure = (typeof priceTable)[0];

/** By the first digits of their codes: the group, and what its analysis takes. */
const GROUPS = [
  ['3', 'Cirurgias', 'Pedido médico com justificativa, laudo dos exames e termo de ciência'],
  ['403', 'Exames de laboratório', 'Pedido médico'],
  ['4', 'Exames de imagem', 'Pedido médico com indicação clínica e laudo do último exame'],
  ['5', 'Terapias', 'Pedido médico com o número de sessões e relatório do profissional'],
  ['', 'Consultas', 'Nenhum documento: basta o cartão'],
] as const;

const groupOf = ({ evento }: Procedure) =>
  GROUPS.toSorted(([a], [b]) => b.length - a.length).find(([start]) => evento.startsWith(start));

/** By its whole code, or by every word of the text. */
const isMeant = (wanted: string) => {
  const words = plain(wanted).split(/\s+/);
  return ({ evento, descricao }: Procedure) =>
    evento === wanted || words.every((word) => plain(descricao).includes(word));
};

/** Which documents a procedure needs. Another cooperative than the member's asks for one more. */
export const procedureDocuments: Resource[] = [
  asMember('GET /autorizacao/app/v1/guia-facil/documentos/pesquisar', ({ member, query }) => {
    const { eventos = '', codigoSingular } = query;
    const isOther = codigoSingular && codigoSingular !== member.record.singular.codigo;
    const wanted = eventos.split(',').flatMap((text) => text.trim() || []);
    return wanted.flatMap((text): object[] => {
      const found = priceTable.filter(isMeant(text));
      if (found.length === 0)
        return [{ mensagemErro: `Nada encontrado para: ${text}`, estrutura: 'Não encontrados' }];
      return found.map((procedure) => {
        const [, estrutura, documents] = groupOf(procedure) ?? [];
        return {
          codigo: procedure.evento,
          descricao: procedure.descricao.toUpperCase(),
          estrutura,
          motivosRacionalizacao: isOther ? `${documents}; documento com foto` : documents,
        };
      });
    });
  }),
];
