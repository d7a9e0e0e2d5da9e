import { useEffect, useState } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { getPosition, useLocationPermission } from '@/core/location';
import { Button } from '@/ui/kit/Button';
import { afterDialog } from '@/ui/kit/dialogs';
import { EmptyState } from '@/ui/kit/EmptyState';
import { ErrorState } from '@/ui/kit/ErrorState';
import { ModalBottom } from '@/ui/kit/ModalBottom';
import { Skeleton } from '@/ui/kit/Skeleton';
import type { EnderecoPositivacao } from '../services';
import { EnderecosModalSelecionarLocal } from './EnderecosModalSelecionarLocal';
import { PermissaoLocalizacao } from './PermissaoLocalizacao';

interface ModalSelecionarLocalProps {
  visible: boolean;
  onHide: () => void;
  /** Called once the sheet has gone. */
  onPressItem: (endereco: EnderecoPositivacao) => void;
  /** Nothing where they could not be loaded. */
  enderecos: EnderecoPositivacao[] | undefined;
  loading: boolean;
  onRetry: () => void;
}

/** Where the member is being cared for. */
export function ModalSelecionarLocal({
  visible,
  onHide,
  onPressItem,
  enderecos,
  loading,
  onRetry,
}: ModalSelecionarLocalProps) {
  const permission = useLocationPermission();
  const isPreparing = useWarmPosition(permission);

  function choose(endereco: EnderecoPositivacao) {
    onHide();
    afterDialog(() => onPressItem(endereco));
  }

  return (
    <ModalBottom
      header={{ label: 'Selecione um local', labelSize: 'large' }}
      modal={{ isVisible: visible && permission !== undefined, onBackdropPress: onHide }}
    >
      {isPreparing || loading ? (
        <Skeleton blocks={[{ height: 80 }]} />
      ) : (
        <Places
          choose={choose}
          close={onHide}
          enderecos={enderecos}
          hasPermission={permission === true}
          retry={onRetry}
        />
      )}
    </ModalBottom>
  );
}

interface PlacesProps {
  hasPermission: boolean;
  enderecos: EnderecoPositivacao[] | undefined;
  choose: (endereco: EnderecoPositivacao) => void;
  close: () => void;
  retry: () => void;
}

function Places({ hasPermission, enderecos, choose, close, retry }: PlacesProps) {
  const { height } = useWindowDimensions();
  const half = { minHeight: height / 2 };

  if (!hasPermission) return <PermissaoLocalizacao style={half} />;
  if (!enderecos)
    return (
      <ErrorState
        onPressRefresh={retry}
        showButtonSuporte={false}
        style={half}
        text="Não foi possível carregar os locais de atendimento"
      />
    );
  if (enderecos.length > 0)
    return <EnderecosModalSelecionarLocal enderecos={enderecos} onPressItem={choose} />;
  return (
    <View style={half}>
      <EmptyState
        text="Não encontramos nenhuma informação de local para seu atendimento"
        title="Nenhum local encontrado"
      />
      <Button label="Ok, entendi" onPress={close} type="green" />
    </View>
  );
}

/** Has the phone look up its position early, so that the face check doesn't wait for it. */
function useWarmPosition(permission: boolean | undefined) {
  const [isPreparing, setPreparing] = useState(true);
  useEffect(() => {
    if (permission) void getPosition().then(() => setPreparing(false));
    else if (permission === false) setPreparing(false);
  }, [permission]);
  return isPreparing;
}
