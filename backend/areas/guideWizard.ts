/*
 * Answers look-ups in fixed lists and changes nothing. The handlers differ in what a miss means:
 * an unserved city gets an entry with ok false, an unknown doctor an empty object, and an unknown
 * procedure a refusal.
 */
import { refusal } from '../answers';
import { asMember, type Resource } from '../router';
import { doctors, guideUnits, procedures } from '../seeds/guideUnits';

const S = '/autorizacao/app/v1/solicitacoes';

/** What is looked up while a guide release is being filled in. */
export const guideWizard: Resource[] = [
  asMember(`GET ${S}/singular/{ibge}`, ({ params }) => {
    const serving = guideUnits.find(({ cities }) => cities.includes(Number(params.ibge)));
    // Spreading undefined adds nothing, so an unserved city yields one entry with ok false. The
    // undefined cities override the list of the unit, and JSON leaves them out.
    return [{ ...serving, cities: undefined, ok: serving !== undefined }];
  }),

  asMember(
    'GET /guia-medico/app/v1/prestador/{numero}/{uf}/{codigoSingular}',
    ({ params }) =>
      doctors.find(({ crm, ufCrm }) => crm === params.numero && ufCrm === params.uf) ?? {},
  ),

  asMember(`GET ${S}/{cartao}/{singular}/evento/{codigo}`, ({ params }) => {
    const found = procedures.find(({ codigo }) => codigo === params.codigo);
    if (!found) throw refusal('AUT-20', 'Procedimento não encontrado. Confira o código na guia.');
    return found;
  }),
];
