import { StyleSheet, View } from 'react-native';
import { DIGITS } from '@/core/config';
import { dispatch, useAppSelector } from '@/core/store';
import { Form, type Rule } from '@/forms/Form';
import { Button } from '@/ui/kit/Button';
import { afterDialog } from '@/ui/kit/dialogs';
import { Link } from '@/ui/kit/Link';
import { ModalBottom } from '@/ui/kit/ModalBottom';
import { TOUCH_SIZE } from '@/ui/kit/touchSize';
import { Text } from '@/ui/Text';
import { colors, row, space } from '@/ui/theme';
import { addEventoGuia, limparEventos } from '../slice';

interface ModalEventoGuiaProps {
  isVisible: boolean;
  onClose: () => void;
  /** Called once the sheet has closed. */
  onSubmit: (values: { evento: string }) => void;
}

const LENGTH = 8;

const isWhole: Rule = (evento?: string) =>
  evento && evento.length !== LENGTH ? 'Informe número da guia (8 caracteres)' : undefined;

const CAMPOS = [
  {
    type: 'number',
    field: { name: 'evento', required: true, validation: isWhole },
    props: { label: 'Código* de evento', mask: DIGITS, maxLength: LENGTH },
  },
] as const;

/** Asks for the number of a released guide. */
export function ModalEventoGuia({ isVisible, onClose, onSubmit }: ModalEventoGuiaProps) {
  function choose(evento: string) {
    onClose();
    afterDialog(() => onSubmit({ evento }));
  }

  return (
    <ModalBottom
      header={{ label: 'Tenho uma guia' }}
      modal={{ isVisible, onBackdropPress: onClose }}
    >
      <Form
        campos={CAMPOS}
        onSubmit={({ evento }) => {
          dispatch(addEventoGuia(evento));
          choose(evento);
        }}
        submitButton={{ label: 'PRÓXIMO', type: 'green' }}
      >
        <Text look="caption" style={styles.note}>
          *Você encontra o código no campo 25 da sua guia de SADT
        </Text>
        <RecentSearches onPress={choose} />
      </Form>
    </ModalBottom>
  );
}

const LINK = { color: colors.darkGreen, size: 14 };

function RecentSearches({ onPress }: { onPress: (evento: string) => void }) {
  const eventos = useAppSelector(({ guiaMedico }) => guiaMedico.eventos);
  if (eventos.length === 0) return null;

  return (
    <>
      <View style={styles.caption}>
        <Text look="label">Buscas recentes</Text>
        <Link config={LINK} label="Limpar" onPress={() => dispatch(limparEventos())} />
      </View>
      <View style={styles.numbers}>
        {eventos.map((evento) => (
          <Button
            hitSlop={0}
            key={evento}
            label={evento}
            onPress={() => onPress(evento)}
            style={styles.number}
            type="lightGreen"
          />
        ))}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  note: { marginBottom: space.m },
  caption: { ...row, justifyContent: 'space-between', marginBottom: space.m },
  numbers: { ...row, flexWrap: 'wrap', gap: space.s, marginBottom: space.s },
  number: { minHeight: TOUCH_SIZE },
});
