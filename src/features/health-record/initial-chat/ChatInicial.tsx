/*
 * Plays a short scripted greeting, one message after another, then offers the topics and shows the
 * questions of the chosen one. The counter said drives it: each timer raises it by one, it sets
 * how many messages are drawn, and once it exceeds their number the tiles appear. Choosing a topic
 * mounts its questions, which scroll themselves into view.
 */
import { use, useEffect, useEffectEvent, useRef, useState } from 'react';
import { type ScrollView, StyleSheet, View } from 'react-native';
import { capitalizeString } from '@/core/format';
import { useCartaoUsuario } from '@/core/slices';
import { useInformacoesPerfil } from '@/features/profile';
import { Form } from '@/forms/Form';
import { clock } from '@/platform/clock';
import { UserFirstName } from '@/ui/kit/Avatar';
import { Content } from '@/ui/kit/Content';
import { ScrollArea, scrollTo } from '@/ui/ScrollArea';
import { Text } from '@/ui/Text';
import { colors, space } from '@/ui/theme';
import { useLiveRegion } from '@/ui/useLiveRegion';
import { FORMULARIOS } from '../profile/formularios';
import type { SecaoPerfilSaude } from '../profile/records';
import { perfilSaudeIndex } from '../profile/secoes';
import { ItensForm } from './ItensForm';

type Topico = SecaoPerfilSaude['key'];

/**
 * The space belongs to the name, so an empty nome gives "Olá!" and not "Olá !".
 */
const mensagensPara = (nome: string) => [
  `Olá${nome && ` ${nome}`}!\nAtravés do Vizar Ezave, queremos ter um cuidado ainda mais personalizado para você!`,
  'Mas para isso, precisamos traçar o seu perfil de saúde.',
  'Não se preocupe, são poucas perguntas. É rápido!',
];

/** Milliseconds before the first message, and before each thing that follows. */
const FIRST_PAUSE = 2000;
const PAUSE = 1000;

/** A first talk about the member's health: a few words, and then the questions of a topic. */
export function ChatInicial() {
  const { nome } = useInformacoesPerfil();
  const mensagens = mensagensPara(capitalizeString(UserFirstName(nome)));
  const [said, setSaid] = useState(0);
  const [topico, setTopico] = useState<Topico>();
  // Greater, not equal, so that one more pause follows the last message. With three messages, said
  // is 3 after 4 seconds and shows them all; at 4, after 5 seconds, the tiles come.
  const isOver = said > mensagens.length;
  const view = useRef<ScrollView>(null);

  // Sets one timer for each value of said and hands the result of clock.after to React as the
  // cleanup. When the talk is over no timer is set, so the counter stops at one above the number
  // of messages.
  useEffect(() => {
    if (!isOver) return clock.after(said ? PAUSE : FIRST_PAUSE, () => setSaid(said + 1));
  }, [said, isOver]);

  // The live region gets the message that came last; at the start and once the tiles are there,
  // the index finds none. The topic as key mounts Perguntas anew for each choice, so the form
  // starts afresh and the scrolling, which happens on mounting, is repeated.
  return (
    <Content
      // Until the member chooses, the latest word stays in view.
      onContentSizeChange={() => topico || view.current?.scrollToEnd()}
      scrollRef={view}
      title="Vamos começar!"
    >
      <View style={styles.talk} {...useLiveRegion(mensagens[said - 1])}>
        {mensagens.slice(0, said).map((mensagem) => (
          <View key={mensagem} style={styles.message}>
            <View style={styles.avatar} />
            <View style={styles.bubble}>
              <Text color={colors.white}>{mensagem}</Text>
            </View>
          </View>
        ))}
      </View>
      {isOver && <ItensForm chosen={topico} onChange={setTopico} />}
      {topico && <Perguntas key={topico} topico={topico} />}
    </Content>
  );
}

/** The questions of the health profile, brought into view. Nothing takes the answers yet. */
function Perguntas({ topico }: { topico: Topico }) {
  const area = use(ScrollArea);
  const title = useRef<View>(null);
  // As an effect event it reads the current area without being a dependency, so the effect below
  // runs on mounting alone. Without a title or a scroll area it does nothing.
  const show = useEffectEvent(() => title.current && area && scrollTo(title.current, area));
  useEffect(() => void show(), []);

  const isFemale = useCartaoUsuario()?.sexo === 'F';
  // For "alergias" the list is empty and FORMULARIOS isn't consulted. The other topics choose
  // their fields by isFemale, which is false as well while there is no card.
  const campos = topico === 'alergias' ? [] : FORMULARIOS[topico].camposPara(isFemale);
  return (
    <>
      <View collapsable={false} ref={title} style={styles.topic}>
        <Text accessibilityRole="header" look="heading" weight="bold">
          {perfilSaudeIndex[topico]}
        </Text>
      </View>
      <View style={styles.questions}>
        <Form campos={campos} submitButton={{ label: 'salvar', type: 'green' }} />
      </View>
    </>
  );
}

const CORNER = 16;

const styles = StyleSheet.create({
  talk: { gap: space.m, marginBottom: space.l },
  message: { alignItems: 'flex-end', flexDirection: 'row', gap: space.s },
  avatar: { backgroundColor: colors.green, borderRadius: 18, height: 35, width: 35 },
  bubble: {
    backgroundColor: colors.green,
    borderBottomLeftRadius: 0,
    borderRadius: CORNER,
    flexShrink: 1,
    padding: space.m,
  },
  topic: { paddingBottom: space.s, paddingTop: space.l },
  questions: { backgroundColor: colors.lightGray7, borderRadius: CORNER, padding: space.m },
});
