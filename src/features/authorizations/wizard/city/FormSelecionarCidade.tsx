import { StyleSheet, View } from 'react-native';
import { useLoadByKey } from '@/core/hooks';
import { useParams } from '@/core/navigation';
import { SearchCity } from '@/forms/inputs/SearchCity';
import { Confirm } from '@/ui/kit/Confirm';
import { Content } from '@/ui/kit/Content';
import { ErrorState } from '@/ui/kit/ErrorState';
import { HelperMessage } from '@/ui/kit/HelperMessage';
import { space } from '@/ui/theme';
import { validarCidade } from '../../releases/services';
import { notServedText } from '../notServed';
import type { DadosNovaLiberacao } from '../record';
import { TiposSolicitacao, TiposSolicitacaoLoading } from './TiposSolicitacao';
import { useCidade } from './useCidade';

/** Where the procedures will be done. The unit that serves the city decides all that follows. */
export function FormSelecionarCidade() {
  const dados = useParams<DadosNovaLiberacao>();
  return <Cidade dados={dados} key={`${dados.cartao?.numero} ${dados.refresh}`} />;
}

function Cidade({ dados }: { dados: DadosNovaLiberacao }) {
  const { cidade, choose, isLocating } = useCidade(dados);
  const check = useLoadByKey(cidade?.ibge, validarCidade);
  const [singular] = check.data ?? [];

  return (
    <Content title="Nova liberação de guia">
      <HelperMessage
        closable
        text="Essa função não deve ser utilizada para solicitação de urgência e emergência"
      />
      <View style={styles.field}>
        <SearchCity
          disabled={isLocating || check.isLoading}
          filtroRede
          inputPlaceholder={isLocating ? 'Carregando sua cidade...' : undefined}
          label="Pesquise e selecione onde os procedimentos serão realizados"
          onChange={choose}
          plano={dados.cartao?.rede ?? undefined}
          value={cidade}
        />
      </View>
      {check.error && <ErrorState error={check.error} onPressRefresh={check.reload} />}
      {check.isLoading && <TiposSolicitacaoLoading />}
      {singular?.ok && <TiposSolicitacao dados={{ ...dados, cidade, singular }} />}
      <Confirm
        cancelOnBackdropPress={false}
        isVisible={Boolean(check.data && !singular?.ok)}
        message="Pesquise e selecione uma nova cidade para continuar ou procure o atendimento presencial"
        onConfirm={() => choose(undefined)}
        showCancelButton={false}
        title={cidade && notServedText(cidade)}
      />
    </Content>
  );
}

const styles = StyleSheet.create({ field: { marginBottom: space.l } });
