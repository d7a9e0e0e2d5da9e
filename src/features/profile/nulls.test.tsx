import { backend, open, press, renderApp, screen, see, takesNulls } from '@/testing';

takesNulls('contracts', {
  needs: ['cartoes', 'cpf'],
  async go() {
    await renderApp('Multicontrato', { as: 'marina' });
    await screen.findAllByRole('radio');
    await see('Adicionar contrato');
    await press('Adicionar contrato');
    await see('Adicionar outro cartão');
    await press(/^0 902/);
    await see('Confirme os dados');
  },
});

takesNulls('access of the family and linked accounts', {
  needs: ['permissoes'],
  async go() {
    await renderApp('PermitirAcesso', { as: 'marina' });
    await see(/Beneficiário acima de 18 anos/);
    const body = [{ redeSocial: null }];
    backend.answer({ method: 'GET', path: '/seguranca/app/v1/redes-sociais', body });
    await open('RedeSocial');
    await screen.findByRole('checkbox', { name: 'Google', busy: false });
  },
});
