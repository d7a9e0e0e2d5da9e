/*
 * Registers a person by CPF, picks one of the cards found, and goes on through birth date, contact
 * data and password to the confirmation of the e-mail, which ends in a signed-in app.
 */
import { journey } from './journey';

journey(
  'a person with two cards registers by CPF and confirms the e-mail',
  async ({ choose, backend, press, sees, type }) => {
    await press('Criar nova conta');
    await type('CPF', '92502612764');
    await press('Continuar');
    await press('CORVIA FAMÍLIA');
    await choose('Data de nascimento');
    await press('Continuar');
    await press('Outro');
    await type('Digite aqui outro local', 'Na recepção do hospital');
    await press('Salvar');

    await type('Celular', '27999990001');
    await type(/^E-mail/, 'heitor@example.com');
    await type('Confirme seu e-mail', 'heitor@example.com');
    await type('Senha', 'abc12345');
    await press('Continuar');
    await press('Fechar');

    await sees('Ativação de cadastro');
    // The code comes from the newest mail in the back end's outbox, so this has to follow the
    // sending of the form.
    await type(/código/, backend.world.outbox.at(-1)?.code ?? '');
    await press('Entrar');
    await sees('Olá Heitor');
  },
  // The wheels of a date open at today: on a birthday none has to be turned.
  { phone: (phone) => phone.clock.set('1970-10-10T12:00:00') },
);
