import { getState } from '@/core/store';
import {
  advance,
  backend,
  choose,
  open,
  press,
  renderApp,
  screen,
  see,
  takesNulls,
  waitFor,
} from '@/testing';
import { Starts, startAnew } from './popups/testStarts';
import { Home } from './screens/Home';

takesNulls('home, card and profile', {
  needs: ['cartoes'],
  async go() {
    await renderApp(undefined, { as: 'marina' });
    await see(/Olá/);
    await open('Perfil');
    await see('Sair do aplicativo');
    await open('HomeSubmenu', {});
    await see(/Cartão/);
    await open('HomeTelefones');
    await see('Contato com a Corvia');
    for (const cartao of getState().beneficiario.cartoes ?? []) {
      await open('Home');
      await open('CartaoVirtual', { screen: 'DetalhesCartaoVirtual', params: { cartao } });
      await see('VERSO');
    }
    await press(/QRCode\/Token/);
    await advance(1000);
    await see(/token/i);
  },
});

takesNulls('widgets and banners of the home', {
  needs: ['cartao', 'resumo', 'situacao', 'banners'],
  async go() {
    await renderApp(<Home />, {
      as: 'avisos',
      routes: ['Autorizacao', 'Boletos', 'LiberacaoGuia'],
    });
    await see('Fatura vencida');
    await see(/^0\d$/);
    await see('Liberação de Guias');
  },
});

takesNulls('pop-ups of the home', {
  needs: ['ok', 'deveExibirModalInadimplencia', 'boletosInadimplentes'],
  async go() {
    backend.answer({
      method: 'GET',
      path: '/beneficiario/app/v1/nps/habilitar',
      status: 204,
      times: 2,
    });
    const routes = ['Campanhas', 'LiberacaoGuia', 'Boletos'] as never[];
    await renderApp(<Starts />, { as: 'avisos', routes });
    for (const text of ['FECHAR', /^Solicitante:/]) {
      await see(text);
      await press('FECHAR');
      await startAnew();
    }
    await see('Titulos em atraso');
  },
});

takesNulls('tour, services and review', {
  needs: ['servicosExternos'],
  async go() {
    await renderApp(undefined, { as: 'marina', tour: true });
    await see(/cara nova!|Notícias/);
    await press('Pular');
    await open('HomeSubmenu', { value: 'avalie' });
    await press('Avalie o app');
    await press('5 estrelas');
    await press('Confirmar');
    await see('Avaliar na Play Store');
    await open('ServicoExterno', { id: 31 });
    await see(/Portal Parceiro|Serviço não encontrado/i);
  },
});

takesNulls('care in another city', {
  needs: ['cidades', 'singulares', 'servicosExternos', 'titulo', 'singular', 'uf'],
  async go() {
    await renderApp('AtendimentoOutraCidade', { as: 'marina' });
    await press('Onde quero ser atendido');
    await press('Linhares - ES');
    await waitFor(() =>
      expect(screen.getByRole('button', { name: /^Local de atendimento/ })).toBeEnabled(),
    );
    await choose('Local de atendimento');
    await press('Próximo');
    await see('Portal Norte Capixaba');
  },
});
