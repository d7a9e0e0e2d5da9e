import { StyleSheet, View } from 'react-native';
import { capitalizeString, formataTelefone } from '@/core/format';
import { FUNCIONALIDADES as F } from '@/core/funcionalidades';
import { usePermission } from '@/core/permissions';
import { Fact } from '@/ui/kit/Fact';
import { space } from '@/ui/theme';
import { formatCompactDay } from '../dates';
import { GuiaNotice } from '../GuiaNotice';
import type { Autorizacao, ItemSolicitacao } from '../records';
import { IS_AUTORIZADA } from '../situations/autorizacao';
import { Title } from '../Title';
import { BotaoRevalidar } from './actions/BotaoRevalidar';
import { validityDays } from './validity';

const WARNING_DAYS = 7;
const REVALIDATION_DAYS = 15;

export function Identification({ item }: { item: ItemSolicitacao }) {
  const { autorizacao, solicitacao, solicitante } = item;
  const { nome, conselho, inscricao, uf } = solicitante ?? {};
  const celular = solicitacao?.celularUsuario;
  const seesType = usePermission(F.FUNC_TIPO_SOLICITACAO);

  return (
    <>
      <Title label="Identificação" />
      <Fact label="Protocolo de atendimento" look="row" value={item.numeroProtocolo} />
      <Fact
        bold
        label="Prazo para liberação"
        look="row"
        value={formatCompactDay(autorizacao?.dataPrazoTotal)}
      />
      <Fact label="Protocolo da autorização" look="row" value={solicitacao?.protocoloRelacionado} />
      <Fact label="Paciente" look="row" value={capitalizeString(item.nomeBeneficiario)} />
      <Fact label="Celular para contato" look="row" value={celular && formataTelefone(celular)} />
      {seesType && (
        <Fact label="Tipo de solicitação" look="row" value={solicitacao?.tipoSolicitacao?.nome} />
      )}
      <Fact label="Médico(a)" look="row" value={capitalizeString(nome)} />
      {conselho && inscricao && uf ? (
        <Fact label={conselho} look="row" value={`${inscricao} / ${uf}`} />
      ) : null}
      {autorizacao && IS_AUTORIZADA(autorizacao.situacao) && (
        <>
          <Fact label="Autorização" look="row" value={item.numeroAutorizacao} />
          {autorizacao.validade ? <Validade autorizacao={autorizacao} /> : null}
        </>
      )}
    </>
  );
}

function Validade({ autorizacao }: { autorizacao: Autorizacao }) {
  const days = validityDays(autorizacao.validade);
  const warning = days < 0 ? 'A validade da sua guia expirou' : 'A data de expiração está próxima';

  return (
    <View style={styles.validity}>
      <Fact label="Validade" look="row" value={autorizacao.validade} />
      {days < WARNING_DAYS && <GuiaNotice text={warning} />}
      <BotaoRevalidar autorizacao={autorizacao} isDue={days < REVALIDATION_DAYS} />
    </View>
  );
}

const styles = StyleSheet.create({ validity: { gap: space.s } });
