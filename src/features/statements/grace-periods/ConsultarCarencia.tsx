/*
 * Lists the grace periods of the chosen card and lets the member look up a single procedure. The
 * periods are read from the card itself, while a lookup is a request whose first record goes to
 * the result page along with the card. The search is drawn only for a card that has periods, and
 * it keeps track of the current card so that an answer meant for another one is dropped.
 */
import { useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { capitalizeFirstLetterOfWords } from '@/core/format';
import { FUNCIONALIDADES as F } from '@/core/funcionalidades';
import { useInView } from '@/core/hooks';
import { failure } from '@/core/http';
import type { Cartao } from '@/core/member';
import { useNavigation } from '@/core/navigation';
import { usePermission } from '@/core/permissions';
import { say } from '@/core/say';
import { HeaderPage } from '@/ui/kit/HeaderPage';
import { UserCardSelect } from '@/ui/kit/UserCardSelect';
import { Text } from '@/ui/Text';
import { BuscaProcedimentos } from '../procedures/BuscaProcedimentos';
import { BoxedRows, Nothing, Pair, Section } from '../procedures/parts';
import type { Procedimento } from '../procedures/services';
import type { CarenciaRoutes } from './routes';
import { getConsultarCarencia } from './services';

/** What a card still has to wait for. The periods come with the member's record. */
export function ConsultarCarencia() {
  // Undefined until UserCardSelect reports a card; up to then the list counts as empty and there
  // is no search.
  const [user, setUser] = useState<Cartao>();
  const carencias = user?.carencias ?? [];

  return (
    <HeaderPage title="CONSULTAR CARÊNCIA">
      <View>
        <UserCardSelect onChange={setUser} />
        {user && carencias.length > 0 && <CarenciaSearch user={user} />}
      </View>
      <Section title="Carências plano">
        {carencias.length > 0 ? (
          <BoxedRows>
            {/* A coverage may stand there twice: it is no key. */}
            {carencias.map((carencia, place) => (
              <CarenciaListItem key={String(place)} {...carencia} />
            ))}
          </BoxedRows>
        ) : (
          <Nothing text="Seu plano não possui carência a cumprir." />
        )}
      </Section>
      <Section title="O que é carência?">
        <Text>
          É o tempo que você terá que esperar para ser atendido pelo plano de saúde em um
          determinado procedimento.
        </Text>
      </Section>
    </HeaderPage>
  );
}

const CarenciaListItem = ({ cobertura, dataCarencia }: NonNullable<Cartao['carencias']>[0]) => (
  <Pair value={dataCarencia}>
    <Text look="instruction">{capitalizeFirstLetterOfWords(cobertura)}</Text>
  </Pair>
);

function CarenciaSearch({ user }: { user: Cartao }) {
  const navigation = useNavigation<CarenciaRoutes>();
  const allowSearchDescription = usePermission(F.PAGE_CONSULTAR_CARENCIA_DESC);
  const isInView = useInView();
  // consult keeps the user of the render it was made in, even while it waits. The ref is shared by
  // the renders, so comparing the two tells whether the card has changed since the request went
  // out.
  const chosen = useRef(user.numero);
  // Without a dependency list this runs after each render, which keeps the ref in step with the
  // card.
  useEffect(() => {
    chosen.current = user.numero;
  });

  async function consult({ evento, tabela }: Procedimento) {
    // Without a code the table would stand in its place in the path.
    const outcome = evento ? await getConsultarCarencia(user.numero, evento, tabela) : failure();
    // A dropped outcome ends in silence; any other failure goes on to the warning below.
    if (!outcome.ok && outcome.dropped) return;
    // The member has turned to another card, and would read these days as that one's.
    if (chosen.current !== user.numero) return;
    // False after a failure and undefined after an empty list, and both lead to the warning. A
    // record opens the result page only if this page is still in view, so a member who has gone
    // elsewhere is not pulled away.
    const carencia = outcome.ok && outcome.data[0];
    if (!carencia) {
      say('warning', 'Não é possível visualizar este item.');
    } else if (isInView()) navigation.navigate('ResultadoBuscaCarencia', { carencia, user });
  }

  return (
    <BuscaProcedimentos
      allowSearchDescription={allowSearchDescription}
      cartao={user.numero}
      onSelect={consult}
    />
  );
}
