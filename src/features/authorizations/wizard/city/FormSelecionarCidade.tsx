import { StyleSheet, View } from 'react-native';
import { useLoad } from '@/core/hooks';
import { GiveUp } from '@/forms/draft';
import { SearchCity } from '@/forms/inputs/SearchCity';
import { Content } from '@/ui/kit/Content';
import { HelperMessage } from '@/ui/kit/HelperMessage';
import { Load } from '@/ui/kit/Load';
import { Message } from '@/ui/kit/Message';
import { space } from '@/ui/theme';
import { useSolicitacao } from '../draft';
import { notServedText } from '../notServed';
import { validarCidade } from '../services';
import { TiposSolicitacao, TiposSolicitacaoLoading } from './TiposSolicitacao';
import { useCidade } from './useCidade';

/** Where the procedures will be done. The unit that serves the city decides all that follows. */
export function FormSelecionarCidade() {
  const draft = useSolicitacao();
  const patient = draft.data.cartao;
  const { cidade, choose, settle, isLocating } = useCidade(draft.data);
  const check = useLoad(validarCidade, cidade?.ibge ? [cidade.ibge] : undefined);
  const isServed = check.data?.[0]?.ok;

  return (
    <Content title="Nova liberação de guia">
      <HelperMessage
        closable
        text="Essa função não deve ser utilizada para solicitação de urgência e emergência"
      />
      <View style={styles.field}>
        <SearchCity
          cartao={patient?.numero}
          disabled={isLocating || check.isLoading}
          filtroRede
          inputPlaceholder={isLocating ? 'Carregando sua cidade...' : undefined}
          label="Pesquise e selecione onde os procedimentos serão realizados"
          onChange={choose}
          plano={patient?.rede ?? undefined}
          value={cidade}
        />
      </View>
      <Load load={check} skeleton={<TiposSolicitacaoLoading />}>
        {([singular]) =>
          singular?.ok && <TiposSolicitacao cidade={cidade} onStart={settle} singular={singular} />
        }
      </Load>
      <Message
        dismissible={false}
        isVisible={Boolean(check.data && !isServed)}
        message="Pesquise e selecione uma nova cidade para continuar ou procure o atendimento presencial"
        onClose={() => choose(undefined)}
        title={cidade && notServedText(cidade)}
      />
      <GiveUp draft={draft} />
    </Content>
  );
}

const styles = StyleSheet.create({ field: { marginBottom: space.l } });
