import isEqual from 'fast-deep-equal';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { usePress } from '@/core/hooks';
import { success } from '@/core/http';
import type { Maybe } from '@/core/maybe';
import type { Beneficiario, BoletoInadimplente } from '@/core/member';
import { useNavigation } from '@/core/navigation';
import { followRecord } from '@/core/session';
import { setConfirmacaoBoletoInadimplente } from '@/core/slices';
import { dispatch } from '@/core/store';
import { Checkbox } from '@/forms/Checkbox';
import { clock } from '@/platform/clock';
import { Button } from '@/ui/kit/Button';
import { afterDialog } from '@/ui/kit/dialogs';
import { Notice, type PopupProps } from '@/ui/kit/Notice';
import { Text } from '@/ui/Text';
import { colors } from '@/ui/theme';
import { confirmLeituraBoletoAtrasado } from '../services';
import { TitulosBeneficiario } from './TitulosBeneficiario';

const TITLE = 'Boleto em aberto';

const USUAL_TEXT =
  'Prezado beneficiário, constatamos que os títulos abaixo estão em aberto, favor providenciar o pagamento para que os serviços contratados não sejam cancelados.';

/** A record that hasn't heard of the reading would have the same told again. */
const isTold = ({ usuario }: Beneficiario) => !usuario?.deveExibirModalInadimplencia;

/** After this long the dialog closes, and the recording goes on. */
const PATIENCE = 3000;

interface ModalInadimplentesProps extends PopupProps {
  /** The cooperative's own words. */
  text?: Maybe<string>;
  data: BoletoInadimplente[];
}

/** Tells of overdue bills. The only way out is to confirm having read it. */
export function ModalInadimplentes({ text, data, isVisible, onClose }: ModalInadimplentesProps) {
  const navigation = useNavigation();
  const [read, setRead] = useState<BoletoInadimplente[]>();
  // Renewed, they may be others, which nobody has read yet.
  const isAware = isEqual(read, data);

  // A reading that was not recorded keeps nobody from their card or from paying: it is asked again.
  async function recordReading() {
    const documentos = data.map(({ doc }) => doc).filter((doc) => typeof doc === 'number');
    const recording = confirmLeituraBoletoAtrasado(documentos).then((recorded) => {
      if (recorded.ok) {
        dispatch(setConfirmacaoBoletoInadimplente());
        void followRecord(isTold);
      }
      return recorded;
    });
    const inTime = await Promise.race([recording, clock.sleep(PATIENCE)]);
    onClose();
    return inTime ?? success(undefined);
  }

  const openBills = () => afterDialog(() => navigation.navigate('Boletos'));
  const [pay, isPaying] = usePress(recordReading, { done: openBills, failed: openBills });
  const [close, isClosing] = usePress(recordReading);
  const isBusy = isPaying || isClosing;

  return (
    <Notice
      footer={
        <>
          <Checkbox
            disabled={isBusy}
            label="Estou ciente"
            onChange={(isTicked) => setRead(isTicked ? data : undefined)}
            touchableStyle={styles.aware}
            value={isAware}
          />
          <Button
            disabled={!isAware || isBusy}
            label="Ir para pagamento"
            loading={isPaying}
            onPress={pay}
            type={isAware ? 'green' : 'gray'}
          />
          <Button
            disabled={!isAware || isBusy}
            label="Fechar"
            loading={isClosing}
            onPress={close}
            type={isAware ? 'lightGreen' : 'gray'}
          />
        </>
      }
      isVisible={isVisible}
      name={TITLE}
      readFirst
    >
      <View>
        <Text accessibilityRole="header" size={32} style={styles.centred} weight="bold">
          Atenção!
        </Text>
        <Text size={20} style={styles.centred} weight="semibold">
          {TITLE}
        </Text>
      </View>
      <Text color={colors.grayLight} look="heading" style={styles.centred}>
        {text || USUAL_TEXT}
      </Text>
      <TitulosBeneficiario data={data} />
    </Notice>
  );
}

const styles = StyleSheet.create({
  centred: { textAlign: 'center' },
  aware: { minHeight: 44 },
});
