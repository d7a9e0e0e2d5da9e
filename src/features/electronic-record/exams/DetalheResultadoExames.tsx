/*
 * Shows one exam request and downloads the results of its chosen procedures as a single PDF. The
 * request comes with the route and is drawn from there, while getExame runs the same search again
 * to find its newer state. Each render splits the procedures into available and awaited ones and
 * trims the choice to those still available. The button then sends that choice through
 * getResultados, and the document that comes back is opened under a name made from the guide
 * number.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLoad, usePress } from '@/core/hooks';
import { failure, success } from '@/core/http';
import type { Maybe } from '@/core/maybe';
import { useParams } from '@/core/navigation';
import { theOnly } from '@/core/util/lists';
import { openDocument } from '@/core/util/open';
import { Button } from '@/ui/kit/Button';
import { HTML } from '@/ui/kit/HTML';
import { InfoItem } from '@/ui/kit/InfoItem';
import { LoadContent } from '@/ui/kit/LoadContent';
import { UserCardSelect } from '@/ui/kit/UserCardSelect';
import { TextStyleGuide } from '@/ui/styleGuide';
import { Text } from '@/ui/Text';
import { borderWithRadius, colors, space } from '@/ui/theme';
import { examesPedidos } from '../topics';
import { codigoOf, ListaExames } from './ListaExames';
import type { ResultadoExamesRoutes } from './routes';
import {
  buscarExames,
  type ExameOnline,
  type FiltroExames,
  type ProcedimentoExame,
  realizarDownload,
} from './services';

const NOT_DOWNLOADED = 'Não foi possível baixar os Procedimentos selecionados, tente novamente!';

/**
 * Without a guide or a card number nothing is asked for, and the press ends in the same message as
 * a download that can't be opened. With idProcedimentos undefined the request names no procedures.
 */
const getResultados = async (
  numeroGuia: Maybe<string>,
  numeroCartao: string,
  idProcedimentos?: string[],
) =>
  numeroGuia && numeroCartao
    ? realizarDownload(numeroGuia, numeroCartao, idProcedimentos)
    : failure(NOT_DOWNLOADED);

/** Guide numbers come from outside, and a file's name may lead elsewhere. */
const fileNameOf = (numeroGuia: Maybe<string>) =>
  `${`resultado-exame-${numeroGuia}`.replace(/[^\w-]/g, '')}.pdf`;

/** A guide may hold several requests, also of one day for two laboratories. */
const requestOf = ({ numeroGuia, categoria, solicitacao, nomeLocal }: ExameOnline) =>
  [numeroGuia, categoria, solicitacao, nomeLocal].join();

/** The request as it is now: one result after another gets ready. */
async function getExame(cartao: string, filtro: FiltroExames, opened: ExameOnline) {
  // A search can't be made without a card, nor the request known again without a guide number, so
  // the opened one counts as the answer.
  if (!cartao || !opened.numeroGuia) return success(opened);
  const found = await buscarExames(cartao, filtro);
  if (!found.ok) return found;
  // requestOf compares guide, category, day and place together, as the guide alone may fit several
  // requests. When theOnly yields nothing, the request as it was opened stays on the screen.
  return success(theOnly(found.data, (each) => requestOf(each) === requestOf(opened)) ?? opened);
}

/** Where there is a result already, an old register holds "00000000". */
const isToCome = ({ dataPrevista }: ProcedimentoExame) => /[1-9]/.test(dataPrevista ?? '');

/** The procedures of one request, whose results open together as one document. */
export function DetalheResultadoExames() {
  const {
    cartao,
    exame: opened,
    filtro,
  } = useParams<ResultadoExamesRoutes, 'DetalhesResultadoExame'>();
  // Holds codes and not items, so the choice outlives a reload that brings new objects.
  const [chosen, setSelecionados] = useState<string[]>([]);
  const load = useLoad(getExame, [cartao.numero, filtro, opened], {
    of: examesPedidos,
    given: opened,
    isBegun: chosen.length > 0,
  });
  // Everything below reads from here, so a renewed request changes the lists, the guide and the
  // note together.
  const exame = load.data ?? opened;
  const { numeroGuia, protocolo, mensagemAtendimento } = exame;
  const itens = exame.itens ?? [];
  // A procedure counts as available unless its forecast holds a digit from 1 to 9: "20210325" is
  // still to come, while "00000000" or no date at all is ready.
  const disponiveis = itens.filter((item) => !isToCome(item));
  const codigos = disponiveis.map(codigoOf);
  // A reload may take away a code that was chosen before. With A and B chosen and only B and C
  // available now, just B is counted and sent.
  const selecionados = chosen.filter((codigo) => codigos.includes(codigo));
  const isChosen = selecionados.length > 0;
  // The file is named after the guide that was passed to the press, not the one on screen when the
  // answer arrives. A guide "12/34" gives "resultado-exame-1234.pdf".
  const [baixar, isBusy] = usePress(getResultados, {
    // Not over another screen, which the member may be showing to somebody.
    done: (pdf, guia) => openDocument(fileNameOf(guia), pdf, NOT_DOWNLOADED),
  });

  function download() {
    // With A and B available, choosing both in either order sends undefined, and choosing A alone
    // sends its code. An empty list would also pass as all, but the button is disabled until
    // something is chosen.
    const isAll = codigos.every((codigo) => selecionados.includes(codigo));
    void baixar(numeroGuia, cartao.numero, isAll ? undefined : selecionados);
  }

  return (
    <LoadContent
      footer={
        <Button
          borderRadius={false}
          disabled={!isChosen}
          label="Baixar selecionados"
          loading={isBusy}
          onPress={download}
          safeArea
          type={isChosen ? 'green' : 'gray'}
        />
      }
      load={load}
      title="Resultado de Exames"
    >
      {() => (
        <>
          <UserCardSelect initialValue={cartao} readOnly />
          <InfoItem label="Guia" showBorderBottom={Boolean(protocolo)} value={numeroGuia} />
          {protocolo ? (
            <InfoItem label="Protocolo de atendimento" showBorderBottom={false} value={protocolo} />
          ) : null}
          <Text accessibilityRole="header" look="title" style={styles.title}>
            Procedimentos
          </Text>
          <ListaExames
            itens={disponiveis}
            itensFuturo={itens.filter(isToCome)}
            selecionados={selecionados}
            setSelecionados={setSelecionados}
          />
          {mensagemAtendimento ? (
            <View style={styles.note}>
              <HTML baseFontStyle={NOTE_TEXT} source={{ html: mensagemAtendimento }} />
            </View>
          ) : null}
        </>
      )}
    </LoadContent>
  );
}

const NOTE_TEXT = { ...TextStyleGuide, color: colors.grayLight, fontSize: 14 };

const styles = StyleSheet.create({
  title: { marginBottom: space.s, marginTop: space.m },
  note: {
    ...borderWithRadius,
    backgroundColor: colors.lightGray4,
    borderColor: colors.menuBorderGray,
    marginTop: space.m,
    padding: space.m,
  },
});
