import { StyleSheet, View } from 'react-native';
import type { Cartao } from '@/core/member';
import { isGiven } from '@/core/util/contact';
import { LogoContratante } from '@/ui/kit/LogoContratante';
import { NumeroANSView } from '@/ui/kit/NumeroANSView';
import {
  CardBackItensLabelStyleGuide,
  CardBackItensTitleStyleGuide,
  CardItensLabelBoldStyleGuide,
} from '@/ui/styleGuide';
import { colors, space } from '@/ui/theme';
import { CardBody, CardFace, type FaceProps } from './CardFace';
import { CardField } from './CardField';
import { Text } from './Text';

const NATIONWIDE = '1';

export function CardBack({ cartao }: FaceProps) {
  const { abrangencia, areaAtuacao } = cartao;
  return (
    <CardFace cartao={cartao} style={styles.card} type="back">
      {abrangencia !== NATIONWIDE && areaAtuacao ? (
        <Text style={CardItensLabelBoldStyleGuide}>
          Área de atuação do Produto: <Text style={styles.label}>{areaAtuacao}</Text>
        </Text>
      ) : null}
      <CardBody style={styles.body}>
        <Carencias carencias={cartao.carencias} />
        {cartao.obs ? <Text style={styles.label}>{cartao.obs}</Text> : null}
        <CardField
          label="Cód Produto ANS"
          labelStyle={styles.label}
          value={cartao.codProdutoANS}
          valueStyle={styles.value}
        />
        <CardField
          label="CNS"
          labelStyle={styles.label}
          value={cartao.cns}
          valueStyle={styles.value}
        />
      </CardBody>
      <Footer cartao={cartao} />
    </CardFace>
  );
}

/** Waiting periods that the member still has to serve. */
function Carencias({ carencias }: Pick<Cartao, 'carencias'>) {
  if (!carencias?.length)
    return <Text style={[styles.value, styles.centred]}>SEM CARÊNCIAS A CUMPRIR</Text>;
  return (
    <View>
      {carencias.map(({ cobertura, dataCarencia }) => (
        <View key={cobertura} style={styles.carencia}>
          <Text style={[styles.label, styles.cobertura]}>{cobertura}</Text>
          <Text style={styles.label}>{dataCarencia}</Text>
        </View>
      ))}
    </View>
  );
}

function Footer({ cartao }: FaceProps) {
  const { singular, urlLogo, arquivoLogo } = cartao;
  const ouvidoria = [singular?.siteOuvidoria, singular?.telefoneOuvidoria]
    .filter(isGiven)
    .join('\n');

  return (
    <View style={styles.foot}>
      {singular?.textoVersoCartao ? (
        <Text style={[styles.label, styles.centred]}>{singular.textoVersoCartao}</Text>
      ) : null}
      {ouvidoria ? (
        <Text style={[styles.label, styles.centred]}>Ouvidoria: {ouvidoria}</Text>
      ) : null}
      <View style={styles.footer}>
        {urlLogo && arquivoLogo ? (
          <View style={styles.side}>
            <LogoContratante nomeArquivo={arquivoLogo} url={urlLogo} />
          </View>
        ) : null}
        <Atendimento cartao={cartao} />
        {urlLogo ? <View style={styles.side} /> : null}
      </View>
    </View>
  );
}

function Atendimento({ cartao }: FaceProps) {
  const {
    telefoneAtendimento,
    telefoneAtendimento2,
    telefoneAtendimentoLabel,
    telefoneDeficientesAuditivos,
  } = cartao.singular ?? {};

  return (
    <View style={styles.service}>
      {isGiven(telefoneAtendimento) ? (
        <>
          <Text style={styles.label}>{telefoneAtendimentoLabel}</Text>
          <Text style={styles.value}>{telefoneAtendimento}</Text>
          {isGiven(telefoneAtendimento2) ? (
            <Text style={styles.value}>{telefoneAtendimento2}</Text>
          ) : null}
        </>
      ) : null}
      {isGiven(telefoneDeficientesAuditivos) ? (
        <>
          <Text style={styles.label}>Deficientes auditivos</Text>
          <Text style={styles.value}>{telefoneDeficientesAuditivos}</Text>
        </>
      ) : null}
      <View style={styles.badge}>
        <NumeroANSView codigoANS={cartao.regOperadoraANS} size="small" />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    borderColor: colors.lightGray2,
    borderWidth: 1,
    justifyContent: 'space-between',
    padding: space.m,
  },
  label: CardBackItensLabelStyleGuide,
  value: CardBackItensTitleStyleGuide,
  centred: { textAlign: 'center' },
  body: { gap: space.s, justifyContent: 'center' },
  carencia: { flexDirection: 'row', gap: space.s },
  cobertura: { flex: 1 },
  foot: { marginTop: space.s },
  footer: { alignItems: 'flex-end', flexDirection: 'row', marginTop: space.s },
  side: { width: '20%' },
  badge: { marginTop: 4 },
  service: { alignItems: 'center', flex: 1 },
});
