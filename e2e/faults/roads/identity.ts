import { road } from '../road';

export const identity = [
  road(
    'identity confirmation',
    async ({ open, press, pressUnless, sees, showFace, signIn }) => {
      await open();
      await signIn('carla');
      await press('Continuar');
      await pressUnless('Eu li e aceito os termos acima', 'Escolha o documento');
      await pressUnless('Aceitar', 'Escolha o documento');
      await press(/^RG/);
      for (const side of ['Frente do documento', 'Verso do documento']) {
        await sees(side);
        await press('Tirar foto');
        await press('Sim, continuar');
      }
      await press('Próximo');
      await press('Continuar');
      await showFace();
      await pressUnless('Fechar', 'Olá Carla');
      await sees('Olá Carla');
    },
    {
      // Terms that can't be had keep nobody from showing who they are.
      unnoticed: [/^GET .*termo-consentimento-lgpd/],
      // Whoever comes back is signed in already.
      done: [/presses "Entrar"/],
    },
  ),

  road(
    'check-in',
    async ({ press, sees, showFace }) => {
      await press('Check-in para atendimento');
      await press('Continuar');
      await press(/^Clínica Batel/);
      await press('Continuar');
      await showFace();
      await press('Fechar');
      await sees('Olá Fábio');
      await sees(/Positivação facial expira em/);
    },
    // A check-in lasts for hours.
    { as: 'fabio', spared: ['night'] },
  ),
];
