/*
 * Requests the procedures for the text in the route's params and lists them by group. The groups
 * report ticks into one selection kept here, which the button in the footer turns into a text for
 * the phone's share dialog.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { SITE_URL } from '@/core/config';
import { useLoad } from '@/core/hooks';
import { useParams } from '@/core/navigation';
import { say } from '@/core/say';
import { share } from '@/features/directory/address';
import { Button } from '@/ui/kit/Button';
import { ListContent } from '@/ui/kit/ListContent';
import { Text } from '@/ui/Text';
import { space } from '@/ui/theme';
import { GrupoResultado } from './GrupoResultado';
import type { GuiaFacilRoutes } from './routes';
import { type EventoGuiaFacil, getEventosGuiaFacil } from './services';
import { sharedText, TITLE } from './texts';

const SUBJECT = 'Guia fácil - Resultado da pesquisa';

/** The procedures that were found. Those that are ticked can be shared with their documents. */
export function Resultado() {
  const { search, codigoSingular } = useParams<GuiaFacilRoutes, 'GuiaFacilResultado'>();
  // An empty search makes the whole argument falsy, so there is nothing to load. A missing
  // codigoSingular is passed on as undefined.
  const groups = useLoad(getEventosGuiaFacil, search && [search, codigoSingular]);
  // Kept above the groups so that one share covers ticks from several of them. The order is that
  // of ticking, not that of the page.
  const [selecionados, setSelecionados] = useState<EventoGuiaFacil[]>([]);
  // Undefined until there is data and false when the groups hold nothing but messages; both leave
  // the button out. One procedure without a message is enough to show it.
  const hasProcedure = groups.data?.some(({ list }) =>
    list.some(({ mensagemErro }) => !mensagemErro),
  );

  function shareChosen() {
    // The button shows as soon as a procedure is found, ticked or not, so an empty choice is
    // answered with a warning here.
    if (selecionados.length === 0) {
      say('warning', 'Selecione ao menos um evento para ser compartilhado!');
      return;
    }
    const message = sharedText(selecionados);
    void share({ title: SUBJECT, subject: SUBJECT, url: SITE_URL, message });
  }

  return (
    <ListContent
      above={
        groups.data && (
          <Text accessibilityRole="header" look="caption" style={styles.caption}>
            Resultado da busca
          </Text>
        )
      }
      empty="Nenhum resultado encontrado"
      fixedBar
      footer={
        hasProcedure && (
          <Button
            borderRadius={false}
            label="Compartilhar"
            onPress={shareChosen}
            safeArea
            type="green"
          />
        )
      }
      list={groups}
      padding={false}
      renderRow={(grupo) => (
        <GrupoResultado grupo={grupo} onChange={setSelecionados} selecionados={selecionados} />
      )}
      rowKey={({ estrutura }) => estrutura}
      title={TITLE}
    />
  );
}

const styles = StyleSheet.create({ caption: { padding: space.m } });
