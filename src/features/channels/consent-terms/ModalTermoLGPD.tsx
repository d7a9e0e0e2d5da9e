import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { type Loaded, usePress } from '@/core/hooks';
import type { Maybe } from '@/core/maybe';
import {
  getListTermos,
  responderTermo,
  subTitulo,
  type TermoConsentimento,
  TermoStatus,
} from '@/features/identity';
import { acceptAsRead } from '@/forms/acceptAsRead';
import { Checkbox } from '@/forms/Checkbox';
import { ConsentTerm } from '@/forms/ConsentTerm';
import { Button } from '@/ui/kit/Button';
import { ModalTermo, type ModalTermoProps, SEM_TEXTO } from '@/ui/kit/ModalTermo';
import { flex, space } from '@/ui/theme';

interface ModalTermoLGPDProps {
  visible: boolean;
  item: TermoConsentimento;
  /** Those of the card, among which it was read. */
  list: Loaded<TermoConsentimento[]>;
  cartao: string;
  onClose: () => void;
  /** Hears the term as it is once the back end has taken an answer. */
  onFinish: (item: TermoConsentimento) => void;
}

/** The answer that a term has: nothing while it waits for one. */
const isAccepted = ({ status }: TermoConsentimento) =>
  status === TermoStatus.PENDENTE ? undefined : status === TermoStatus.CONSENTIDO;

/** It, as a list has it. */
export const findTermo = (termos: Maybe<TermoConsentimento[]>, item: TermoConsentimento) =>
  termos?.find(({ idTermoConsentimento: id }) => id === item.idTermoConsentimento);

/** A term to read and to answer. Only some let an answer be changed, or be no. */
export function ModalTermoLGPD({
  visible,
  item,
  list,
  cartao,
  onClose,
  onFinish,
}: ModalTermoLGPDProps) {
  function answer(accepts: boolean) {
    const respond = () => responderTermo(item.idTermoConsentimento, cartao, accepts);
    if (!accepts) return respond();
    return acceptAsRead({
      read: list,
      load: () => getListTermos(cartao, true),
      textOf: (termos) => findTermo(termos, item)?.termo,
      accept: respond,
    });
  }

  const [send, isSending] = usePress(answer, {
    taken({ status, tsCriacao, beneficiarioResponsavel }) {
      onFinish({
        ...item,
        status,
        tsCriacao,
        // Not every answer names them.
        beneficiarioResponsavel: beneficiarioResponsavel ?? item.beneficiarioResponsavel,
      });
      onClose();
    },
    undo: onClose,
  });

  const term = {
    onClose,
    subtitulo: subTitulo(item),
    termo: item.termo,
    titulo: item.titulo,
    visible,
  };
  const given = isAccepted(item);
  return item.desconsentir ? (
    <TermoComEscolha {...term} given={given} isSending={isSending} onAnswer={send} />
  ) : (
    <ConsentTerm
      {...term}
      isAnswered={given !== undefined}
      isSending={isSending}
      onAccept={() => send(true)}
    />
  );
}

interface TermoComEscolhaProps extends ModalTermoProps {
  given: boolean | undefined;
  isSending: boolean;
  onAnswer: (accepts: boolean) => unknown;
}

/** Who can't read the term can still reject it. */
function TermoComEscolha({
  given,
  isSending,
  onAnswer,
  onClose,
  termo,
  ...frame
}: TermoComEscolhaProps) {
  const [chosen, setChosen] = useState<{ accepts: boolean; termo: Maybe<string> }>();
  // Renewed, the text may say something else than what was chosen for.
  const accepts = chosen && chosen.termo === termo ? chosen.accepts : given;

  return (
    <ModalTermo
      {...frame}
      onClose={onClose}
      onModalHide={() => setChosen(undefined)}
      termo={termo || SEM_TEXTO}
    >
      <View style={styles.options}>
        {(termo ? [false, true] : [false]).map((option) => (
          <Checkbox
            disabled={isSending}
            itemType="borderButton"
            key={String(option)}
            label={option ? 'Aceito' : 'Rejeito'}
            onChange={() => setChosen({ accepts: option, termo })}
            style={flex}
            useZeloraStyle
            value={accepts === option}
          />
        ))}
      </View>
      {accepts === undefined || accepts === given ? (
        <Button label="Fechar" onPress={onClose} type="lightGreen" />
      ) : (
        <Button
          label="Confirmar"
          loading={isSending}
          onPress={() => onAnswer(accepts)}
          type="green"
        />
      )}
    </ModalTermo>
  );
}

const styles = StyleSheet.create({
  options: { flexDirection: 'row', gap: space.s, marginBottom: space.m },
});
