/*
 * Gives members their letters in two steps. The member routes find a letter in the member's own
 * list and add an address to it; that address leads to the PDF routes at the end, which need no
 * token. The PDFs hold general wording and do not look the letter up, so their text is the same
 * for each letter of a kind.
 */
import { refusal } from '../answers';
import { pdf } from '../pdf';
import { asAnyone, asMember, type Resource } from '../router';
import {
  type Letter,
  overdueLetters,
  permanenceLetters,
  readjustmentLetters,
} from '../seeds/letters';

const B = '/beneficiario/app/v1';

/**
 * The id from the path is text, so the letter's id is turned into text to compare. Only the list
 * handed in is searched, and an id outside it ends in a 404.
 */
function find(letters: Letter[], id: string) {
  const letter = letters.find((each) => String(each.id) === id);
  if (!letter) throw refusal('BEN-40', 'Carta não encontrada.', 404);
  return letter;
}

/** The address holds a parameter already: the app adds its own to it. */
const withAddress = (letter: Letter, kind: string, origin: string) => ({
  ...letter,
  url: `${origin}/api/cartas/${kind}?carta=${letter.id}`,
});

/**
 * The kind given to withAddress becomes the end of the path and must match a PDF route below:
 * letter 12 of kind 'reajuste' ends in reajuste?carta=12. The list of readjustments may be empty,
 * whereas a single letter that is not found is refused.
 */
export const letters: Resource[] = [
  asMember(`GET ${B}/cartas-inadimplencia/{id}`, ({ own, params, origin }) =>
    withAddress(find(own(overdueLetters), params.id), 'inadimplencia', origin),
  ),

  asMember(`GET ${B}/cartas-permanencia/{id}`, ({ own, params, origin }) =>
    withAddress(find(own(permanenceLetters), params.id), 'permanencia', origin),
  ),

  asMember(`GET ${B}/cartas-reajuste`, ({ own, origin }) =>
    own(readjustmentLetters).map((letter) => withAddress(letter, 'reajuste', origin)),
  ),

  asMember(`GET ${B}/cartas-reajuste/{id}`, ({ own, params, origin }) =>
    withAddress(find(own(readjustmentLetters), params.id), 'reajuste', origin),
  ),

  // Opened outside the app, where there is no token.
  asAnyone('GET /cartas/inadimplencia', ({ query }) =>
    pdf('Aviso de inadimplência', [
      'Há mensalidades em aberto no seu plano. Pague-as no aplicativo, em Boletos.',
      `Local da leitura: ${query.latLng ?? 'não informado'}`,
    ]),
  ),

  asAnyone('GET /cartas/permanencia', () =>
    pdf('Carta de permanência', [
      'Você está no plano sem interrupção desde a adesão.',
      'Esta carta vale como prova para outra operadora.',
    ]),
  ),

  asAnyone('GET /cartas/reajuste', () =>
    pdf('Carta de reajuste', ['A mensalidade do seu plano muda no aniversário do contrato.']),
  ),
];
