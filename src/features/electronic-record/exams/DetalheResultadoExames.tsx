import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { usePress } from '@/core/hooks';
import { failure } from '@/core/http';
import type { Maybe } from '@/core/maybe';
import { useParams } from '@/core/navigation';
import { openDocument } from '@/core/util/open';
import { Button } from '@/ui/kit/Button';
import { Content } from '@/ui/kit/Content';
import { HTML } from '@/ui/kit/HTML';
import { InfoItem } from '@/ui/kit/InfoItem';
import { UserCardSelect } from '@/ui/kit/UserCardSelect';
import { TextStyleGuide } from '@/ui/styleGuide';
import { Text } from '@/ui/Text';
import { borderWithRadius, colors, space } from '@/ui/theme';
import { ListaExames } from './ListaExames';
import type { ResultadoExamesRoutes } from './routes';
import { type ProcedimentoExame, realizarDownload } from './services';

const NOT_DOWNLOADED = 'Não foi possível baixar os Procedimentos selecionados, tente novamente!';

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

/** The procedures of one request, whose results open together as one document. */
export function DetalheResultadoExames() {
  const { cartao, exame } = useParams<ResultadoExamesRoutes['DetalhesResultadoExame']>();
  const { numeroGuia, protocolo, mensagemAtendimento } = exame;
  const itens = exame.itens ?? [];
  const disponiveis = itens.filter(({ dataPrevista }) => !dataPrevista);
  const [selecionados, setSelecionados] = useState<ProcedimentoExame[]>([]);
  const [baixar, isBusy] = usePress(getResultados, {
    // Not over another screen, which the member may be showing to somebody.
    done: (pdf, guia) => openDocument(fileNameOf(guia), pdf, NOT_DOWNLOADED),
  });

  function download() {
    const isAll = selecionados.length === disponiveis.length;
    const codigos = selecionados.map(({ codigo }) => codigo ?? '');
    void baixar(numeroGuia, cartao.numero, isAll ? undefined : codigos);
  }

  const isChosen = selecionados.length > 0;
  return (
    <Content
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
      title="Resultado de Exames"
    >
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
        itensFuturo={itens.filter(({ dataPrevista }) => dataPrevista)}
        selecionados={selecionados}
        setSelecionados={setSelecionados}
      />
      {mensagemAtendimento ? (
        <View style={styles.note}>
          <HTML baseFontStyle={NOTE_TEXT} source={{ html: mensagemAtendimento }} />
        </View>
      ) : null}
    </Content>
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
