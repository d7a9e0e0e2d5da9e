/*
 * Leads a member into the urgent online consultation in two pages. The first takes a card, asks
 * for that card's link and shows the explanation with a button; the second receives the link as a
 * route parameter and opens the site. Changing the card changes the argument of the load, so the
 * link follows the card.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLoad } from '@/core/hooks';
import type { Cartao } from '@/core/member';
import { useNavigation, useParams } from '@/core/navigation';
import { keepsAllButWhatsApp } from '@/platform/openOutside';
import { Button } from '@/ui/kit/Button';
import { Content } from '@/ui/kit/Content';
import { Load } from '@/ui/kit/Load';
import { SitePage } from '@/ui/kit/SitePage';
import { Skeleton } from '@/ui/kit/Skeleton';
import { UserCardSelect } from '@/ui/kit/UserCardSelect';
import { usePull } from '@/ui/kit/usePull';
import { Text } from '@/ui/Text';
import { colors, space } from '@/ui/theme';
import type { ConexaRoutes } from './routes';
import { getLinkConexa } from './services';

const TITLE = 'Consulta Online de urgência';
const EXPLANATION = 'Fique tranquilo, você será direcionado para um ambiente seguro.';

const ConexaLoading = () => <Skeleton blocks={[{ height: 18, width: '75%' }, { height: 48 }]} />;

/** Whom the urgent consultation is for, and the way into it. */
export function TelessaudeConexa() {
  const navigation = useNavigation<ConexaRoutes>();
  const [cartao, setCartao] = useState<Cartao>();
  // Without a card number there is nothing to ask for, and no request is made.
  const link = useLoad(getLinkConexa, cartao?.numero && [cartao.numero]);

  // The load is passed on as still running until a card is chosen, so the skeleton stands there
  // instead of an empty or failed state. The card cannot be changed while its link is on the way.
  return (
    <Content contentContainerStyle={styles.spaced} refreshControl={usePull(link)} title={TITLE}>
      <UserCardSelect onChange={setCartao} readOnly={link.isLoading} />
      <Load
        load={{ ...link, isLoading: link.isLoading || !cartao?.numero }}
        skeleton={<ConexaLoading />}
      >
        {(data) => (
          <View style={styles.spaced}>
            <Text color={colors.mediumGray2}>{data.textoExplicativo || EXPLANATION}</Text>
            <Button
              label="Abrir"
              loading={link.isLoading}
              onPress={() => navigation.navigate('ConexaLink', { link: data.link })}
              type="green"
            />
          </View>
        )}
      </Load>
    </Content>
  );
}

export function ConexaLink() {
  const { link } = useParams<ConexaRoutes, 'ConexaLink'>();
  // The parameter is optional, so without a link the page draws nothing. Links to WhatsApp are
  // kept from loading in the site and open outside it.
  return link ? (
    <SitePage address={link} holdsCall mayLoad={keepsAllButWhatsApp} title={TITLE} />
  ) : null;
}

const styles = StyleSheet.create({ spaced: { gap: space.m } });
