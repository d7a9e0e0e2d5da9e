import { press, renderApp, screen, see, takesNulls, waitFor } from '@/testing';

takesNulls('consent terms', {
  needs: ['cartao', 'idTermoConsentimento', 'status', 'titulo', 'termo', 'desconsentir'],
  async go() {
    await renderApp('TermosLGPD', { as: 'marina' });
    await press('Descontos em farmácias');
    await see(/^Rejeitado/);
    await press('Aceito');
    await press('Confirmar');
    await waitFor(() => expect(screen.queryByText('Confirmar')).toBeNull());
    await press('Descontos em farmácias');
    await see(/^Aceitado/);
  },
});
