/*
 * Sends changes of register data with a photographed document, once as the member `cadastro` and
 * once as `marina`. Each journey makes a new change and then takes up one that came back, by
 * correcting it or by sending a new photo. `photograph` attaches the document; `isListed` closes
 * the notice, opens the requested change from the list and goes back, so that the next step can
 * start from there.
 */
import { journey } from './journey';
import type { Journey } from './member';

/** Each change asks for one document. */
async function photograph({ page, press, sees }: Journey, documento?: string) {
  page.on('filechooser', (camera) => camera.setFiles('backend/pictures/guia.png'));
  await press(/^RG ou CNH/i);
  // The kind of document is pressed just where the caller names one; the second journey calls
  // without it.
  if (documento) await press(documento);
  await press('Escolher foto da galeria');
  await sees(/foto anexada$/);
}

async function isListed({ press, sees }: Journey, name: RegExp) {
  await sees(/^(O protocolo da sua|Recebemos os documentos da) solicitação/);
  await press('Ok');
  // Name and state have to stand in the same entry: `/Rui Prado/` gives the pattern `Rui
  // Prado.*Solicitada`, with case ignored.
  await press(new RegExp(`${name.source}.*Solicitada`, 'i'));
  await sees('Aguardando aprovação');
  await press('Voltar');
}

journey(
  'staff examine a change with its document, and one that they returned is corrected',
  async (member) => {
    const { empty, press, type } = member;
    await press('Ver Mais');
    await press('Cadastro');
    await press(/Lívia Moura/);
    await empty('Nome da mãe');
    await type('Nome da mãe', 'ANA MOURA');
    await press('Solicitar alteração');
    await photograph(member, 'RG');
    await press('Continuar');
    await press('Enviar');
    await isListed(member, /Lívia Moura/);

    await press(/Téo Moura/);
    await press('Corrigir alteração');
    await empty('Nome da mãe');
    await type('Nome da mãe', 'LIVIA MOURA');
    await photograph(member, 'CNH');
    await press('Enviar');
    await press('Enviar');
    await isListed(member, /Téo Moura/);
  },
  { as: 'cadastro' },
);

journey(
  'the register takes a change with its document, and a new photo for one that it returned',
  async (member) => {
    const { press, sees, type } = member;
    await press('Ver Mais');
    await press('Cadastro');
    await press(/Marina Souza Prado/);
    await type('Nome da mãe', 'ANA PRADO LIMA');
    await press('Solicitar alteração');
    await photograph(member);
    await press('Continuar');
    await isListed(member, /Marina Souza Prado/);

    await press(/Rui Prado/);
    await press('Reenviar anexo');
    await press('ADICIONAR FOTO');
    // The file chooser that opens here is answered by the listener that `photograph` left on the
    // page earlier in this journey.
    await press('Escolher foto da galeria');
    await sees(/^Remover/);
    await press('Continuar');
    await press('Enviar');
    await isListed(member, /Rui Prado/);
  },
  { as: 'marina' },
);
