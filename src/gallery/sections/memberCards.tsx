/*
 * Builds a gallery section that lays out the card frames and faces on one scrolling, wrapping
 * page. The samples derive from usual, and plain arrays of cards or of components are mapped into
 * boxes of fixed size. MemberCards draws the page, and the exported section wraps it in a Stage
 * under a title. It needs no store setup of its own: the cards get their data through props.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import type { Cartao } from '@/core/member';
import { CardBack } from '@/features/card/faces/CardBack';
import { CardFront } from '@/features/card/faces/CardFront';
import { CardVeltrinaBack } from '@/features/card/faces/CardVeltrinaBack';
import { CardVeltrinaFront } from '@/features/card/faces/CardVeltrinaFront';
import { FrameCard } from '@/features/card/home/FrameCard';
import { FrameCardVeltrina } from '@/features/card/home/FrameCardVeltrina';
import type { Section } from '../Section';
import { Stage } from '../Stage';

/**
 * The variants below spread this card, so a field added here reaches each of them.
 */
const usual: Cartao = {
  numero: '01000000000123458',
  nome: 'MARIA APARECIDA DOS SANTOS',
  plano: 'PLANO VIDA',
  contratacaoDesc: 'Coletivo Empresarial',
  acomodacaoDesc: 'Apartamento',
  validade: '31/12/2030',
  regulamentadoDesc: 'Regulamentado',
  rede: 'NA07',
  tipoRedeDesc: 'Básica',
  abrangencia: '2',
  abrangenciaDesc: 'Estadual',
  areaAtuacao: 'Espírito Santo',
  local: '0100',
  segmentacaoDesc: 'Ambulatorial + Hospitalar com Obstetrícia',
  codProdutoANS: '482001',
  cns: '700000000000000',
  regOperadoraANS: '312345',
  singular: {
    nomeSingular: 'Vale',
    textoVersoCartao: 'Apresente este cartão com um documento de identidade.',
    siteOuvidoria: 'ouvidoria.example',
    telefoneOuvidoria: '0800 765 4321',
    telefoneAtendimentoLabel: 'Atendimento',
    telefoneAtendimento: '0800 123 4567',
    telefoneDeficientesAuditivos: '0800 123 4568',
  },
};
/**
 * Only the flag differs from usual; the nested singular object is the same one, not a copy.
 */
const lowcost: Cartao = { ...usual, lowcost: true };
/**
 * In full, below, singular is spread again before nomeSingular is replaced, which leaves the name
 * in usual as it is.
 */
const cooperado: Cartao = { ...usual, cooperado: true };
/** Everything that makes a card full. */
const full: Cartao = {
  ...usual,
  cooperado: true,
  lowcost: true,
  nome: 'ANTÔNIO JOSÉ DE OLIVEIRA E SILVA SANTOS FILHO',
  nomeSocial: 'ANTÔNIA DE OLIVEIRA E SILVA SANTOS',
  regulamentadoDesc: 'Não regulamentado',
  tipoRedeDesc: 'Especial Master',
  obs: 'Cobertura parcial temporária para doenças preexistentes.',
  carencias: ['Consultas', 'Exames especiais', 'Internação', 'Parto a termo'].map((cobertura) => ({
    cobertura,
    dataCarencia: '01/10/2026',
  })),
  singular: { ...usual.singular, nomeSingular: 'Centro-Oeste\\nPaulista' },
};

/**
 * Cards are keyed by their index, which is enough for lists that never change order. Where
 * components are mapped, their function name is the key, so two components in one list must not
 * share a name. The frames get null as explicit children, so nothing is drawn inside them from
 * here.
 */
const MemberCards = () => (
  <ScrollView contentContainerStyle={styles.page}>
    {[usual, lowcost, cooperado, full].map((cartao, kind) => (
      <View key={String(kind)} style={styles.frame}>
        <FrameCard cartao={cartao} cartaoBloqueado={false}>
          {null}
        </FrameCard>
      </View>
    ))}
    {[FrameCard, FrameCardVeltrina].map((Frame) => (
      <View key={Frame.name} style={styles.frame}>
        <Frame cartao={usual} cartaoBloqueado>
          {null}
        </Frame>
      </View>
    ))}
    <View style={styles.frame}>
      <FrameCardVeltrina cartao={usual} cartaoBloqueado={false}>
        {null}
      </FrameCardVeltrina>
    </View>
    {[usual, lowcost, cooperado, full].map((cartao, kind) => (
      <View key={String(kind)} style={styles.face}>
        <CardFront cartao={cartao} />
      </View>
    ))}
    {[CardBack, CardVeltrinaFront, CardVeltrinaBack].map((Face) => (
      <View key={Face.name} style={styles.face}>
        <Face cartao={usual} />
      </View>
    ))}
    <View style={styles.face}>
      <CardBack cartao={full} />
    </View>
  </ScrollView>
);

export const Carteirinhas: Section = {
  title: 'Cartão do beneficiário',
  // A component rather than a ready element, so the cards are created only when the section is
  // rendered, by which time the styles below exist.
  Content: () => (
    <Stage>
      <MemberCards />
    </Stage>
  ),
};

/**
 * Two frames fit side by side from a width of 872: 2 × 412, plus the gap of 16 and the padding of
 * 2 × 16. Two faces need 2 × 340 + 16 + 32 = 728. On a narrower page they wrap into one column.
 */
const styles = StyleSheet.create({
  page: { flexDirection: 'row', flexWrap: 'wrap', gap: 16, justifyContent: 'center', padding: 16 },
  frame: { height: 165, width: 412 },
  face: { height: 520, width: 340 },
});
