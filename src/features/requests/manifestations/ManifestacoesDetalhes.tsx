import { StyleSheet } from 'react-native';
import { capitalizeFirstLetterOfWords, capitalizeString } from '@/core/format';
import { useLoad } from '@/core/hooks';
import { success } from '@/core/http';
import { useParams } from '@/core/navigation';
import { theOnly } from '@/core/util/lists';
import { CapsuleTag } from '@/ui/kit/CapsuleTag';
import { Fact } from '@/ui/kit/Fact';
import { InfoDestaque } from '@/ui/kit/InfoDestaque';
import { LoadContent } from '@/ui/kit/LoadContent';
import { SectionTitle } from '@/ui/kit/SectionTitle';
import { Text } from '@/ui/Text';
import { space } from '@/ui/theme';
import { protocolos } from '../protocols/topics';
import type { ManifestacaoRoutes } from './routes';
import { getManifestacoes, type Manifestacao } from './services';

/** As it stands now. */
async function getManifestacao(beneficiario: string, opened: Manifestacao) {
  const { protocolo } = opened;
  if (!protocolo) return success(opened);
  const list = await getManifestacoes(beneficiario, { protocolo });
  if (!list.ok) return list;
  return success(theOnly(list.data, (each) => each.protocolo === protocolo) ?? opened);
}

export function ManifestacoesDetalhes() {
  const { manifestacao: opened, beneficiario } = useParams<
    ManifestacaoRoutes,
    'DetalhesManifestacao'
  >();
  const load = useLoad(getManifestacao, beneficiario && [beneficiario, opened], {
    of: protocolos,
    given: opened,
  });

  return (
    <LoadContent fixedBar load={load} title="Detalhes da Manifestação">
      {({ dataHoraConclusao, protocolo, nome, tipoDemanda }) => (
        <>
          <InfoDestaque label="Manifestação de:" value={capitalizeString(opened.usuario)} />
          {dataHoraConclusao ? (
            <CapsuleTag label="Concluido" style={styles.tag} type="green" />
          ) : (
            <CapsuleTag label="EM ANDAMENTO" style={styles.tag} type="orange" />
          )}
          <Fact label="Concluído em:" look="ruled" value={dataHoraConclusao} />
          <Fact label="Protocolo:" look="ruled" value={protocolo} />
          <Fact label="Por:" look="row" value={nome} />
          <SectionTitle customStyle={styles.band} label="Motivo" noPadding />
          <Text style={styles.reason}>{capitalizeFirstLetterOfWords(tipoDemanda)}</Text>
        </>
      )}
    </LoadContent>
  );
}

const styles = StyleSheet.create({
  tag: { marginVertical: space.s },
  band: { marginTop: space.m },
  reason: { marginTop: space.m },
});
