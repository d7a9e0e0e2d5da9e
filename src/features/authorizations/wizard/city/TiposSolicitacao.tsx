import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useNavigation } from '@/core/navigation';
import { Form } from '@/forms/Form';
import { Button } from '@/ui/kit/Button';
import { Confirm } from '@/ui/kit/Confirm';
import { HelperMessage } from '@/ui/kit/HelperMessage';
import { Skeleton } from '@/ui/kit/Skeleton';
import { Text } from '@/ui/Text';
import { colors, space } from '@/ui/theme';
import { fluxoAlternativo, fluxoAutomatizado, resetParams } from '../flow';
import type { DadosNovaLiberacao, TipoSolicitacaoAutorizacao } from '../record';
import type { WizardRoutes } from '../routes';
import { stepsOf } from '../steps';
import { verificaGuiaFacil } from '../switches';
import { BoxGuiaFacil } from './BoxGuiaFacil';

/** What the unit of the chosen city offers, and the start of either flow. */
export function TiposSolicitacao({ dados }: { dados: DadosNovaLiberacao }) {
  const navigation = useNavigation<WizardRoutes>();
  const [tipoSolicitacao, setTipo] = useState<TipoSolicitacaoAutorizacao>();
  const [showsHours, setShowsHours] = useState(false);
  const { singular } = dados;
  const tipos = singular?.tiposSolicitacaoAutorizacao ?? [];

  function start(automatizado: boolean) {
    const request = { ...resetParams(dados), tipoSolicitacao, automatizado };
    const steps = stepsOf(request).length;
    navigation.navigate('FormDadosProfissional', { ...request, steps, step: 1 });
  }

  // Photos wait for a person to read them: only there do the opening hours matter.
  const startByPhoto = () =>
    singular?.textoHorarioAtendimento ? setShowsHours(true) : start(false);

  return (
    <>
      {singular?.textoApresentacaoLiberacaoGuia ? (
        <HelperMessage
          color={colors.darkYellow}
          showIcon={false}
          text={singular.textoApresentacaoLiberacaoGuia}
        />
      ) : null}
      <Form
        campos={[
          {
            type: 'radio',
            field: { name: 'tipoSolicitacao', required: 'whenShown' },
            conditionToRender: () => tipos.length > 0,
            onChange: setTipo,
            props: {
              label: 'Selecione o tipo de solicitação desejada:',
              options: tipos.map((tipo) => ({
                key: String(tipo.id),
                label: tipo.nome ?? '',
                value: tipo,
              })),
            },
          },
        ]}
        onSubmit={() => (fluxoAutomatizado(tipoSolicitacao) ? start(true) : startByPhoto())}
        submitButton={{ label: 'Iniciar' }}
      >
        {verificaGuiaFacil(singular?.cardapios) && (
          <BoxGuiaFacil codigoSingular={singular?.codigoSingular} />
        )}
      </Form>
      {fluxoAlternativo(tipoSolicitacao) && (
        <View style={styles.byPhoto}>
          <Text look="instruction">
            Você também pode solicitar a liberação da sua guia por foto. Este processo pode levar
            mais tempo.
          </Text>
          <Button label="Solicitar por foto" onPress={startByPhoto} type="lightGreen" />
        </View>
      )}
      <Confirm
        cancelOnBackdropPress={false}
        confirmOnHide
        isVisible={showsHours}
        message={singular?.textoHorarioAtendimento}
        onCancel={() => setShowsHours(false)}
        onConfirm={() => start(false)}
        showCancelButton={false}
        title="Horário de atendimento"
      />
    </>
  );
}

export const TiposSolicitacaoLoading = () => (
  <Skeleton
    blocks={[{ height: 18, width: '40%' }, { height: 50 }, { height: 50 }, { height: 50 }]}
  />
);

const styles = StyleSheet.create({ byPhoto: { gap: space.m, marginTop: space.l } });
