/*
 * Offers a switch that keeps or forgets the credential for signing in by finger or face. Turning
 * it on opens a sheet for the password, which is checked with a token request, and only an
 * accepted password goes on to be stored. Turning it off forgets the credential and then tells the
 * member in an alert. The switch's value is what the phone reports through `useLoad`, so a
 * cancelled or failed attempt needs no undoing here.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useState } from 'react';
import { useLoad, usePress } from '@/core/hooks';
import { success } from '@/core/http';
import type { Maybe } from '@/core/maybe';
import { phoneSettings } from '@/core/phoneSettings';
import { say } from '@/core/say';
import { getCPFUsuarioPrincipal, requestToken } from '@/core/session';
import { useUsuario } from '@/core/slices';
import {
  forgetCredential,
  isKeptFor,
  storedCredential,
  updateGenericPassword,
  useLegacyPrompt,
} from '@/features/sign-in';
import { Form } from '@/forms/Form';
import { alerts } from '@/platform/alerts';
import { biometrics } from '@/platform/biometrics';
import { afterDialog } from '@/ui/kit/dialogs';
import { ModalBottom } from '@/ui/kit/ModalBottom';
import { SwitchRow } from '@/ui/kit/SwitchRow';

const DISABLED = {
  title: 'Biometria desabilitada',
  message: 'A partir de agora o seu acesso ao app será utilizando a sua senha.',
};

const SHOWN = [phoneSettings, storedCredential];

/** The address is the login's in each of its contracts; the CPF is that of who signed in. */
async function askPhone(email: Maybe<string>) {
  const isOn = await isKeptFor({ email, cpf: getCPFUsuarioPrincipal() });
  return success({ isOn, hasSensor: await biometrics.available() });
}

const forget = async () => success(await forgetCredential());

/**
 * The outer function does nothing on focus; the inner one is the cleanup that runs on blur or
 * unmount. `useFocusEffect` runs again when its callback changes, so an inline arrow would release
 * the sensor at re-renders, perhaps during a prompt.
 */
const releaseOnLeaving = () => () => biometrics.release();

const warn = () => say('warning', 'Ocorreu um erro inesperado, tente novamente');

/** Whether finger or face sign the member in on this phone. */
export function Biometria() {
  const username = useUsuario()?.email;
  const { data: phone, isLoading } = useLoad(askPhone, [username], { of: SHOWN });
  const [legacyPrompt, showLegacyPrompt] = useLegacyPrompt();
  const [isAsking, setAsking] = useState(false);
  const close = () => setAsking(false);
  useFocusEffect(releaseOnLeaving);

  // The rejection is caught inside the press and ends as a warning, so a failed write does not
  // reach `usePress` as an error.
  const [turnOn, isTurningOn] = usePress(async (password: string) =>
    success(await updateGenericPassword(showLegacyPrompt, { username, password }).catch(warn)),
  );
  const [turnOff, isTurningOff] = usePress(forget, {
    done: () => void alerts.show(DISABLED),
  });

  // Nothing is shown until the phone has answered, without a sensor, or without an e-mail, which
  // is the username both checked and stored.
  if (!phone?.hasSensor || !username) return null;

  return (
    <>
      <SwitchRow
        isBusy={isLoading || isTurningOn || isTurningOff}
        onChange={(next) => (next ? setAsking(true) : turnOff())}
        title="Habilitar login com biometria"
        value={phone.isOn}
      />
      <ModalBottom
        header={{ label: 'CONFIRME A SUA SENHA', multiline: true }}
        modal={{ isVisible: isAsking, mayLeave: true, onBackdropPress: close }}
      >
        <ConfirmSenha
          onConfirmed={(password) => {
            // The sheet is closed first and the storing waits for `afterDialog`, so the finger or
            // face prompt does not compete with a closing modal.
            close();
            afterDialog(() => turnOn(password));
          }}
          onRefused={close}
          username={username}
        />
      </ModalBottom>
      {legacyPrompt}
    </>
  );
}

/**
 * `onConfirmed` receives the password just accepted for `username`; `onRefused` gets no reason,
 * and the parent answers it by closing the sheet.
 */
interface ConfirmarSenhaProps {
  username: string;
  onConfirmed: (password: string) => void;
  onRefused: () => void;
}

/** It lives as long as the sheet is open: an answer that comes later changes nothing. */
function ConfirmSenha({ username, onConfirmed, onRefused }: ConfirmarSenhaProps) {
  // The tokens that come are the holder's, and the app may act for another contract: they are dropped.
  const [check] = usePress((password: string) => requestToken({ username, password }), {
    // The first argument, the answer with the tokens, is ignored; the password comes from the
    // press's own arguments.
    done: (_, password) => onConfirmed(password),
    failed: onRefused,
  });

  return (
    <Form
      campos={[
        {
          type: 'password',
          field: { name: 'senha', required: true },
          props: { label: 'Sua senha' },
        },
      ]}
      onSubmit={({ senha }) => check(senha)}
      submitButton={{ label: 'ENVIAR' }}
    />
  );
}
