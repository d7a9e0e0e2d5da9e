import { useState } from 'react';
import { FUNCIONALIDADES as F } from '@/core/funcionalidades';
import { signOut } from '@/core/session';
import { useOwnsPhone } from '@/features/devices';
import { device } from '@/platform/device';
import { Box } from '@/ui/kit/Box';
import { BoxItem } from '@/ui/kit/BoxItem';
import { Confirm } from '@/ui/kit/Confirm';
import { useConfiguracoesNotificacoes } from '../audience';
import { PageRows } from '../components/PageRows';

const HEALTH_APPS = {
  ios: { name: 'Apple Health', permission: F.FUNC_APPLE_HEALTH },
  android: { name: 'Conexão Saúde Google', permission: F.FUNC_HEALTH_CONNECT },
};

export function BoxConfiguracoes() {
  const { exibirNotificacoes } = useConfiguracoesNotificacoes();
  const healthApp = HEALTH_APPS[device.os];
  const ownsPhone = useOwnsPhone();

  return (
    <Box titulo="Configurações">
      <PageRows
        list={[
          {
            titulo: 'Configuração de conta',
            subtitulo: 'Alteração de e-mail e senha, confirmação de identidade e mais.',
            page: 'ConfiguracoesConta',
          },
          {
            titulo: 'Notificações',
            subtitulo: 'Configure o que você quer receber de notificações dos serviços Corvia.',
            page: 'ConfiguracoesNotificacoes',
            hidden: !exibirNotificacoes,
          },
          {
            titulo: 'Aplicativo de saúde',
            subtitulo: `Conecte o ${healthApp.name} e carregue os seus dados e medições automaticamente.`,
            page: 'AplicativoSaude',
            permissions: [healthApp.permission, F.ZL_PAGE_MEDICOES],
            hidden: !ownsPhone,
          },
          {
            titulo: 'Dispositivos',
            subtitulo:
              'Conecte em dispositivos e carregue os seus dados e medições automaticamente.',
            page: 'Dispositivos',
            permissions: [F.ZL_PAGE_DISPOSITIVOS_IOT],
          },
        ]}
      />
      <SignOut />
    </Box>
  );
}

function SignOut() {
  const [isLeaving, setLeaving] = useState(false);

  const leave = () => {
    setLeaving(false);
    return signOut();
  };

  return (
    <>
      <BoxItem highLight onPress={() => setLeaving(true)} titulo="Sair do aplicativo" />
      <Confirm
        confirmLabel="Sair"
        confirmType="destructive"
        isVisible={isLeaving}
        message="Ao sair será necessário informar suas informações de acesso novamente"
        onCancel={() => setLeaving(false)}
        onConfirm={leave}
        title="Você deseja sair?"
      />
    </>
  );
}
