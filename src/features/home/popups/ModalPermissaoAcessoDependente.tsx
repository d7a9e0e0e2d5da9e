import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { usePress } from '@/core/hooks';
import { useSingular } from '@/core/slices';
import { type TermoPermissao, usePermissoesConfiguracao } from '@/features/profile';
import { crashReports } from '@/platform/crashReports';
import { svgIcons } from '@/ui/icons/svgIcons';
import { BoxItem } from '@/ui/kit/BoxItem';
import { Button } from '@/ui/kit/Button';
import { ModalConsentimento } from '@/ui/kit/ModalConsentimento';
import { Notice, type PopupProps } from '@/ui/kit/Notice';
import { Switch } from '@/ui/kit/Switch';
import { Text } from '@/ui/Text';
import { space } from '@/ui/theme';
import { ignoreModalPermissaoAcesso } from './pauses';

/** Asks a holder to let their dependants in: first by a switch, then by the cooperative's term. */
export function ModalPermissaoAcessoDependente({
  termo,
  isVisible,
  onClose,
}: PopupProps & { termo: TermoPermissao }) {
  const { permissaoAcessoDependente, setPermissaoAcessoDependentes } = usePermissoesConfiguracao();
  const introduction = useSingular()?.textoModalTitularCartDepend;
  const label = permissaoAcessoDependente?.descricao ?? undefined;
  const [isOn, setOn] = useState(true);
  const [isAtTerm, setAtTerm] = useState(false);

  // A save that failed is no refusal: the next home asks again.
  const [accept, isSaving] = usePress(() => setPermissaoAcessoDependentes(true).finally(onClose));

  function refuse() {
    onClose();
    ignoreModalPermissaoAcesso().catch(crashReports.error);
  }

  return (
    <>
      <Notice
        footer={
          <>
            <View style={styles.setting}>
              <BoxItem
                right={<Switch accessibilityLabel={label} onValueChange={setOn} value={isOn} />}
                titulo={label}
              />
            </View>
            <Button
              label="Confirmar"
              onPress={isOn ? () => setAtTerm(true) : refuse}
              type="green"
            />
          </>
        }
        isVisible={isVisible && !isAtTerm}
        picture={<svgIcons.IconPermissaoAcesso />}
        title="Permissões de acesso"
      >
        {introduction ? <Text look="detail">{introduction}</Text> : null}
        <Text look="detail">
          Esse procedimento é importante para evitar dificuldades na liberação de procedimentos e
          consultas.
        </Text>
      </Notice>
      <ModalConsentimento
        isBusy={isSaving}
        onAccept={accept}
        onRefuse={refuse}
        termo={{ termo: termo.termo }}
        visible={isVisible && isAtTerm}
      />
    </>
  );
}

const styles = StyleSheet.create({ setting: { marginHorizontal: -space.s } });
