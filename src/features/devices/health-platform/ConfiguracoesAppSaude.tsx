import { useLoad, usePress } from '@/core/hooks';
import { logEvent } from '@/core/reports';
import { say } from '@/core/say';
import { LoadContent } from '@/ui/kit/LoadContent';
import { AppSaudeConnectCard } from './AppSaudeConnectCard';
import { connectAppSaude, disconnectAppSaude, getAppSaude, linkChanges } from './connection';
import { sayConnected } from './useOffer';

export function ConfiguracoesAppSaude() {
  const load = useLoad(getAppSaude, [], { of: linkChanges });
  const [connect, isConnecting] = usePress(connectAppSaude, { done: sayConnected });
  const [disconnect, isDisconnecting] = usePress(disconnectAppSaude, {
    done: () => say('success', 'Desconectado com sucesso'),
  });

  function change(isConnected: boolean) {
    logEvent(`zl_aplicativo_saude_${isConnected ? 'desconectar' : 'conectar'}`);
    void (isConnected ? disconnect() : connect());
  }

  return (
    <LoadContent load={load} title="Aplicativo de saúde">
      {(isConnected) => (
        <AppSaudeConnectCard
          isBusy={isConnecting || isDisconnecting || load.isLoading}
          isConnected={isConnected}
          isSetting
          onPress={() => change(isConnected)}
        />
      )}
    </LoadContent>
  );
}
