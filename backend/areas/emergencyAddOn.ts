/*
 * Offers an emergency service as an add-on and notes in per-member state who wants to be called
 * about it and who has seen the notice. A member of 0901 gets no offer, while the other two calls
 * work for them as well.
 */
import { refusal } from '../answers';
import { asMember, type Resource } from '../router';

const SOS = '/beneficiario/app/v1/sos-corvia';

const DESCRIPTION = `
<p>Em uma emergência, a ambulância da Corvia vai até o endereço que você cadastrou, com médico e
enfermeira a bordo, <strong>a qualquer hora do dia</strong>.</p>
<ul>
<li>Sem carência para acidentes</li>
<li>Orientação por telefone enquanto a equipe está a caminho</li>
<li>Vale para todos que estiverem no endereço</li>
</ul>`;

interface Interest {
  logradouro: string;
  cep: string;
}

/** What the member has asked to be called about, the notice that they have seen. */
const noInterest = () => ({ interests: [] as Interest[], hasSeen: false });

/** The cooperative 0901 sells it too, but has not described it yet. */
export const emergencyAddOn: Resource[] = [
  asMember(`GET ${SOS}`, ({ member }) =>
    member.record.singular.codigo === '0901'
      ? undefined
      : { preco: 29.9, titulo: 'Socorro onde você estiver', descricao: DESCRIPTION },
  ),

  asMember(`POST ${SOS}`, ({ fields, own }) => {
    const { logradouro, cep = '' } = fields<Interest>();
    // The postal code may come with its hyphen or without, as 12345-678 or 12345678, and is kept
    // as typed. One that is absent becomes an empty text and is refused here.
    if (!logradouro || !/^\d{5}-?\d{3}$/.test(cep))
      throw refusal('SOS-1', 'Informe o endereço que deseja proteger.');
    own(noInterest).interests.push({ logradouro, cep });
    return { ok: true };
  }),

  asMember(`PUT ${SOS}`, ({ own }) => {
    own(noInterest).hasSeen = true;
    return { ok: true };
  }),
];
