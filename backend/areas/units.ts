/*
 * Lists service units and laboratories for a member, by distance if the request gives a position
 * and by the member's own singular if not. The four routes share one function; the codigo or
 * cartao in their paths is not read.
 */
import { kilometres } from '../distance';
import { asMember, type MemberCall, type Resource } from '../router';
import { laboratories, serviceUnits } from '../seeds/offices';

const MEMBER = '/singular/app';
const VISITOR = '/singular/visitante/v1';
const END = 'publico/Beneficiario';

/** How far members go for a unit. */
const REACH = 100;

/** Those in reach of the position, the nearest first; who lies nowhere comes last. */
const near =
  (units: typeof serviceUnits) =>
  ({ member, query: { lat, lng } }: MemberCall) => {
    const { codigo } = member.record.singular;
    const here = { latitude: lat, longitude: lng };
    const away = ({ coordenadas }: (typeof units)[number]) => {
      const [latitude, longitude] = coordenadas.split(',');
      // A unit without a longitude counts as exactly REACH away, the furthest that the filter lets
      // through, and so sorts last.
      return longitude ? kilometres(here, { latitude, longitude }) : REACH;
    };
    if (!lat || !lng) return units.filter(({ codSingular }) => codSingular === codigo);
    // Units without coordinates are kept only for the member's own singular. toSorted leaves the
    // seed list in its order.
    return units
      .filter((unit) => (unit.coordenadas ? away(unit) <= REACH : unit.codSingular === codigo))
      .toSorted((a, b) => away(a) - away(b));
  };

export const units: Resource[] = [
  asMember(
    `GET ${MEMBER}/v2/singulares/unidadeAtendimento/codigoSingular/{codigo}/${END}`,
    near(serviceUnits),
  ),
  asMember(`GET ${VISITOR}/singulares/unidadeAtendimento/{cartao}/${END}`, near(serviceUnits)),
  asMember(`GET ${MEMBER}/v1/laboratorios/codigoSingular/{codigo}/${END}`, near(laboratories)),
  asMember(`GET ${VISITOR}/laboratorios/{cartao}/${END}`, near(laboratories)),
];
