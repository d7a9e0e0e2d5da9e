import { useLoad, usePress } from '@/core/hooks';
import type { ApiError } from '@/core/http';
import { useParams } from '@/core/navigation';
import { say } from '@/core/say';
import { Form } from '@/forms/Form';
import { alerts } from '@/platform/alerts';
import { LoadContent } from '@/ui/kit/LoadContent';
import { useClose } from '@/ui/kit/useGoBack';
import type { GuiaMedicoRoutes } from '../routes';
import { enviarErroPrestador, getMotivosErroPrestador } from '../services';

const THANKS = 'A Corvia Agradece a sua colaboração por nos informar do cadastro desatualizado.';

function tellNotSent({ isUnknown }: ApiError) {
  if (!isUnknown) say('error', 'Ocorreu um erro ao enviar os dados.');
  return true;
}

/** Tells the cooperative that a provider's registration is out of date. */
export function GuiaMedicoReportarErroForm() {
  const { prestador } = useParams<GuiaMedicoRoutes, 'GuiaMedicoReportarErroForm'>();
  const { codigoPrestador, codigoSingular, nome } = prestador;
  const close = useClose();
  const motivos = useLoad(getMotivosErroPrestador, []);
  const [send] = usePress(enviarErroPrestador, {
    async taken({ mensagemProtocolo }) {
      await alerts.show({ title: THANKS, message: mensagemProtocolo ?? '' });
      close();
    },
    failed: tellNotSent,
  });

  return (
    <LoadContent fixedBar load={motivos} title="REPORTAR DADOS INCORRETOS">
      {(reasons) => (
        <Form
          campos={[
            {
              type: 'select',
              field: { name: 'motivo', required: true },
              props: {
                label: 'Motivo',
                options: reasons.map(({ id, descricao }) => ({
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
      )}
    </LoadContent>
  );
}
