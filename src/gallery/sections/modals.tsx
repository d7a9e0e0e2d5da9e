import { useState } from 'react';
import { ScrollView, StyleSheet, TextInput, View } from 'react-native';
import { toast } from '@/core/slices';
import { useAppDispatch } from '@/core/store';
import { clock } from '@/platform/clock';
import { images } from '@/ui/images';
import { Button } from '@/ui/kit/Button';
import { Confirm } from '@/ui/kit/Confirm';
import { Header } from '@/ui/kit/Header';
import { Modal } from '@/ui/kit/Modal';
import { ModalBottom } from '@/ui/kit/ModalBottom';
import { ModalBottomOption } from '@/ui/kit/ModalBottomOption';
import { ModalTermo } from '@/ui/kit/ModalTermo';
import { Text } from '@/ui/Text';
import { borderWithRadius, colors, padding } from '@/ui/theme';
import type { Section } from '../Section';
import { Stage } from '../Stage';

const TERM = `<p>Ao usar o aplicativo, você <b>concorda</b> com o tratamento dos seus dados de saúde
para o cuidado da sua saúde e para o faturamento do seu plano.</p><ul><li>Só a equipe que cuida de
você vê o prontuário.</li><li>Você pode retirar o consentimento quando quiser.</li></ul>`.repeat(5);

const CITIES = Array.from({ length: 30 }, (_, index) => `Cidade ${index + 1}`);

const NAMES = [
  'fullscreen',
  'fullscreenBorder',
  'Confirm',
  'Confirm destrutivo',
  'Confirm ao sair',
  'Confirm longo',
  'ModalBottom',
  'ModalBottom com campo',
  'ModalBottom longo',
  'ModalTermo',
] as const;

type Name = (typeof NAMES)[number];

function Modals() {
  const dispatch = useAppDispatch();
  const [open, setOpen] = useState<Name>();
  const [log, setLog] = useState<string[]>([]);

  const close = () => setOpen(undefined);
  const note = (line: string) => setLog((lines) => [...lines, line]);
  const modal = (name: Name) => ({
    isVisible: open === name,
    onBackdropPress: close,
    modalProps: { onModalHide: () => note(`${name} fechou`) },
  });

  return (
    <ScrollView contentContainerStyle={styles.page}>
      {NAMES.map((name) => (
        <Button
          key={name}
          label={name}
          onPress={() => setOpen(name)}
          type="lightGreen"
          uppercase={false}
        />
      ))}
      <Text size={12}>{log.join('\n')}</Text>

      <Modal {...modal('fullscreen')}>
        <Header blank close={close} fullscreen label="Página" type="close" />
      </Modal>
      <Modal {...modal('fullscreenBorder')} type="fullscreenBorder">
        <Header close={close} fullscreen label="Documento" type="arrow" />
        <View style={styles.white} />
      </Modal>

      <Confirm
        {...dialog('Confirm')}
        footerText="Você pode mudar de ideia até amanhã."
        image={images.stateSuccess}
        message="Sua consulta com a Dra. Helena fica marcada para 12/03 às 14h30."
        onConfirm={async () => {
          await clock.sleep(1500);
          close();
        }}
        subtitle="Clínica Jardim"
        title="Confirmar consulta?"
      />
      <Confirm
        {...dialog('Confirm destrutivo')}
        confirmLabel="Excluir"
        confirmType="destructive"
        message="Esta ação não pode ser desfeita."
        onConfirm={close}
        title="Excluir medição"
      />
      <Confirm
        {...dialog('Confirm ao sair')}
        confirmOnHide
        onConfirm={() => note('confirmado')}
        showCancelButton={false}
        title="Confirma só depois de fechar"
      />
      <Confirm
        {...dialog('Confirm longo')}
        message={'Um texto que não cabe na tela de um celular pequeno. '.repeat(30)}
        onConfirm={close}
        title="Texto longo"
      />

      <ModalBottom
        footerShowCloseButton
        header={{ label: 'Como quer enviar?', labelSize: 'large' }}
        modal={modal('ModalBottom')}
      >
        <ModalBottomOption border={false} label="Tirar uma foto" onPress={close} />
        <ModalBottomOption extraLabel="Até 10 MB" label="Escolher um arquivo" onPress={close} />
        <ModalBottomOption
          label="Mostrar um aviso"
          onPress={() => dispatch(toast({ message: 'Aviso sobre a folha', type: 'success' }))}
        />
      </ModalBottom>
      <ModalBottom header={{ label: 'ALTERAR E-MAIL' }} modal={modal('ModalBottom com campo')}>
        <TextInput placeholder="E-mail" style={styles.input} />
        <Button label="Confirmar" onPress={close} type="green" />
      </ModalBottom>
      <ModalBottom header={{ label: 'Cidades' }} modal={modal('ModalBottom longo')}>
        {CITIES.map((city) => (
          <ModalBottomOption key={city} label={city} />
        ))}
      </ModalBottom>

      <ModalTermo
        onClose={close}
        onModalHide={() => note('ModalTermo fechou')}
        subtitulo="Versão de março de 2025"
        termo={TERM}
        titulo="Termo de consentimento"
        visible={open === 'ModalTermo'}
      >
        <Button label="Li e concordo" onPress={close} type="green" />
      </ModalTermo>
    </ScrollView>
  );

  function dialog(name: Name) {
    return {
      isVisible: open === name,
      onCancel: close,
      modal: { modalProps: modal(name).modalProps },
    };
  }
}

export const Modais: Section = {
  title: 'Modais',
  Content: () => (
    <Stage>
      <Modals />
    </Stage>
  ),
};

const styles = StyleSheet.create({
  page: { gap: padding.padding / 2, padding: padding.padding },
  white: { backgroundColor: colors.white, flex: 1 },
  input: {
    ...borderWithRadius,
    borderColor: colors.borderGrayDark,
    marginBottom: padding.padding,
    padding: padding.padding / 2,
  },
});
