import { act, advance, open, phone, press, renderApp, see, takesNulls } from '@/testing';

takesNulls('registration by CPF', {
  async go() {
    await renderApp();
    await open('Cadastro', { screen: 'CPF', params: { cpf: '92502612764' } });
    await press('Continuar');
    await see(/Escolha a carteirinha|Selecione sua Corvia/);
  },
});

takesNulls('registration at a cooperative', {
  needs: ['singulares'],
  async go() {
    await renderApp();
    await open('Cadastro', { screen: 'SelecionarSingular', params: { cpf: '82292302420' } });
    await press('Selecione sua Corvia');
    await see(/^0902/);
    await press(/^0901/);
    await advance(1000);
    await see('Confirme os dados');
  },
});

takesNulls('registration by QR code', {
  needs: ['nascimento'],
  async go() {
    await renderApp();
    await open('Cadastro', { screen: 'QRCode' });
    await see(/Posicione o quadrado/);
    await advance(1500);
    await act(async () => phone.emit('camera.onCode', 'QR09020000000009028'));
    await see('Confirme os dados');
    await press('Continuar');
    await see(/Por onde você conheceu|Confirme seu e-mail/);
  },
});
