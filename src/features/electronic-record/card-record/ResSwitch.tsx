import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { type Loaded, usePress } from '@/core/hooks';
import { nameOf } from '@/core/member';
import { say } from '@/core/say';
import { useCartaoAtual } from '@/core/slices';
import {
  ConsentSwitch,
  consentirRes,
  desconsentirRes,
  getResStatus,
  type ResStatusCartao,
  SobreRes,
} from '@/features/record-consent';
import { acceptAsRead } from '@/forms/acceptAsRead';
import { ConsentTerm } from '@/forms/ConsentTerm';
import { dialogGone } from '@/ui/kit/dialogs';
import { space } from '@/ui/theme';

const NO_TERM = 'O termo de consentimento não está disponível, tente novamente mais tarde';

export interface ResSwitchProps {
  /** The number of the card. */
  cartao: string;
  status: Loaded<ResStatusCartao>;
  /** The back end has taken the consent, or its withdrawal. */
  onChangeStatus: (consentimento: boolean) => void;
  /** The withdrawal has failed, but not by a mere no: after that the switch stays for another try. */
  onFailed?: () => void;
}

/** Opens the record of a card under its term, and closes it at once. */
export const ResSwitch = (props: ResSwitchProps) => (
  <View style={styles.texts}>
    <SobreRes />
    <ResSwitchStatus {...props} />
  </View>
);

function ResSwitchStatus({ cartao, status, onChangeStatus, onFailed }: ResSwitchProps) {
  const [isReading, setReading] = useState(false);
  const termo = status.data?.termo;
  const nome = nameOf(useCartaoAtual({ numero: cartao, nome: '' }));

  const consentToRead = () =>
    acceptAsRead({
      read: status,
      load: () => getResStatus(cartao),
      textOf: (now) => now.termo,
      accept: () => consentirRes(cartao),
    });

  const [consent, isConsenting] = usePress(consentToRead, {
    async taken() {
      setReading(false);
      // The switch goes with the change, and would take its dialog down halfway.
      await dialogGone();
      onChangeStatus(true);
    },
    undo: () => setReading(false),
  });
  const [withdraw, isWithdrawing] = usePress(() => desconsentirRes(cartao), {
    taken: () => onChangeStatus(false),
    failed: ({ isNo }) => !isNo && onFailed?.(),
  });

  const isConsented = status.data?.consentimento === true;

  function change() {
    // By what holds: it stands on while the term opens, and a second press takes nothing back.
    if (isConsented) void withdraw();
    else if (termo) setReading(true);
    else say('warning', NO_TERM);
  }

  const isOn = isReading || isConsenting || (isConsented && !isWithdrawing);
  return (
    <>
      <ConsentSwitch isBusy={isWithdrawing} onChange={change} value={isOn} {...(isOn ? ON : OFF)} />
      <ConsentTerm
        isSending={isConsenting}
        nome={nome}
        onAccept={consent}
        onClose={() => setReading(false)}
        termo={termo}
        titulo="Termo de consentimento RES"
        visible={isReading}
      />
    </>
  );
}

const ON = {
  titulo: 'Acesso autorizado',
  texto: 'O acesso aos dados do Registro Eletrônico de Saúde (RES) está autorizado',
};
const OFF = {
  titulo: 'Autorizar acesso',
  texto: 'Para autorizar é necessário ler e aceitar o termo',
};

const styles = StyleSheet.create({ texts: { gap: space.m } });
