/*
 * Hands `takesNulls` a walk from connecting a scale through starting a measurement to the screen
 * where it can be saved.
 */
import { isAt, phone, press, renderApp, see, takesNulls } from '@/testing';

takesNulls('a measurement with a device', {
  async go() {
    phone.devices.appear({ sdk: 'HC900', name: 'BioHealth', address: '02' });
    await renderApp('Dispositivos', { as: 'marina' });
    await press('Conectar BioHealth');
    await see('Balança conectada!');
    await press('iniciar medição');
    await isAt('Medicao');
    await see('salvar');
  },
});
