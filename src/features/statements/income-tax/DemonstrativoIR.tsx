/*
 * Shows one year's income-tax statement: a year picker in the header, a member select, that
 * member's figures, and actions to download the PDF or send it by e-mail. `useYearly` supplies the
 * year, the load of `getDemonstrativoIR` and the wiring of the e-mail sheet. The chosen card is
 * state of the screen and is matched by number against the members of the loaded statement, so it
 * outlives a change of year. While a PDF is on its way, both the year picker and the member select
 * are read-only.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { formatCnpj } from '@/core/format';
import { usePress } from '@/core/hooks';
import { failure } from '@/core/http';
import type { Maybe } from '@/core/maybe';
import type { Cartao } from '@/core/member';
import { useCartoes } from '@/core/slices';
import { EmailSheet } from '@/forms/EmailSheet';
import { Content } from '@/ui/kit/Content';
import { EmptyState } from '@/ui/kit/EmptyState';
import { InfoItem } from '@/ui/kit/InfoItem';
import { Load } from '@/ui/kit/Load';
import { Loading } from '@/ui/kit/Loading';
import { UserCardSelect } from '@/ui/kit/UserCardSelect';
import { usePull } from '@/ui/kit/usePull';
import { DetailsTitleStyleGuide, TextCenter, TextTransform } from '@/ui/styleGuide';
import { Text } from '@/ui/Text';
import { colors, flex, space } from '@/ui/theme';
import { baixarPdf } from '../pdf/baixarPdf';
import { useYearly } from '../yearly/useYearly';
import { YearPicker } from '../yearly/YearPicker';
import { Actions } from './Actions';
import {
  type Demonstrativo,
  getDemonstrativoIR,
  NO_STATEMENT,
  realizarDownloadIR,
  sendEmail,
  type ValoresIR,
} from './services';
import { Valores } from './Valores';

const YEARS = 5;

/**
 * Goes to `baixarPdf` as its message for a file that can't be kept or opened; a request that fails
 * brings its own outcome.
 */
const NOT_OPENED = 'Não foi possível baixar os Procedimentos selecionados, tente novamente!';

/**
 * The PDF belongs to one card, so without a number nothing is requested and the press ends in a
 * failure that asks for the member. For 2023 the document is named "Extrato de IR 2023".
 */
const fetchPdf = async (numeroCartao: string | undefined, ano: string) =>
  numeroCartao
    ? baixarPdf(realizarDownloadIR(numeroCartao, ano), `Extrato de IR ${ano}`, NOT_OPENED)
    : failure('Escolha o beneficiário do demonstrativo.');

/** What the contract paid and got back in a year, member by member, for the tax return. */
export function DemonstrativoIR() {
  const { year, picker, loaded, askEmail, emailSheet } = useYearly(YEARS, getDemonstrativoIR);
  // Needed for the social names alone; the members offered for choice come from the statement
  // itself.
  const cartoes = useCartoes();
  // Kept here, so that who compares one person's years is not handed another's figures.
  const [cartao, setCartao] = useState<Cartao>();
  const { data, error, isLoading } = loaded;
  const [download, isDownloading] = usePress(fetchPdf);

  // The order of the cases matters. The spinner takes the whole body only while there is no data
  // yet, so a reload leaves the loaded figures in place.
  function body() {
    if (isLoading && !data) return <Loading size="large" style={flex} />;
    // A year without a statement is an answer, not a breakdown, so it gets an empty state in place
    // of select and actions. The code is cut from the message: "INT-1: Sem dados" is shown as "Sem
    // dados".
    if (error?.code === NO_STATEMENT) {
      return <EmptyState text="" title={error.message.replace(`${NO_STATEMENT}: `, '')} />;
    }
    // Select and actions stand outside `Load`, so they are drawn even when the load failed for
    // another reason; the cards are then undefined.
    return (
      <>
        <UserCardSelect
          cards={data?.IR?.beneficiarios?.map((each) => asCard(each, cartoes))}
          initialValue={cartao}
          onChange={setCartao}
          readOnly={isDownloading}
        />
        <Load load={loaded}>
          {({ IR }) => <Statement cartao={cartao} demonstrativo={IR ?? {}} year={year} />}
        </Load>
        <Actions
          askEmail={askEmail}
          download={() => download(cartao?.numero, String(year))}
          isDownloading={isDownloading}
        />
      </>
    );
  }

  return (
    <Content
      contentContainerStyle={styles.content}
      fixedBar
      header={<YearPicker {...picker} readOnly={isDownloading} />}
      refreshControl={usePull(loaded)}
      title="Demonstrativo IR"
    >
      {body()}
      <EmailSheet
        {...emailSheet}
        send={(email) => sendEmail(email, String(year))}
        title="Demonstrativo IR"
      />
    </Content>
  );
}

interface StatementProps {
  demonstrativo: Demonstrativo;
  /**
   * Undefined until a member is chosen; until then only the operator's data is shown.
   */
  cartao: Cartao | undefined;
  year: number;
}

function Statement({ demonstrativo, cartao, year }: StatementProps) {
  // Without the check on `numero`, a member lacking a number would match while no card is chosen,
  // as undefined equals undefined. A chosen card absent from this year's list finds nothing, which
  // leads to the line saying so.
  const valores = demonstrativo.beneficiarios?.find(
    ({ numero }) => numero && numero === cartao?.numero,
  );

  return (
    <>
      <Operadora {...demonstrativo} />
      {valores && <Valores {...valores} />}
      {cartao && !valores && (
        <Text look="instruction" style={styles.noValues}>
          Não há valores de {year} para este beneficiário.
        </Text>
      )}
    </>
  );
}

/** The statement knows only the names of the civil register. */
const asCard = ({ numero, nome }: ValoresIR, cartoes: Maybe<Cartao[]>): Cartao => ({
  numero,
  nome,
  nomeSocial: cartoes?.find((card) => card.numero === numero)?.nomeSocial,
});

/**
 * Takes the whole statement by spreading, so an empty one still draws the labels. The message
 * above them appears only if it has text.
 */
const Operadora = ({ mensagem, corviaDesc, cnpj }: Demonstrativo) => (
  <View>
    {mensagem ? (
      <Text look="detail" style={styles.mensagem}>
        {mensagem}
      </Text>
    ) : null}
    <Text style={DetailsTitleStyleGuide}>Nome da operadora:</Text>
    <Text color={colors.black} look="detail" style={styles.operadora}>
      {corviaDesc}
    </Text>
    <InfoItem label="CNPJ:" showBorderBottom={false} showBorderTop value={formatCnpj(cnpj)} />
  </View>
);

const styles = StyleSheet.create({
  content: { paddingTop: 0 },
  mensagem: { marginBottom: space.m },
  operadora: { ...TextTransform, marginBottom: space.m },
  noValues: { ...TextCenter, marginVertical: space.l },
});
