/*
 * Shows which bills of a chosen year were paid, month by month, below the operator's and the
 * payer's details, and offers to have the declaration sent by e-mail. useYearly is given the
 * request and hands back the year, the picker's props, the loaded answer and the props of the
 * e-mail sheet. One answer feeds both the blocks above the list and the list itself, and the sheet
 * sends for the year that the hook holds at that moment.
 */
import { FUNCIONALIDADES as F } from '@/core/funcionalidades';
import { usePermission } from '@/core/permissions';
import { EmailSheet } from '@/forms/EmailSheet';
import { Button } from '@/ui/kit/Button';
import { ListContent } from '@/ui/kit/ListContent';
import { Text } from '@/ui/Text';
import { useYearly } from '../yearly/useYearly';
import { YearPicker } from '../yearly/YearPicker';
import { DeclaracaoQuitacaoStyle as styles } from './DeclaracaoQuitacaoStyle';
import { monthOf } from './dates';
import { Fatura } from './Fatura';
import { BoxAviso, DadosFinanceiro, DadosOperadora } from './parts';
import { type FaturasDoMes, getDeclaracao, sendEmailDeclaracao } from './services';

const YEARS = 10;

/** The cooperative's word on which bills of a year were paid. */
export function DeclaracaoQuitacao() {
  const { year, picker, loaded, askEmail, emailSheet } = useYearly(YEARS, getDeclaracao);
  const canSend = usePermission(F.FUNC_DECLARACAO_QUITACAO_EMAIL);
  // The blocks above the list need data, but the e-mail button also shows on an error: a year
  // whose bills did not load can still be asked for by e-mail.
  const { data, error } = loaded;

  return (
    <>
      <ListContent
        above={
          data && (
            <>
              <DadosOperadora cnpj={data.cnpj} operadora={data.corviaDesc} />
              <DadosFinanceiro cnpj={data.docResponsavel} responsavel={data.responsavel} />
              <BoxAviso mensagem={data.mensagem} />
            </>
          )
        }
        empty={null}
        fixedBar
        footer={
          canSend &&
          (data || error) && (
            <Button
              borderRadius={false}
              label="ENVIAR POR EMAIL"
              onPress={askEmail}
              safeArea
              type="green"
            />
          )
        }
        header={<YearPicker {...picker} />}
        list={{ ...loaded, data: data?.faturas }}
        renderRow={(month) => <Month {...month} />}
        rowKey={({ mes }) => mes ?? ''}
        title="Declaração de Quitação anual"
      />
      <EmailSheet
        {...emailSheet}
        send={(email) => sendEmailDeclaracao(email, String(year))}
        title="Declaração de Quitação"
      />
    </>
  );
}

/**
 * One row of the list is a whole month, so the bills are laid out here and not by the list. For
 * "2024-03" the heading takes the third month name. A bill without a number falls back to its
 * place as its key.
 */
const Month = ({ mes, list }: FaturasDoMes) => (
  <>
    <Text accessibilityRole="header" look="heading" style={styles.month}>
      {monthOf(mes)}
    </Text>
    {list.map((fatura, index) => (
      <Fatura key={fatura.fatura ?? index} {...fatura} />
    ))}
  </>
);
