import type { Maybe } from '@/core/maybe';
import { svgIcons } from '@/ui/icons/svgIcons';
import { Button } from '@/ui/kit/Button';
import { Notice } from '@/ui/kit/Notice';
import { TextCenter } from '@/ui/styleGuide';
import { Text } from '@/ui/Text';
import { colors } from '@/ui/theme';
import { Warning } from '../components/Warning';
import { TEMPO_LIBERACAO } from '../services';

export const CODIGO_ENVIADO = 'Enviamos o código de acesso para o e-mail informado.';

const OUTSIDER =
  'Este compartilhamento é para alguém que não é cliente Corvia. Nesse caso, liberamos a visualização do seu cartão virtual por ';

export function labelOf(minutes: Maybe<number>) {
  if (minutes == null) return 'tempo limitado';
  const value = Number(minutes);
  return TEMPO_LIBERACAO.find((each) => each.value === value)?.label ?? `${value} minutos`;
}

interface Props {
  visible: boolean;
  idUsuario: Maybe<number>;
  /** Minutes; 0 for a share without an end. */
  tempoDeCompartilhamento: Maybe<number>;
  onClose: () => void;
}

export function ModalSucessoCompartilhamento({
  visible,
  idUsuario,
  tempoDeCompartilhamento,
  onClose,
}: Props) {
  const isOutsider = idUsuario == null;
  // An outsider's share always ends, also where its time isn't known.
  const hasEnd =
    Number(tempoDeCompartilhamento) > 0 || (isOutsider && tempoDeCompartilhamento == null);
  const color = colors.toast.warning.text;

  return (
    <Notice
      footer={<Button label="Fechar" onPress={onClose} type="green" />}
      isVisible={visible}
      onDismiss={onClose}
      picture={<svgIcons.EmailSucesso />}
      title="E-mail enviado!"
    >
      <Text style={TextCenter}>{CODIGO_ENVIADO}</Text>
      {hasEnd && (
        <Warning>
          <Text color={color} look="detail">
            {isOutsider ? OUTSIDER : 'Tempo de compartilhamento é de '}
            <Text color={color} look="detail" weight="bold">
              {labelOf(tempoDeCompartilhamento)}
            </Text>
          </Text>
        </Warning>
      )}
    </Notice>
  );
}
