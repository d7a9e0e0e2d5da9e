import { journey } from './journey';

journey(
  'a member consents to their record, shares it with a doctor until the time is up, and takes all back',
  async ({ phone, press, sees, seesNo }) => {
    await sees('Olá Caio');
    await phone((phone) => void phone.open('Res'));
    await press('Habilitar acesso');
    await press('Li e aceito os termos acima');
    await press('Aceitar');
    await sees('Gráficos');

    await press('Compartilhar com médico');
    await press('QRCODE');
    await sees(/^Posicione a marcação/);
    // The camera comes a moment later.
    await sees('Câmera de teste');
    await phone((phone) => {
      const medico = { codMedico: 123, nomeMedico: 'Dr. Rui' };
      phone.emit('camera.onCode', JSON.stringify(medico));
    });
    await press('Aumentar as horas');
    await press('Compartilhar');
    await sees(/^COMPARTILHAMENTO ATIVO ATÉ/);
    await phone((phone) => phone.clock.advance(2 * 3_600_000));
    await sees('COMPARTILHADO POR 2 HORAS');
    await sees('Expirado');

    await press('Voltar');
    await press('Habilitado');
    await press('Habilitar acesso');
    await sees('O que é?');
    await seesNo('Compartilhar com médico');
  },
  { as: 'caio' },
);
