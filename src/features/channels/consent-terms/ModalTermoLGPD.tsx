import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { usePress } from '@/core/hooks';
import {
  responderTermo,
  subTitulo,
  type TermoConsentimento,
  TermoStatus,
} from '@/features/identity';
import { Checkbox } from '@/forms/Checkbox';
import { Button } from '@/ui/kit/Button';
import { ModalTermo, SEM_TEXTO } from '@/ui/kit/ModalTermo';
import { colors, flex, space } from '@/ui/theme';

interface ModalTermoLGPDProps {
  visible: boolean;
  item: TermoConsentimento;
  cartao: string;
  onClose: () => void;
  /** Hears the term as it is once the back end has taken an answer. */
  onFinish: (item: TermoConsentimento) => void;
}

/** The answer that a term has: nothing while it waits for one. */
const isAccepted = ({ status }: TermoConsentimento) =>
  status === TermoStatus.PENDENTE ? undefined : status === TermoStatus.CONSENTIDO;

/** A term to read and to answer. Only some let an answer be changed, or be no. */
export function ModalTermoLGPD({ visible, item, cartao, onClose, onFinish }: ModalTermoLGPDProps) {
  const [chosen, setChosen] = useState<boolean>();
  const isReadable = Boolean(item.termo);
  const given = isAccepted(item);
  const accepts = chosen ?? given;
  const isNew = accepts !== given && (item.desconsentir || accepts);

  const [send, isSending] = usePress(
    () => responderTermo(item.idTermoConsentimento, cartao, accepts === true),
    {
      taken: ({ status, tsCriacao, beneficiarioResponsavel }) =>
        onFinish({ ...item, status, tsCriacao, beneficiarioResponsavel }),
      done: onClose,
      failed: onClose,
    },
  );

  return (
    <ModalTermo
      onClose={onClose}
      onModalHide={() => setChosen(undefined)}
      subtitulo={subTitulo(item)}
      termo={item.termo || SEM_TEXTO}
      titulo={item.titulo}
      visible={visible}
    >
      {item.desconsentir ? (
        <View style={styles.options}>
          {(isReadable ? [false, true] : [false]).map((option) => (
            <Checkbox
              checkedStyle={styles.checked}
              disabled={isSending}
              itemType="borderButton"
              key={String(option)}
              label={option ? 'Aceito' : 'Rejeito'}
              onChange={() => setChosen(option)}
              style={flex}
              value={accepts === option}
            />
          ))}
        </View>
      ) : (
        given === undefined &&
        isReadable && (
          <Checkbox
            checkedStyle={styles.checked}
            disabled={isSending}
            label="Eu li e aceito os termos acima"
            onChange={setChosen}
            style={styles.check}
            value={accepts === true}
          />
        )
      )}
      {isNew ? (
        <Button
          label={item.desconsentir ? 'Confirmar' : 'Aceitar'}
          loading={isSending}
          onPress={send}
          type="green"
        />
      ) : (
        <Button label="Fechar" onPress={onClose} type="lightGreen" />
      )}
    </ModalTermo>
  );
}

const styles = StyleSheet.create({
  options: { flexDirection: 'row', gap: space.s, marginBottom: space.m },
  check: { marginBottom: space.m },
  checked: { backgroundColor: colors.green, borderColor: colors.green },
});
