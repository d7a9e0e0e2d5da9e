import assert from 'node:assert/strict';
import { journey } from './journey';
import type { Journey } from './member';

const lastOpened = ({ phone }: Journey) =>
  phone((phone) => String(phone.calls('links.open').at(-1)?.args[0]));

async function findPaediatricians({ press, sees }: Journey) {
  await press('Médicos');
  await sees('Vitória - ES');
  await press(/^Especialidade/);
  await press('Pediatria');
  await press('BUSCAR');
  await sees(/\d\skm$/);
}

async function findAurora({ press, sees, type }: Journey) {
  await press('Hospitais');
  await sees('Vitória - ES');
  await type(/^Nome/, 'aurora');
  await press('BUSCAR');
  await sees('Hospital Aurora');
}

journey(
  'a visitor calls the nearest paediatrician, and scrolls on to the next page',
  async (visitor) => {
    const { page, press, backend } = visitor;
    await press('Acessar o guia médico online');
    await findPaediatricians(visitor);

    const lines = await page.getByText(/\d\skm$/).allTextContents();
    assert.match(lines[0] ?? '', / 0,\d\d\skm$/);
    await page
      .getByRole('button', { name: /^Ligar/ })
      .first()
      .tap();
    assert.match(await lastOpened(visitor), /^tel:027\d{8}$/);
    await page
      .getByRole('button', { name: /^Abrir no mapa/ })
      .first()
      .tap();
    await page.waitForFunction(`phone.calls('links.open').length === 2`);
    assert.match(await lastOpened(visitor), /^(geo|maps):-20\./);

    const hasMore = () => backend.log.some(({ query }) => query.limite === '30,30');
    await page.mouse.move(100, 700);
    for (let turn = 0; turn < 50 && !hasMore(); turn++) {
      await page.mouse.wheel(0, 900);
      await page.waitForTimeout(100);
    }
    assert(hasMore());
    assert(!backend.log.some(({ path }) => path.includes('favoritos')));
  },
);

journey('a visitor finds a hospital in another city on the map, and shares it', async (visitor) => {
  const { press, sees, type, phone } = visitor;
  await press('Acessar o guia médico online');
  await press('Hospitais');
  await sees('Vitória - ES');
  await press(/^Cidade de atendimento/);
  await type('Pesquise a cidade', 'curitiba');
  await press('Curitiba - PR');
  await visitor.seesNo('Pesquise a cidade');
  await type(/^Nome/, 'aurora');
  await press('BUSCAR');
  await press('HOSPITAL AURORA LTDA');
  await press('Hospital Aurora');
  await sees(/Rua Lapa/i);
  await press(/^Compartilhar/);
  assert.match(await phone((phone) => JSON.stringify(phone.calls())), /Enviado pelo App Corvia/);
});

journey(
  'a member stars a hospital, and finds the star after a restart',
  async (member) => {
    const { press, sees, reopen } = member;
    await press('Guia Médico');
    await findAurora(member);
    await press(/^Adicionar aos favoritos/);
    await press('Hospital Aurora');
    await sees('Contato');
    await sees(/^Remover dos favoritos/);

    await reopen();
    await press('Guia Médico');
    await press('Favoritos');
    await sees('Hospital Aurora');
    await press(/^Remover dos favoritos/);
    await sees('Você ainda não adicionou nenhum prestador aos favoritos.');
  },
  { as: 'marina' },
);

journey(
  'a member calls a paediatrician near them',
  async (member) => {
    await member.press('Guia Médico');
    await findPaediatricians(member);
    await member.page
      .getByRole('button', { name: /^Ligar/ })
      .first()
      .tap();
    assert.match(await lastOpened(member), /^tel:027\d{8}$/);
  },
  { as: 'marina' },
);

journey('without signal a search says so, and goes on when it is back', async (visitor) => {
  const { page, press, sees } = visitor;
  await press('Acessar o guia médico online');
  await press('Urgências e emergências');
  await sees('Vitória - ES');
  await page.route('**/api/**', (route) => route.abort('internetdisconnected'));
  await press('BUSCAR');
  await sees(/^Ocorreu um problema para carregar/);
  await page.unrouteAll();
  await press('Tentar novamente');
  await sees(/\d\skm$/);
});
