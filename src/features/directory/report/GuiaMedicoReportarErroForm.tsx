import { useLoadByKey, usePress } from '@/core/hooks';
import { useParams } from '@/core/navigation';
import { say } from '@/core/say';
import { Form } from '@/forms/Form';
import { alerts } from '@/platform/alerts';
import { Content } from '@/ui/kit/Content';
import { ErrorState } from '@/ui/kit/ErrorState';
import { Loading } from '@/ui/kit/Loading';
import { useGoBack } from '@/ui/kit/useGoBack';
import { flex } from '@/ui/theme';
import type { GuiaMedicoRoutes } from '../routes';
import { enviarErroPrestador, getMotivosErroPrestador } from '../services';

const THANKS = 'A Corvia Agradece a sua colaboração por nos informar do cadastro desatualizado.';

function tellNotSent() {
  say('error', 'Ocorreu um erro ao enviar os dados.');
  return true;
}

/** Tells the cooperative that a provider's registration is out of date. */
export function GuiaMedicoReportarErroForm() {
  const { prestador } = useParams<GuiaMedicoRoutes['GuiaMedicoReportarErroForm']>();
  const { codigoPrestador, codigoSingular, nome } = prestador;
  const goBack = useGoBack();
  const { data: motivos, error, reload } = useLoadByKey('motivos', () => getMotivosErroPrestador());
  const [send] = usePress(enviarErroPrestador, {
    async done({ mensagemProtocolo }) {
      await alerts.show({ title: THANKS, message: mensagemProtocolo ?? '' });
      goBack();
    },
    failed: tellNotSent,
  });

  return (
    <Content title="REPORTAR DADOS INCORRETOS">
      {motivos ? (
        <Form
          campos={[
            {
              type: 'select',
              field: { name: 'motivo', required: true },
              props: {
                label: 'Motivo',
                options: motivos.map(({ id, descricao }) => ({
                  value: id,
                  label: descricao ?? '',
                })),
              },
            },
            {
              type: 'text',
              field: 'observacao',
              props: { label: 'Observações', maxLength: 255, numberOfLines: 5, autoCorrect: true },
            },
          ]}
          onSubmit={({ motivo, observacao }) =>
            send({
              codigoPrestador,
              codigoSingular,
              nomePrestador: nome,
              idMotivo: motivo,
              observacao: observacao || undefined,
            })
          }
          submitButton={{ label: 'ENVIAR' }}
        />
      ) : error ? (
        <ErrorState error={error} onPressRefresh={reload} />
      ) : (
        <Loading size="large" style={flex} />
      )}
    </Content>
  );
}
