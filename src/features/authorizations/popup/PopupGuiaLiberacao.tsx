import { useNavigation } from '@/core/navigation';
import { svgIcons } from '@/ui/icons/svgIcons';
import { BoxIcon } from '@/ui/kit/BoxIcon';
import { Button } from '@/ui/kit/Button';
import { Notice, type PopupProps } from '@/ui/kit/Notice';
import { confirmLeituraPopupGuiaStatus, type SolicitacaoAlterada } from '../releases/services';
import { ListGuias } from './ListGuias';

/** Tells which requests have changed. However it is closed, they count as read. */
export function PopupGuiaLiberacao({
  data,
  isVisible,
  onClose,
}: PopupProps & { data: SolicitacaoAlterada[] }) {
  const navigation = useNavigation();

  function close() {
    void confirmLeituraPopupGuiaStatus();
    onClose();
  }

  function openList() {
    close();
    const [first] = data;
    const params = { notification: { protocolo: first?.protocolo } };
    navigation.navigate('LiberacaoGuia', { screen: 'LiberacaoGuiaLista', params });
  }

  return (
    <Notice
      footer={
        <>
          <Button label="ir para liberação de guias" onPress={openList} type="green" />
          <Button label="FECHAR" onPress={close} type="lightGreen" />
        </>
      }
      isVisible={isVisible}
      minHeight={500}
      onDismiss={close}
      picture={
        <BoxIcon>
          <svgIcons.IconLiberacaoGuiasUpdate height={51} width={52} />
        </BoxIcon>
      }
      title="Solicitação de liberação de guia atualizada!"
    >
      <ListGuias itens={data} />
    </Notice>
  );
}
