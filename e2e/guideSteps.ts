// The stretches of a guide release that its journeys and its roads have in common.
import type { Journey } from './member';

const GUIDE = 'backend/pictures/guia.png';

/** Every photo that the member takes or chooses from now on is this one. */
export const holdGuide = ({ page }: Journey) =>
  page.on('filechooser', (picker) => picker.setFiles(GUIDE));

export const openRequests = ({ press }: Journey) => press(/solicitações de liberação de guias/);

/** From the introduction to the city, in whose unit each procedure needs documents of its own. */
export async function reachCity({ press, sees }: Journey) {
  await press('Próximo');
  await sees('Nova liberação de guia');
  await press('Ok');
}

/** From the list to the kinds of request that the city's unit offers. */
async function chooseCity(member: Journey, city: string) {
  const { press, type } = member;
  await press('Solicitar nova liberação');
  await reachCity(member);
  await press(/^Pesquise e selecione onde/);
  await type('Pesquise a cidade', city.split(' ')[0] ?? '');
  await press(city);
}

async function nameDoctor({ press, type }: Journey) {
  await type('Número no conselho', '12345');
  await press('Próximo');
  await press('Confirmar');
}

/** The automated flow, in a unit that has every step. */
export async function reachGuideReading(member: Journey) {
  const { press } = member;
  await openRequests(member);
  await chooseCity(member, 'Vitória - ES');
  await press('Exames');
  await press('Iniciar');
  await nameDoctor(member);
  await press(/HOSPITAL AURORA/);
  await press('Próximo');
}

/** The photo flow, in a unit that reads no guides. */
export async function reachConfirmationByPhoto(member: Journey) {
  const { press, sees } = member;
  await openRequests(member);
  await chooseCity(member, 'Curitiba - PR');
  await press('Cirurgia');
  await press('Iniciar');
  await nameDoctor(member);
  await press('Anexar foto');
  await press('Escolher foto da galeria');
  await sees('Foto anexada');
  await press('Próximo');
}

export async function photographGuide({ press, sees }: Journey) {
  await press('Anexar foto');
  await press('Escolher foto da galeria');
  await press('Selecionar imagem');
  await sees('Foto anexada');
}

export async function confirmAndSend({ press }: Journey) {
  await press('Confirmo os dados');
  await press('Enviar');
  await press('Confirmar');
}

/** Opens what the request of that protocol waits for. */
export async function complement(member: Journey, protocol: string) {
  await openRequests(member);
  await member.press(new RegExp(`Protocolo: ${protocol}`));
  await member.press('Complementar');
}

export async function addPhoto({ page, press }: Journey) {
  const photos = page.getByLabel('Foto anexada').filter({ visible: true });
  await press('ADICIONAR FOTO');
  await press('Escolher foto da galeria');
  const before = await photos.count();
  await press('Ok, entendi');
  await photos.nth(before).waitFor();
}
