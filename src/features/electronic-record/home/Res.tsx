import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { FUNCIONALIDADES as F } from '@/core/funcionalidades';
import { useLoad, useOnce, usePress } from '@/core/hooks';
import { useNavigation, useParams } from '@/core/navigation';
import { usePermission } from '@/core/permissions';
import { say } from '@/core/say';
import { dispatch, useAppSelector } from '@/core/store';
import { acceptAsRead } from '@/forms/acceptAsRead';
import { svgIcons } from '@/ui/icons/svgIcons';
import { Content } from '@/ui/kit/Content';
import { Load } from '@/ui/kit/Load';
import { usePull } from '@/ui/kit/usePull';
import { space } from '@/ui/theme';
import { ResFooter } from '../ResFooter';
import type { ResRoutes } from '../routes';
import { setRefreshing } from '../slice';
import { consentimento } from '../topics';
import { ResAutorizacao } from './ResAutorizacao';
import { ResResultadoExamesAtendimentos } from './ResResultadoExamesAtendimentos';
import { ResResultadoExamesAtendimentosAutorizacaoModal } from './ResResultadoExamesAtendimentosAutorizacaoModal';
import {
  autorizarConsentimento,
  desautorizarConsentimento,
  getStatusConsentimento,
  loadConsentimento,
} from './services';

/** The member's electronic record, once they have consented to it. */
export function Res() {
  const { notification } = useParams<ResRoutes, 'Res'>();
  const navigation = useNavigation<ResRoutes>();
  const mayShare = usePermission(F.FUNC_RES_INTERALL_AUTORIZADOR_MEDICO);
  const { isRefreshing, isRevoked } = useAppSelector(({ res }) => res);
  const [isExplained, setExplained] = useState(false);
  const closeExplanation = () => setExplained(false);

  const status = useLoad(loadConsentimento, [], { of: consentimento });
  const { data, isLoading, reload, update } = status;
  const isGiven = data?.statusConsentimento === true && !isRevoked;
  // Withdrawn elsewhere, its switch would stand off, and withdraw once more.
  if (isExplained && !isGiven) setExplained(false);
  // Without a consent or its term there is nothing to look at while the status is asked for.
  const isEmpty = !isGiven && !data?.termoBase64Texto;
  const shown = isLoading && isEmpty ? { ...status, data: undefined } : status;

  // The tab in view loads anew, and says when the spinner may go.
  const pull = usePull({
    isLoading: isRefreshing,
    isOutdated: true,
    reload: async () => void dispatch(setRefreshing(true)),
  });

  const openSharing = () => navigation.navigate('ResCompartilhamentoMedico');
  function leadOn() {
    // The next notification may be the same, and leads on too.
    navigation.setParams({ notification: undefined });
    if (mayShare) openSharing();
    else say('error', 'Sem permissão para acessar');
  }
  // Who has to consent first came for that, and is not taken away from the record then.
  useOnce(notification, () => isGiven && leadOn(), data !== undefined);

  const consent = () =>
    acceptAsRead({
      read: status,
      load: getStatusConsentimento,
      textOf: ({ termoBase64Texto }) => termoBase64Texto,
      accept: autorizarConsentimento,
    });

  const [withdraw, isWithdrawing] = usePress(desautorizarConsentimento, {
    taken() {
      closeExplanation();
      say('success', 'Consentimento desautorizado.');
      // The term comes with the live status alone.
      consentimento.changedHere();
    },
    undo: closeExplanation,
  });

  return (
    <>
      <Content
        // Each begins at its top, wherever the member found the switch.
        key={isGiven ? 'record' : 'consent'}
        footer={
          isGiven && mayShare && <ResFooter label="Compartilhar com médico" onPress={openSharing} />
        }
        refreshControl={isGiven ? pull : undefined}
        right={
          isGiven
            ? {
                label: 'Habilitado',
                onPress: () => setExplained(true),
                iconRight: <svgIcons.ChevronDown height={16} style={styles.chevron} width={16} />,
              }
            : undefined
        }
        title="Resultado de exames e atendimentos"
      >
        <Load failure={{ title: 'Falha ao carregar consentimento' }} load={shown}>
          {({ dataUltimaSincronizacao, termoBase64Texto }) =>
            isGiven ? (
              <ResResultadoExamesAtendimentos dataUltimaSincronizacao={dataUltimaSincronizacao} />
            ) : (
              <ResAutorizacao
                autorizar={consent}
                onAutorizado={() => update((now) => ({ ...now, statusConsentimento: true }))}
                reload={reload}
                termo={termoBase64Texto}
              />
            )
          }
        </Load>
      </Content>
      <ResResultadoExamesAtendimentosAutorizacaoModal
        close={closeExplanation}
        hasConcentimento={isGiven}
        loading={isWithdrawing}
        onSwitchPress={() => void withdraw()}
        visible={isExplained}
      />
    </>
  );
}

const styles = StyleSheet.create({ chevron: { marginLeft: space.xs } });
