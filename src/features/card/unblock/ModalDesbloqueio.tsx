import { StyleSheet, View } from 'react-native';
import { type Dia, dateBrToDate, toDia } from '@/core/format';
import { FUNCIONALIDADES as F } from '@/core/funcionalidades';
import type { Maybe } from '@/core/maybe';
import { usePermission } from '@/core/permissions';
import { type Campo, Form } from '@/forms/Form';
import { lastExpiry } from '@/forms/lastExpiry';
import { Fact } from '@/ui/kit/Fact';
import { ModalBottom } from '@/ui/kit/ModalBottom';
import { UserCardSelect } from '@/ui/kit/UserCardSelect';
import { Text } from '@/ui/Text';
import { space } from '@/ui/theme';
import type { CartaoBloqueado } from './services';

const YEARS_AHEAD = 30;

/** Some cooperatives write it "DD/MM/YYYY". */
const dayOf = (validade: Maybe<string>) => toDia(validade) ?? toDia(dateBrToDate(validade));

/** Whoever has the card in hand can read its last day. The back end isn't asked about it. */
const expiryField = (validade: Maybe<string>): Campo => ({
  type: 'date',
  field: {
    name: 'validade',
    required: true,
    validation: (chosen?: Dia) =>
      !chosen || chosen === dayOf(validade) ? undefined : 'Validade incorreta',
  },
  props: { label: 'Validade', maxDate: lastExpiry(YEARS_AHEAD) },
});

interface ModalDesbloqueioProps {
  /** The sheet is open while there is one. */
  cartao: CartaoBloqueado | undefined;
  isSending: boolean;
  onUnblock: (cartao: CartaoBloqueado) => unknown;
  onClose: () => void;
}

/** Why a card is blocked, and the button that unblocks it. */
export function ModalDesbloqueio({ cartao, isSending, onUnblock, onClose }: ModalDesbloqueioProps) {
  const asksForExpiry = usePermission(F.FUNC_DESBLOQUEIO_CARTAO_DATA_VALIDADE);
  return (
    <ModalBottom
      header={{ label: 'DESBLOQUEIO DE CARTÃO', multiline: true }}
      modal={{ isVisible: cartao !== undefined, onBackdropPress: onClose }}
    >
      {cartao && (
        <UserCardSelect
          initialValue={{ numero: cartao.numero ?? '', nome: cartao.nome ?? '' }}
          key={cartao.numero}
          readOnly
        />
      )}
      {cartao?.protocolo ? (
        <View style={styles.reason}>
          <Fact label="Protocolo" value={cartao.protocolo} />
          <Text>{cartao.motivoBloqueio}</Text>
        </View>
      ) : null}
      {cartao && (
        <Form
          campos={asksForExpiry ? [expiryField(cartao.validade)] : []}
          onSubmit={() => onUnblock(cartao)}
          submitButton={{ label: 'DESBLOQUEAR', loading: isSending }}
        />
      )}
    </ModalBottom>
  );
}

const styles = StyleSheet.create({ reason: { gap: space.xs, marginBottom: space.m } });
