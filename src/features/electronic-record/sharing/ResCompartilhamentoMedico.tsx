import { StyleSheet, View } from 'react-native';
import { useLoad } from '@/core/hooks';
import { say } from '@/core/say';
import { svgIcons } from '@/ui/icons/svgIcons';
import { BoxIcon } from '@/ui/kit/BoxIcon';
import { ListContent } from '@/ui/kit/ListContent';
import { ModalEncerrarCompartilhamento, useEnding } from '@/ui/kit/ModalEncerrarCompartilhamento';
import { Skeleton } from '@/ui/kit/Skeleton';
import { TextCenter } from '@/ui/styleGuide';
import { Text } from '@/ui/Text';
import { space } from '@/ui/theme';
import { ResCompartilhamentoMedicoCardAutorizados } from './ResCompartilhamentoMedicoCardAutorizados';
import { ResCompartilhamentoMedicoCompartilharVia } from './ResCompartilhamentoMedicoCompartilharVia';
import type { AutorizacaoMedico } from './records';
import { getConsultarAutorizadorMedico, isListed, postDesautorizarTokenMedico } from './services';
import { autorizados } from './topics';

async function encerrar(medico: AutorizacaoMedico) {
  const ended = await postDesautorizarTokenMedico(medico);
  if (ended.ok) say('success', 'Compartilhamento encerrado');
  return ended;
}

/** Who may read the member's record, and the ways to let a doctor do so. */
export function ResCompartilhamentoMedico() {
  const medicos = useLoad(getConsultarAutorizadorMedico, [], { of: autorizados, isShared: true });
  const [askToEnd, ending] = useEnding(encerrar);
  const { item } = ending;

  return (
    <>
      <ListContent
        above={
          <View style={styles.above}>
            <Text accessibilityRole="header" look="title">
              Compartilhar via
            </Text>
            <ResCompartilhamentoMedicoCompartilharVia />
            <Text accessibilityRole="header" look="title">
              Autorizados
            </Text>
          </View>
        }
        empty={
          <Text look="instruction" style={TextCenter}>
            Sem compartilhamentos
          </Text>
        }
        failure={{ title: 'Falha ao buscar médicos' }}
        list={medicos}
        renderRow={(medico) => (
          <ResCompartilhamentoMedicoCardAutorizados
            medico={medico}
            onEncerrar={() => askToEnd(medico)}
          />
        )}
        rowKey={({ idMedico, dataAtualizacao }, index) => `${idMedico} ${dataAtualizacao} ${index}`}
        skeleton={SKELETON}
        title="Compartilhamento médico"
      />
      <ModalEncerrarCompartilhamento
        {...ending}
        nome={({ nomeMedico }) => nomeMedico || 'Médico'}
        // What was ended elsewhere can't be ended again.
        item={item && isListed(item, medicos.data ?? []) ? item : undefined}
        picture={
          <BoxIcon>
            <svgIcons.XCompartilhamento />
          </BoxIcon>
        }
      />
    </>
  );
}

const SKELETON = <Skeleton blocks={Array(4).fill({ height: 110 })} />;

const styles = StyleSheet.create({ above: { gap: space.m, paddingBottom: space.m } });
