import {
  choose,
  phone,
  press,
  renderApp,
  screen,
  see,
  seeHandedOver,
  takesNulls,
  type,
  waitFor,
} from '@/testing';

takesNulls('provider directory', {
  needs: ['cartao', 'prestadores', 'enderecos', 'nomeFantasia'],
  async go() {
    await renderApp('GuiaMedico', { as: 'marina' });
    await press('Recentes');
    await press('Clínica São Lucas');
    await see('Contato');
    await press('Saber mais');
    await see('Planos atendidos:');
    await press(/^Compartilhar/);
    await press(/^Ver no mapa/);
    await seeHandedOver('share.open');
    await seeHandedOver('links.open');
    await press('Reportar dados incorretos');
    await choose('Motivo');
    await press('ENVIAR');
    await waitFor(() => expect(phone.calls('alerts.show')).toHaveLength(1));
    await seeHandedOver('alerts.show');
  },
});

takesNulls('providers that a search finds', {
  needs: ['enderecos', 'prestadorEspecialidades', 'nomeFantasia'],
  async go() {
    await renderApp('GuiaMedico', { as: 'marina' });
    await press('Médicos');
    await see('Vitória - ES');
    await type(/^Nome/, 'ana lima amaral');
    await waitFor(() => expect(screen.getByLabelText('BUSCAR')).toBeEnabled());
    await press('BUSCAR');
    await press(/^Ana Lima Amaral/);
    await see('Saber mais');
  },
});

takesNulls('providers on the map', {
  needs: ['enderecos', 'nomeFantasia'],
  async go() {
    const params = { screen: 'GuiaMedicoHomeResultado', params: { search: 'lucas' } };
    await renderApp('GuiaMedico', { as: 'marina', params });
    await press('Mostrar listagem');
    await see('Clínica São Lucas');
  },
});
