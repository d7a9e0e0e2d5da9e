import { road } from '../road';
import type { Traveller } from '../traveller';

const as = 'marina';
const BIOMETRY = 'Habilitar login com biometria';

const before = ({ press }: Traveller) => press('Perfil');

export const profile = [
  road(
    'profile: access granted and withdrawn',
    async ({ press, sees }) => {
      await press(/^Permitir acesso às informações/);
      await press('Rui Prado');
      await press('Aceitar');
      await sees('Termo de aceite: Rui Prado');
      await press('Rui Prado');
      await sees('Permissão de acesso revogada!');
    },
    { as, before, done: [/presses "Aceitar"/] },
  ),

  road(
    "profile: the dependants' setting",
    async ({ press, sees }) => {
      await press('Perfil');
      await press('Dependentes podem ver os cartões dos outros dependentes');
      await press('Aceitar');
      await sees('Alterado com sucesso.');
    },
    { as },
  ),

  road(
    'profile: biometrics',
    async ({ press, seesChecked, type }) => {
      await press(BIOMETRY);
      await type('Sua senha', 'abc12345');
      await press('ENVIAR');
      await seesChecked(BIOMETRY);
    },
    {
      as,
      async before({ phone, press }) {
        await phone((phone) => phone.set({ biometrics: true }));
        await press('Perfil');
        await press(/^Configuração de conta/);
      },
    },
  ),

  road(
    'profile: a notification topic',
    async ({ press, seesChecked }) => {
      await press(/^Notificações Configure/);
      await press('Notícias');
      await seesChecked('Notícias', false);
    },
    // The topics come with the phone's registration.
    { as, before, dependsOn: [/onesignal$/] },
  ),

  road(
    'profile: a linked account',
    async ({ press, seesChecked }) => {
      await press(/^Configuração de conta/);
      await press(/^Habilitar login com Google/);
      await press('Google');
      await seesChecked('Google');
    },
    { as, before },
  ),
];
