/*
 * Draws the member's card in the forms the app has for it: the home card, the token, the small
 * frames and the full faces. The sample cards are built from one base, usual, by overriding
 * fields, and the kinds object turns them into one labelled example each for FrameCard and
 * CardFront. The token does not travel through props: it is dispatched to the store under the
 * number of usual, so the examples meant to go with it must show that same card.
 */
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import type { Cartao } from '@/core/member';
import { useAppDispatch } from '@/core/store';
import { CardBack } from '@/features/card/faces/CardBack';
import { CardFront } from '@/features/card/faces/CardFront';
import { CardVeltrinaBack } from '@/features/card/faces/CardVeltrinaBack';
import { CardVeltrinaFront } from '@/features/card/faces/CardVeltrinaFront';
import { CardHome } from '@/features/card/home/CardHome';
import { FrameCard } from '@/features/card/home/FrameCard';
import { FrameCardVeltrina } from '@/features/card/home/FrameCardVeltrina';
import { token } from '@/features/card/slice';
import { CardToken } from '@/features/card/token/CardToken';
import { Example, Examples } from '../Example';

/**
 * The base of the other samples, which spread it and override only what differs. A field changed
 * here changes in all of them unless they set it themselves.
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
 * The spread is shallow, so this card and cooperado share the singular object of usual. To vary
 * something inside it, copy it as full does, or the change shows on the other cards too.
 */
const lowcost: Cartao = { ...usual, lowcost: true };
/**
 * One flag per variant shows its effect alone; full sets both flags together. In full the spread
 * comes first because later keys win, and its nomeSingular holds a backslash and an n as two
 * characters, not a line break.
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

/** What the kinds of card look like, by name. */
const kinds = { usual, lowcost, cooperado, cheio: full };

export function MemberCards() {
  const dispatch = useAppDispatch();
  // Nothing here writes to it, so CardHome stays drawn at position 0.
  const still = useSharedValue(0);
  // Runs after the first render, so on a first visit the cards are drawn once before the token is
  // in the store and again if they read it. As dispatch keeps its identity, this happens once per
  // mount.
  useEffect(() => {
    dispatch(token({ cartao: usual.numero, token: { token: '123456', tempoExpiracao: 600_000 } }));
  }, [dispatch]);

  // Both passes over kinds follow the order of its keys, and the key is also the caption: full
  // appears as "FrameCard · cheio". The same keys can serve twice because each map makes its own
  // array of siblings.
  return (
    <Examples>
      <Example of="CardHome" style={styles.home}>
        <CardHome
          animationValue={still}
          cartao={usual}
          onPressCartao={press}
          onPressToken={press}
        />
      </Example>
      <Example of="CardToken">
        <CardToken cartao={usual} />
      </Example>
      {Object.entries(kinds).map(([kind, cartao]) => (
        <Example key={kind} of={`FrameCard · ${kind}`} style={styles.frame}>
          <FrameCard cartao={cartao} cartaoBloqueado={false} />
        </Example>
      ))}
      <Example of="FrameCard · bloqueado" style={styles.frame}>
        <FrameCard cartao={usual} cartaoBloqueado />
      </Example>
      <Example of="FrameCardVeltrina" style={styles.frame}>
        <FrameCardVeltrina cartao={usual} cartaoBloqueado={false} />
      </Example>
      <Example of="FrameCardVeltrina · bloqueado" style={styles.frame}>
        <FrameCardVeltrina cartao={usual} cartaoBloqueado />
      </Example>
      {Object.entries(kinds).map(([kind, cartao]) => (
        <Example key={kind} of={`CardFront · ${kind}`} style={styles.face}>
          <CardFront cartao={cartao} />
        </Example>
      ))}
      <Example of="CardBack" style={styles.face}>
        <CardBack cartao={usual} />
      </Example>
      <Example of="CardBack · cheio" style={styles.face}>
        <CardBack cartao={full} />
      </Example>
      <Example of="CardVeltrinaFront" style={styles.face}>
        <CardVeltrinaFront cartao={usual} />
      </Example>
      <Example of="CardVeltrinaBack" style={styles.face}>
        <CardVeltrinaBack cartao={usual} />
      </Example>
    </Examples>
  );
}

/**
 * Declared below the component that uses it, which works because it is read only at render, after
 * the whole module has run. The same goes for styles.
 */
const press = () => {};

/**
 * Frames set only a height and take their width from the layout, while faces have a fixed size and
 * are centred.
 */
const styles = StyleSheet.create({
  home: { height: 190 },
  frame: { height: 165 },
  face: { alignSelf: 'center', height: 520, width: 340 },
});
