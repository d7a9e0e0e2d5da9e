import { open, press, renderApp, see, seeHandedOver, takesNulls } from '@/testing';

takesNulls('news and campaigns', {
  needs: ['singular', 'cartao', 'avaliacao', 'compartilhamento', 'destaque'],
  async go() {
    await renderApp('Noticias', { as: 'marina' });
    await see('Lista de artigos');
    await open('DetalhesNoticia', { id: 5 });
    await see('Como você avalia essa campanha?');
    await open('Campanhas');
    await see('CAMPANHAS');
    await open('DetalhesCampanha', { id: 70 });
    await see('Como você avalia essa campanha?');
    await press('Compartilhar');
    await seeHandedOver('webPage.load');
    await seeHandedOver('share.open');
  },
});
