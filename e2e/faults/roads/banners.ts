import { road } from '../road';
import { grant, MARINA } from './people';

export const banners = [
  road(
    'home banners and sibling app',
    async ({ press, reopen, sees, seesNo }) => {
      await reopen();
      await press('Baixe o app Vibo aqui');
      await press('Baixar o app');
      await seesNo('App Vibo');
      await press('Destaque da sua Corvia');
      await sees(/Vacina/);
    },
    {
      as: 'marina',
      prepare(backend) {
        grant(backend, MARINA, 'ben_app_vibo_home');
        // One that stands for guide release too, so that it stands alone and never turns away.
        const banner = { id: 1, tipo: 'NOTICIA', idExterno: 5, foto: 'campanha.png' };
        const alone = { ...banner, funcionalidade: 'ConsultaSolicitacoesPage' };
        backend.change(MARINA, { record: { banners: [alone] } });
      },
    },
  ),
];
