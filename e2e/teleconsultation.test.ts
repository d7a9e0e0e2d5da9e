import assert from 'node:assert/strict';
import { readFile } from 'node:fs/promises';
import { journey } from './journey';

const FACE_CHECK = { timeout: 60_000 };
const WAITING = /^A sala para atendimento ficará disponível 10 minutos antes/;

journey(
  'a member enters the consultation ten minutes before its start, after the face check, and hangs up',
  async ({ backend, page, phone, press, sees, seesNo }) => {
    // It begins in a quarter of an hour.
    await press('Agenda Médica');
    await press(/Telemedicina/);
    await sees(WAITING);
    await phone((phone) => phone.clock.advance(5 * 60_000));
    await seesNo(WAITING);

    await press('Ir para a consulta');
    await sees(/^Para manter a sua segurança/);
    assert.equal(await page.locator('iframe').count(), 0);
    await press('Continuar');
    await page
      .getByRole('button', { name: /^fechar$/i })
      .last()
      .waitFor(FACE_CHECK);
    await press('Fechar');

    const room = page.frameLocator('iframe[title="Teleatendimento"]');
    await room.getByRole('heading', { name: 'Teleatendimento' }).waitFor();
    await room.getByText(/^Fábio/).waitFor();
    assert(backend.log.some(({ path }) => path.endsWith('/beneficiario/atendimento')));
    await room.getByRole('button', { name: 'Entrar na consulta' }).tap();
    await room.getByRole('button', { name: 'Desligar' }).tap();

    await page.locator('iframe').waitFor({ state: 'detached' });
    await sees('Consulta marcada para:');
  },
  { as: 'fabio' },
);

journey(
  "the office's confirmation puts a dependant's appointment into the calendar",
  async ({ page, phone, press, sees }) => {
    await sees('Olá Marina');
    const download = page.waitForEvent('download');
    await phone(
      (phone) =>
        void phone.emit('push.onOpened', {
          page: 'AgendaOnlineTabsPage',
          cdInternoAtendimento: '9005',
          data: '31/01/2030',
          hora: '23:30',
          lembrete: '60',
          mensagem: 'Consulta com Fernanda Leal',
          local: 'Rua Sete de Setembro, 120',
        }),
    );
    await sees(/^Foi adicionado na agenda do seu celular/);
    await press('OK');
    await sees('Rui Prado');
    await sees('Fernanda Leal');
    // The buttons at the foot of these screens reach from edge to edge.
    assert.equal(await page.evaluate(() => innerWidth), page.viewportSize()?.width);

    // The phone is three hours behind UTC, where the next month has begun by then.
    const lines = (await readFile(await (await download).path(), 'utf8')).split('\r\n');
    assert.deepEqual(
      lines.filter((line) => /^(DTSTART|DTEND|SUMMARY|LOCATION|TRIGGER)/.test(line)),
      [
        'DTSTART:20300201T023000Z',
        'DTEND:20300201T033000Z',
        'SUMMARY:Consulta com Fernanda Leal',
        'LOCATION:Rua Sete de Setembro\\, 120',
        'TRIGGER;VALUE=DATE-TIME:20300201T013000Z',
      ],
    );
  },
  { as: 'marina' },
);
