import { useState } from 'react';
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

/** It lives as long as the sheet is open, so it is off at each opening. */
function SettingSwitch() {
  const descricao = usePermissoesConfiguracao().permissaoAcessoDependente?.descricao;
  const [isOn, setOn] = useState(false);
  return (
    <AcessoDependenteSwitch onSaved={setOn} title="Habilitar visualização" value={isOn}>
      {descricao ? <Text look="caption">{descricao}</Text> : null}
    </AcessoDependenteSwitch>
  );
}
