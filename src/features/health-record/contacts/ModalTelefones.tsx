/*
 * Shows a contact's callable phones in a dialog, each with a button that dials it, and leads on to
 * the form for editing. Whether it is visible is held by the parent: the dialog only asks to be
 * closed through onClose, also before it navigates. Phones without a digit are left out by
 * canBeCalled, the same test with which the services compare contacts.
 */
import { StyleSheet, View } from 'react-native';
import { formataTelefone, getLabelForSelectOption } from '@/core/format';
import { useNavigation } from '@/core/navigation';
import { say } from '@/core/say';
import { callPhone } from '@/core/util/contact';
import { Button } from '@/ui/kit/Button';
import { CircleButton } from '@/ui/kit/CircleButton';
import { afterDialog } from '@/ui/kit/dialogs';
import { Notice } from '@/ui/kit/Notice';
import { Touchable } from '@/ui/kit/Touchable';
import { Text } from '@/ui/Text';
import { colors, flex, row, space } from '@/ui/theme';
import { ContatoAvatar } from './ContatoAvatar';
import type { ContatoEmergencia, TelefoneContato } from './records';
import type { ContatosEmergenciaRoutes } from './routes';
import { canBeCalled, TIPOS_TELEFONE } from './telefones';

interface ModalTelefonesProps {
  contato: ContatoEmergencia;
  isVisible: boolean;
  onClose: () => void;
}

/** The phones of a contact, each to be called at once. */
export function ModalTelefones({ contato, isVisible, onClose }: ModalTelefonesProps) {
  const navigation = useNavigation<ContatosEmergenciaRoutes>();
  const { nome, parentescoEspecialidade, foto, contatos } = contato;

  // Closes first and navigates through afterDialog, so that the form doesn't open while the dialog
  // is still up. The contact goes along as registro, which makes the form change it instead of
  // adding one.
  function edit() {
    onClose();
    afterDialog(() => navigation.navigate('ContatosEmergenciaForm', { registro: contato }));
  }

  // The person and the pencil both run edit. The avatar gets no nome here, so without a picture it
  // shows the user icon and not the initials; the name is written out beside it.
  return (
    <Notice
      footer={<Button label="FECHAR" onPress={onClose} type="green" />}
      isVisible={isVisible}
      name={`Telefones de ${nome || 'contato'}`}
      onDismiss={onClose}
    >
      <View style={styles.head}>
        <Touchable
          accessibilityLabel={`Editar ${nome || 'contato'}`}
          onPress={edit}
          style={styles.person}
        >
          <ContatoAvatar foto={foto} />
          <View style={flex}>
            <Text color={colors.darkPurple} look="heading">
              {nome}
            </Text>
            {parentescoEspecialidade ? <Text look="note">{parentescoEspecialidade}</Text> : null}
          </View>
        </Touchable>
        <CircleButton
          accessibilityLabel="Editar"
          backgroundColor={colors.lightGreen}
          icon="pencil-outline"
          onPress={edit}
        />
      </View>
      <View>
        {(contatos ?? []).filter(canBeCalled).map((telefone, place) => (
          // Two phones may be of one kind, or of one number.
          // biome-ignore lint/suspicious/noArrayIndexKey: the phones never move
          <Telefone isFirst={place === 0} key={place} telefone={telefone} />
        ))}
      </View>
    </Notice>
  );
}

/**
 * One row of the dialog. The line is drawn above a row unless it is the first, so it stands
 * between phones and not at the top.
 */
function Telefone({ telefone, isFirst }: { telefone: TelefoneContato; isFirst: boolean }) {
  const { tipo, numero } = telefone;
  const number = formataTelefone(numero);

  // Dials numero as it is kept and uses the formatted one for reading only: "27988887777" is
  // dialled where "(27) 98888-7777" is shown. When callPhone doesn't succeed, the message gives
  // the number to be dialled by hand.
  async function call() {
    if (!(await callPhone(numero, 'tel:')))
      say('error', `Não foi possível ligar. Disque ${number}`);
  }

  // A tipo that TIPOS_TELEFONE doesn't list, such as "plantao", has no label and is shown as
  // "Telefone".
  return (
    <View style={[styles.phone, !isFirst && styles.line]}>
      <View style={flex}>
        <Text look="footnote" weight="bold">
          {getLabelForSelectOption(TIPOS_TELEFONE, tipo) || 'Telefone'}
        </Text>
        <Text look="detail">{number}</Text>
      </View>
      <CircleButton
        accessibilityLabel={`Ligar para ${number}`}
        backgroundColor={colors.lightGreen}
        icon="phone-alt"
        onPress={call}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  head: {
    ...row,
    minHeight: 72,
    backgroundColor: colors.darkWhite,
    borderRadius: 10,
    gap: space.s,
    padding: space.s,
  },
  person: { ...row, flex: 1, gap: space.s },
  phone: { ...row, gap: space.s, paddingVertical: space.s },
  line: { borderTopColor: colors.lightGray7, borderTopWidth: 1 },
});
