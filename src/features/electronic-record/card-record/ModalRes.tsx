import type { Cartao } from '@/core/member';
import { ModalBottom } from '@/ui/kit/ModalBottom';
import { UserCardSelect } from '@/ui/kit/UserCardSelect';
import { space } from '@/ui/theme';
import { ResSwitch, type ResSwitchProps } from './ResSwitch';

interface ModalResProps extends Pick<ResSwitchProps, 'status' | 'onChangeStatus'> {
  cartao: Cartao;
  visible: boolean;
  onClose: () => void;
}

/** Where the consent for a card is withdrawn. */
export const ModalRes = ({ cartao, status, visible, onClose, onChangeStatus }: ModalResProps) => (
  <ModalBottom
    contentStyle={{ gap: space.m }}
    header={{ label: 'Cancelamento de acesso ao RES', labelSize: 'large' }}
    modal={{ isVisible: visible, onBackdropPress: onClose }}
  >
    <UserCardSelect icon="verified" initialValue={cartao} readOnly />
    <ResSwitch
      cartao={cartao.numero}
      onChangeStatus={(consentimento) => {
        onClose();
        onChangeStatus(consentimento);
      }}
      onFailed={onClose}
      status={status}
    />
  </ModalBottom>
);
