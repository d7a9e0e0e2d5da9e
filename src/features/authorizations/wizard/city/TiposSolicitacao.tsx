import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useNavigation } from '@/core/navigation';
import { among, Form } from '@/forms/Form';
import { Button } from '@/ui/kit/Button';
import { HelperMessage } from '@/ui/kit/HelperMessage';
import { Message } from '@/ui/kit/Message';
import { Skeleton } from '@/ui/kit/Skeleton';
import { Text } from '@/ui/Text';
import { colors, space } from '@/ui/theme';
import type { LiberacaoGuiaRoutes } from '../../routes';
import { useSolicitacao } from '../draft';
import { fluxoAlternativo, fluxoAutomatizado, resetParams } from '../flow';
import type { CidadeRealizacao, SingularCidade } from '../record';
import { verificaGuiaFacil } from '../switches';
import { BoxGuiaFacil } from './BoxGuiaFacil';

interface TiposSolicitacaoProps {
  cidade: CidadeRealizacao | undefined;
  /** The unit that serves it. */
  singular: SingularCidade;
  onStart: () => void;
}

/** What the unit of the chosen city offers, and the start of either flow. */
export function TiposSolicitacao({ cidade, singular, onStart }: TiposSolicitacaoProps) {
  const navigation = useNavigation<LiberacaoGuiaRoutes>();
  const { data: dados, put } = useSolicitacao();
  const tipos = singular.tiposSolicitacaoAutorizacao ?? [];
  // A later step has moved the request to a city of the same unit.
  const former =
    cidade === dados.cidade ? tipos.find(({ id }) => id === dados.tipoSolicitacao?.id) : undefined;
  const [idTipo, setTipo] = useState(former?.id);
  // As it is offered today, if it still is.
  const tipoSolicitacao = tipos.find(({ id }) => id === idTipo);
  const options = tipos.map(({ id, nome }) => ({ key: String(id), label: nome ?? '', value: id }));
  const [showsHours, setShowsHours] = useState(false);
  // Their code may come later than this screen's: alone, the button would start without a choice.
  const [areTiposDrawn, setTiposDrawn] = useState(tipos.length === 0);

  function start(automatizado: boolean) {
    const chosen = { cidade, singular, tipoSolicitacao, automatizado };
    put({ ...resetParams(dados, chosen), ...chosen });
    onStart();
    navigation.navigate('FormDadosProfissional');
  }

  // Photos wait for a person to read them: only there do the opening hours matter.
  const startByPhoto = () =>
    singular.textoHorarioAtendimento ? setShowsHours(true) : start(false);

  return (
    <>
      {singular.textoApresentacaoLiberacaoGuia ? (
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
            field: { name: 'idTipo', required: 'whenShown', validation: among(options) },
            conditionToRender: () => tipos.length > 0,
            onChange: setTipo,
            props: {
              after: <View ref={() => setTiposDrawn(true)} />,
              label: 'Selecione o tipo de solicitação desejada:',
              options,
            },
          },
        ]}
        initialState={{ idTipo: former?.id }}
        onSubmit={() => (fluxoAutomatizado(tipoSolicitacao) ? start(true) : startByPhoto())}
        submitButton={areTiposDrawn ? { label: 'Iniciar' } : undefined}
      >
        {verificaGuiaFacil(singular.cardapios) && (
          <BoxGuiaFacil codigoSingular={singular.codigoSingular} />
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
      <Message
        dismissible={false}
        isVisible={showsHours}
        message={singular.textoHorarioAtendimento}
        next={() => start(false)}
        onClose={() => setShowsHours(false)}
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
