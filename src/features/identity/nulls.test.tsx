import { clock } from '@/platform/clock';
import { backend, press, renderApp, screen, see, takesNulls } from '@/testing';

const CHECK_IN = '/positivacao/app/v1/positivacao/beneficiario';
const FACE_CHECK = ['singular', 'cartao', 'verificacaoReconhecimentoFacial', 'cadastroRealizado'];

takesNulls('check-in', {
  needs: FACE_CHECK,
  async go() {
    await renderApp('PositivacaoFacial', { as: 'fabio' });
    await press('Continuar');
    await see(/1230|Batel|Nenhum local/);
  },
});

takesNulls('a check-in that still counts', {
  needs: FACE_CHECK,
  async go() {
    const expiracao = new Date(clock.now() + 600_000).toISOString();
    const body = {
      cadastroRealizado: true,
      positivado: true,
      expiracao,
      idEndereco: null,
      nome: 'Sem local',
    };
    backend.answer({ method: 'GET', path: CHECK_IN, body, times: 2 });
    await renderApp('PositivacaoFacial', { as: 'fabio' });
    await see(/expira em/);
    expect(screen.queryByText('Sem local')).toBeNull();
  },
});
