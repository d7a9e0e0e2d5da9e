import { StyleSheet, View } from 'react-native';
import { capitalizeString, formataTelefone, formatDate } from '@/core/format';
import { FUNCIONALIDADES as F } from '@/core/funcionalidades';
import { useLoad } from '@/core/hooks';
import { useNavigation, useParams } from '@/core/navigation';
import { usePermission } from '@/core/permissions';
import { FotosAnexo } from '@/forms/attachments/FotosAnexo';
import { Form } from '@/forms/Form';
import { CapsuleTag } from '@/ui/kit/CapsuleTag';
import { Fact } from '@/ui/kit/Fact';
import { InfoDestaque } from '@/ui/kit/InfoDestaque';
import { LoadContent } from '@/ui/kit/LoadContent';
import { SectionTitle } from '@/ui/kit/SectionTitle';
import { useGoBack } from '@/ui/kit/useGoBack';
import { Text } from '@/ui/Text';
import { space } from '@/ui/theme';
import { motivoOf } from './ProtocoloItem';
import { getTagType, PROTOCOLO_CONCLUIDO, type Protocolo, statusCores } from './records';
import type { ProtocoloRoutes } from './routes';
import { getFoto, getProtocolo } from './services';
import { protocolos } from './topics';

export function DetalhesProtocolo() {
  const { dataValue, cartao } = useParams<ProtocoloRoutes, 'DetalhesProtocolo'>();
  const load = useLoad(getProtocolo, [cartao, dataValue], { of: protocolos, given: dataValue });

  return (
    <LoadContent fixedBar load={load} title="DETALHES DO PROTOCOLO">
      {(protocolo) => {
        if (protocolo.status !== PROTOCOLO_CONCLUIDO) return <SemConclusao {...protocolo} />;
        return (
          <>
            <Concluido {...protocolo} />
            <Ouvidoria cartao={cartao} protocolo={protocolo} />
          </>
        );
      }}
    </LoadContent>
  );
}

function SemConclusao(protocolo: Protocolo) {
  const { tipo, status, beneficiario } = protocolo;
  const contact = tipo === 'OUVIDORIA' ? beneficiario : undefined;
  return (
    <>
      <Identification {...protocolo} />
      <SectionTitle label="Resumo" noPadding />
      <Situation protocolo={protocolo} type={getTagType(status)} />
      <Fact label="Telefone:" look="ruled" value={formataTelefone(contact?.telefone)} />
      <Fact label="Email:" look="ruled" value={contact?.email} />
      <Fact label="Endereço:" look="ruled" value={contact?.endereco} />
      <Fact label="Retorno por:" look="ruled" value={tipo} />
      <Fotos {...protocolo} />
    </>
  );
}

function Concluido(protocolo: Protocolo) {
  return (
    <>
      <Identification {...protocolo} />
      <SectionTitle label="Conclusão" noPadding />
      <Situation protocolo={protocolo} type={statusCores[PROTOCOLO_CONCLUIDO]} />
      {protocolo.conclusao ? <Text style={styles.block}>{protocolo.conclusao}</Text> : null}
      <Fotos {...protocolo} />
    </>
  );
}

const Identification = (protocolo: Protocolo) => (
  <View style={styles.identification}>
    {protocolo.beneficiario?.nome ? (
      <InfoDestaque label="Protocolo de:" value={capitalizeString(protocolo.beneficiario.nome)} />
    ) : null}
    <Fact label="Protocolo:" look="ruled" value={protocolo.protocolo} />
    <Fact label="Motivo:" look="ruled" value={protocolo.motivo && motivoOf(protocolo)} />
    <Fact label="Assunto:" look="ruled" value={protocolo.assunto} />
    <Fact label="Descrição:" look="ruled" value={protocolo.manifesto} />
  </View>
);

function Situation({ protocolo, type }: { protocolo: Protocolo; type?: string }) {
  const { status, statusDescricao, dataHoraContato } = protocolo;
  const situation = statusDescricao || status;
  return (
    <>
      {situation ? <CapsuleTag label={situation} style={styles.tag} type={type} /> : null}
      <Fact
        label="Registrado em:"
        look="ruled"
        value={formatDate(dataHoraContato, 'DD/MM/YYYY [às] HH:mm')}
      />
    </>
  );
}

function Fotos({ fotos }: Protocolo) {
  const keys = (fotos ?? []).flatMap(({ url }) => url || []);
  if (keys.length === 0) return null;
  return (
    <View style={styles.block}>
      <FotosAnexo initial={keys.map(getFoto)} readOnly type="photo" />
    </View>
  );
}

/** A concluded contact with the customer service may go on to the ombudsman, once. */
function Ouvidoria({ protocolo, cartao }: ProtocoloRoutes['EnviarProtocoloOuvidoria']) {
  const navigation = useNavigation<ProtocoloRoutes>();
  const goBack = useGoBack();
  const mayForward = usePermission(F.FUNC_CONSULTA_PROTOCOLOS_OUVIDORIA);

  if (protocolo.flagEnviadoOuvidoria)
    return <Text style={styles.block}>Esse protocolo SAC já foi submetido a Ouvidoria</Text>;
  // By its number it is sent.
  if (!mayForward || protocolo.tipo !== 'SAC' || !protocolo.protocolo) return null;
  return (
    <View style={styles.block}>
      <Form
        campos={[
          {
            type: 'checkbox',
            field: 'enviar',
            props: { label: 'Encaminhar protocolo para ouvidoria' },
          },
        ]}
        onSubmit={({ enviar }) =>
          enviar ? navigation.navigate('EnviarProtocoloOuvidoria', { protocolo, cartao }) : goBack()
        }
        submitButton={{ label: 'CONTINUAR', type: 'green' }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  identification: { marginBottom: space.m },
  tag: { marginTop: space.m },
  block: { marginTop: space.m },
});
