import { usePermissoesConfiguracao } from '@/features/profile';
import { Button } from '@/ui/kit/Button';
import { ModalBottom } from '@/ui/kit/ModalBottom';
import { Text } from '@/ui/Text';
import { AcessoDependenteSwitch } from './AcessoDependenteSwitch';

/** What is offered in place of an access code for somebody of the same plan. */
export const ModalAcessoDependente = ({
  visible,
  onClose,
}: {
  visible: boolean;
  onClose: () => void;
}) => (
  <ModalBottom
    header={{ label: 'Compartilhamento do cartão virtual', labelSize: 'large' }}
    modal={{ isVisible: visible, onBackdropPress: onClose }}
  >
    <Text>Para beneficiários do mesmo plano, basta habilitar o botão abaixo.</Text>
    <SettingSwitch />
    <Button label="Fechar" onPress={onClose} type="green" />
  </ModalBottom>
);

function SettingSwitch() {
  const { permissaoAcessoDependente: setting } = usePermissoesConfiguracao();
  return (
    <AcessoDependenteSwitch
      title="Habilitar visualização"
      value={String(setting?.valor) === 'true'}
    >
      {setting?.descricao ? <Text look="caption">{setting.descricao}</Text> : null}
    </AcessoDependenteSwitch>
  );
}
