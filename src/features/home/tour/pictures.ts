import { dense } from '@/ui/images';

/** Apart from the app's other pictures, so that they come with the tour alone. */
export const pictures = {
  novoApp: dense(require('../../../assets/imgs/tour/novo-app.png')),
  home: dense(require('../../../assets/imgs/tour/home.png')),
  menu: dense(require('../../../assets/imgs/tour/menu.png')),
  perfil: dense(require('../../../assets/imgs/tour/perfil.png')),
  cartaoVirtual: dense(require('../../../assets/imgs/tour/cartao-virtual.png')),
  cartaoVirtualToken: dense(require('../../../assets/imgs/tour/cartao-virtual-token.png')),
  guiaMedico: dense(require('../../../assets/imgs/tour/guia-medico.png')),
  guiaMedicoCompartilhar: dense(require('../../../assets/imgs/tour/guia-medico-compartilhar.png')),
  guiaMedicoResultadoBusca: dense(
    require('../../../assets/imgs/tour/guia-medico-resultado-busca.png'),
  ),
  liberacaoGuias: dense(require('../../../assets/imgs/tour/liberacao-guias.png')),
  extratoUtilizacao: dense(require('../../../assets/imgs/tour/extrato-utilizacao.png')),
  extratoUtilizacaoDetalhe: dense(
    require('../../../assets/imgs/tour/extrato-utilizacao-detalhe.png'),
  ),
  noticias: dense(require('../../../assets/imgs/tour/noticias.png')),
  telefonesContato: dense(require('../../../assets/imgs/tour/telefones-contato.png')),
};
