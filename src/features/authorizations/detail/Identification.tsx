import { StyleSheet, View } from 'react-native';
import { capitalizeString, formataTelefone } from '@/core/format';
import { FUNCIONALIDADES as F } from '@/core/funcionalidades';
import { usePermission } from '@/core/permissions';
import { space } from '@/ui/theme';
import { formatCompactDay } from '../dates';
import { GuiaNotice } from '../GuiaNotice';
import type { Autorizacao, ItemSolicitacao } from '../records';
import { IS_AUTORIZADA } from '../situations/autorizacao';
import { Title } from '../Title';
import { BotaoRevalidar } from './actions/BotaoRevalidar';
import { Info } from './Info';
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
      <Info label="Protocolo de atendimento" value={item.numeroProtocolo} />
      <Info
        bold
        label="Prazo para liberação"
        value={formatCompactDay(autorizacao?.dataPrazoTotal)}
      />
      <Info label="Protocolo da autorização" value={solicitacao?.protocoloRelacionado} />
      <Info label="Paciente" value={capitalizeString(item.nomeBeneficiario)} />
      <Info label="Celular para contato" value={celular && formataTelefone(celular)} />
      {seesType && <Info label="Tipo de solicitação" value={solicitacao?.tipoSolicitacao?.nome} />}
      <Info label="Médico(a)" value={capitalizeString(nome)} />
      {conselho && inscricao && uf ? (
        <Info label={conselho} value={`${inscricao} / ${uf}`} />
      ) : null}
      {autorizacao && IS_AUTORIZADA(autorizacao.situacao) && (
        <>
          <Info label="Autorização" value={item.numeroAutorizacao} />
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
      <Info label="Validade" value={autorizacao.validade} />
      {days < WARNING_DAYS && <GuiaNotice text={warning} />}
      <BotaoRevalidar autorizacao={autorizacao} isDue={days < REVALIDATION_DAYS} />
    </View>
  );
}

const styles = StyleSheet.create({ validity: { gap: space.s } });
