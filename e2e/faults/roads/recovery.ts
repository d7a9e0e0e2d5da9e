import { newResetToken } from '../../../backend/areas/account';
import { road } from '../road';
import type { Traveller } from '../traveller';
import { changePassword } from './account';
import { bornToday, memberOf, SAME_DAY } from './people';

const OTAVIO = { id: 519, cpf: '14077873495', card: '01000000005190005' };

/** Whether a face may stand in for the e-mail is only asked in passing. */
const asOtavio = {
  prepare: bornToday(OTAVIO.card),
  spared: SAME_DAY,
  unnoticed: [/singulares\/positivacao/],
};

async function identify({ choose, open, press, type }: Traveller, cpf: string) {
  await open();
  await press('Entrar');
  await press('Esqueci/Trocar senha ou e-mail');
  await type('CPF', cpf);
  await choose('Data de nascimento');
  await press('Continuar');
}

async function choosePassword({ press, sees, type }: Traveller) {
  await type('Nova senha', 'segredo1');
  await type('Confirme sua nova senha', 'segredo1');
  await press('Concluir');
  await sees('Nova senha cadastrada');
}

export const recovery = [
  road(
    'password by e-mail',
    async (member) => {
      await identify(member, OTAVIO.cpf);
      await member.sees('E-mail enviado');
    },
    asOtavio,
  ),

  road('password by the reset link', async (member) => {
    const { backend, openLink } = member;
    const token = newResetToken(backend.world, memberOf(backend, OTAVIO.id));
    await openLink(`/adm/recuperar-senha-cliente.jsf?token=${token}`);
    await choosePassword(member);
  }),

  road(
    'password by face',
    async (member) => {
      const { press, showFace } = member;
      await identify(member, '51361471565');
      await press('Reconhecimento facial');
      await press('Continuar');
      await showFace();
      await press('Fechar');
      await choosePassword(member);
    },
    // Whoever can't be recognised now gets an e-mail.
    { prepare: bornToday('09010000000005010'), spared: SAME_DAY, detours: [/^E-mail enviado$/] },
  ),

  road(
    'another e-mail before sign-in',
    async (member) => {
      const { press, sees, type } = member;
      await identify(member, OTAVIO.cpf);
      await press('Meu e-mail está errado');
      await press('Continuar');
      await type('Novo e-mail', 'otavio@example.com');
      await type('Confirme o novo e-mail', 'otavio@example.com');
      await press('Concluir');
      await sees('Novo e-mail cadastrado');
    },
    asOtavio,
  ),

  road(
    'blocked account',
    async (member) => {
      const { choose, open, press, sees, signIn } = member;
      await open();
      await signIn('bloqueado');
      await press('Trocar senha');
      await choose('Data de nascimento');
      await press('Continuar');
      await changePassword(member, 'abc12345');
      await sees('Sua senha foi alterada com sucesso!');
    },
    {
      // Nothing that is loaded tells of a password.
      spared: [...SAME_DAY, 'faster'],
      prepare(backend) {
        bornToday('01000000005110001')(backend);
        backend.change(511, { record: { usuario: { situacaoCadastroDocumento: 'APROVADO' } } });
      },
    },
  ),
];
