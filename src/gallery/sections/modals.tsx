/*
 * Offers a button for each kind of modal, sheet and dialog, and opens the one that was pressed. A
 * single state value, open, holds the name of the visible example, so at most one is asked to show
 * at a time; each modal compares that name with its own. The names come from EXAMPLES, which feeds
 * the buttons and the Name type alike. Several modals also report when they have finished closing,
 * and those reports gather in a log under the buttons.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { say } from '@/core/say';
import { ConsentTerm } from '@/forms/ConsentTerm';
import { TextInput } from '@/forms/TextInput';
import { clock } from '@/platform/clock';
import { images } from '@/ui/images';
import { BiometricLegacyModal } from '@/ui/kit/BiometricLegacyModal';
import { Button } from '@/ui/kit/Button';
import { Confirm } from '@/ui/kit/Confirm';
import { Header } from '@/ui/kit/Header';
import { Message } from '@/ui/kit/Message';
import { Modal } from '@/ui/kit/Modal';
import { ModalBottom } from '@/ui/kit/ModalBottom';
import { ModalBottomOption } from '@/ui/kit/ModalBottomOption';
import { ModalConsentimento } from '@/ui/kit/ModalConsentimento';
import { ModalTermo } from '@/ui/kit/ModalTermo';
import { VideoViewerModal } from '@/ui/kit/VideoViewerModal';
import { Text } from '@/ui/Text';
import { colors, space } from '@/ui/theme';
import { Example, Examples } from '../Example';

/**
 * One paragraph and one list, repeated five times to give the term dialogs a long text.
 */
const TERM = `<p>Ao usar o aplicativo, você <b>concorda</b> com o tratamento dos seus dados de saúde
para o cuidado da sua saúde e para o faturamento do seu plano.</p><ul><li>Só a equipe que cuida de
você vê o prontuário.</li><li>Você pode retirar o consentimento quando quiser.</li></ul>`.repeat(5);

/**
 * Thirty rows, to give the sheet that has its own footer a long list.
 */
const CITIES = Array.from({ length: 30 }, (_, index) => `Cidade ${index + 1}`);

/**
 * Keys are the captions and values the button labels. A label is also the value of open, so it
 * must be unique across all groups: the same label twice would open two modals at once. A new
 * label also needs a modal below that compares with it, or its button shows nothing.
 */
const EXAMPLES = {
  Modal: ['Página', 'Documento'],
  ModalBottom: ['Opções', 'Com campo', 'Lista longa'],
  Confirm: ['Confirmar', 'Excluir', 'Confirmar ao fechar', 'Texto longo'],
  Message: ['Aviso'],
  ModalTermo: ['Termo'],
  ModalConsentimento: ['Sim ou não'],
  ConsentTerm: ['Consentimento', 'Consentimento sem texto'],
  BiometricLegacyModal: ['Biometria'],
  VideoViewerModal: ['Vídeo'],
} as const;

/**
 * The union of all labels, which works only because of "as const"; without it this would be plain
 * string. As it stands, modal('Opções') compiles and modal('Opcoes') does not.
 */
type Name = (typeof EXAMPLES)[keyof typeof EXAMPLES][number];

export function Modals() {
  // Undefined means that nothing is open.
  const [open, setOpen] = useState<Name>();
  const [log, setLog] = useState<string[]>([]);
  // Kept here and not in the sheet, so the typed address is still there when the sheet is opened
  // again.
  const [email, setEmail] = useState<string | number>('');

  // Ignores arguments, so it can be passed where a callback receives some: VideoViewerModal closes
  // whatever value it gives to setIsVisible.
  const close = () => setOpen(undefined);
  // Appends through the updater form, because a hide callback may come from an earlier render and
  // would otherwise overwrite newer lines with its old copy of the log.
  const note = (line: string) => setLog((lines) => [...lines, line]);
  // The props for one example, either spread on Modal or handed whole to the modal prop of
  // ModalBottom. The log line is written when the modal reports that it is hidden, not when close
  // is called, so it shows that the closing has ended.
  const modal = (name: Name) => ({
    isVisible: open === name,
    name,
    onBackdropPress: close,
    modalProps: { onModalHide: () => note(`${name} fechou`) },
  });

  // The same for Confirm, which takes onCancel in place of a backdrop handler and the hide
  // callback one level deeper. In "Confirmar ao fechar" onConfirm only writes to the log, so there
  // onCancel alone sets open back.
  const dialog = (name: Name) => ({
    isVisible: open === name,
    onCancel: close,
    modal: { modalProps: modal(name).modalProps },
  });

  // The modals stay in the tree all the time and are switched by their visible prop, which lets
  // them report hiding after open has changed. Message reports through next and ModalTermo through
  // its own onModalHide; the consent, biometric and video examples write no line. In "Opções" the
  // last choice does not close the sheet, so its notice is raised while the sheet is still open.
  return (
    <Examples>
      {Object.entries(EXAMPLES).map(([of, names]) => (
        <Example key={of} of={of} style={styles.list}>
          {names.map((name) => (
            <Button
              key={name}
              label={name}
              onPress={() => setOpen(name)}
              type="lightGreen"
              uppercase={false}
            />
          ))}
        </Example>
      ))}
      <Text look="footnote">{log.join('\n')}</Text>

      <Modal {...modal('Página')}>
        <Header blank close={close} fullscreen label="Página" type="close" />
      </Modal>
      <Modal {...modal('Documento')} type="fullscreenBorder">
        <Header close={close} fullscreen label="Documento" type="arrow" />
        <View style={styles.white} />
      </Modal>

      <Confirm
        {...dialog('Confirmar')}
        footerText="Você pode mudar de ideia até amanhã."
        image={images.stateSuccess}
        message="Sua consulta com a Dra. Helena fica marcada para 12/03 às 14h30."
        onConfirm={async () => {
          // Stands in for a slow request: the promise given to Confirm stays pending and the
          // dialog stays open until the sleep is over.
          await clock.sleep(1500);
          close();
        }}
        subtitle="Clínica Jardim"
        title="Confirmar consulta?"
      />
      <Confirm
        {...dialog('Excluir')}
        confirmLabel="Excluir"
        confirmType="destructive"
        message="Esta ação não pode ser desfeita."
        onConfirm={close}
        title="Excluir medição"
      />
      <Message
        isVisible={open === 'Aviso'}
        message="A clínica responde em até dois dias."
        next={() => note('Aviso fechou')}
        onClose={close}
        title="Pedido enviado"
      />
      <Confirm
        {...dialog('Confirmar ao fechar')}
        confirmOnHide
        onConfirm={() => note('confirmado')}
        title="Confirma só depois de fechar"
      />
      <Confirm
        {...dialog('Texto longo')}
        message={'Um texto que não cabe na tela de um celular pequeno. '.repeat(30)}
        onConfirm={close}
        title="Texto longo"
      />

      <ModalBottom
        footerShowCloseButton
        header={{ label: 'Como quer enviar?', labelSize: 'large' }}
        modal={modal('Opções')}
      >
        <ModalBottomOption border={false} label="Tirar uma foto" onPress={close} />
        <ModalBottomOption extraLabel="Até 10 MB" label="Escolher um arquivo" onPress={close} />
        <ModalBottomOption
          label="Mostrar um aviso"
          onPress={() => say('success', 'Aviso sobre a folha')}
        />
      </ModalBottom>
      <ModalBottom header={{ label: 'ALTERAR E-MAIL' }} modal={modal('Com campo')}>
        <TextInput
          containerStyle={styles.input}
          label="E-mail"
          onChange={setEmail}
          type="email"
          value={email}
        />
        <Button label="Confirmar" onPress={close} type="green" />
      </ModalBottom>
      <ModalBottom
        footer={<Button label="Confirmar" onPress={close} type="green" />}
        header={{ label: 'Cidades' }}
        modal={modal('Lista longa')}
      >
        {CITIES.map((city) => (
          <ModalBottomOption key={city} label={city} />
        ))}
      </ModalBottom>

      <ModalTermo
        onClose={close}
        onModalHide={() => note('Termo fechou')}
        subtitulo="Versão de março de 2025"
        termo={TERM}
        titulo="Termo de consentimento"
        visible={open === 'Termo'}
      >
        <Button label="Li e concordo" onPress={close} type="green" />
      </ModalTermo>
      <ModalConsentimento
        nome="Helena Souza"
        onAccept={close}
        onRefuse={close}
        termo={{ termo: TERM }}
        visible={open === 'Sim ou não'}
      />
      <ConsentTerm
        isSending={false}
        onAccept={close}
        onClose={close}
        termo={TERM}
        titulo="Termo de consentimento"
        visible={open === 'Consentimento'}
      />
      <ConsentTerm
        isSending={false}
        onAccept={close}
        onClose={close}
        titulo="Termo de consentimento"
        untilTicked="gray"
        visible={open === 'Consentimento sem texto'}
      />
      <BiometricLegacyModal isVisible={open === 'Biometria'} onBackdropPress={close} />
      <VideoViewerModal isVisible={open === 'Vídeo'} setIsVisible={close} uri="/video.mp4" />
    </Examples>
  );
}

/**
 * The flex of white fills what the header leaves of the fullscreen modal.
 */
const styles = StyleSheet.create({
  list: { gap: space.s },
  white: { backgroundColor: colors.white, flex: 1 },
  input: { marginBottom: space.m },
});
