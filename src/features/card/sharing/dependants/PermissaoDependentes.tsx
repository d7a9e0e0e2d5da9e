import { StyleSheet, View } from 'react-native';
import { nameOf } from '@/core/member';
import { usePermissoesConfiguracao } from '@/features/profile';
import { UserFirstName } from '@/ui/kit/Avatar';
import { boxStyle } from '@/ui/kit/Box';
import { Text } from '@/ui/Text';
import { colors, flex, row, space } from '@/ui/theme';
import { AccessIcon } from '../components/AccessIcon';
import { Warning } from '../components/Warning';
import {
  responderSolicitacaoCompartilhamento,
  type SolicitacaoCompartilhamento,
} from '../services';
import { AcessoDependenteSwitch } from './AcessoDependenteSwitch';

const acceptAll = (requests: SolicitacaoCompartilhamento[]) =>
  Promise.all(
    requests
      .filter(({ idSolicitacao }) => idSolicitacao != null)
      .map(({ idSolicitacao }) => responderSolicitacaoCompartilhamento(idSolicitacao, true)),
  );

export function PermissaoDependentes({
  solicitacaoPermissaoTodos: requests,
}: {
  solicitacaoPermissaoTodos: SolicitacaoCompartilhamento[];
}) {
  const { permissaoAcessoDependente: setting } = usePermissoesConfiguracao();
  if (!setting) return null;
  const isOn = String(setting.valor) === 'true';

  // Switching on is what the requests ask for; switching off is no answer to them.
  const follow = (isGranted: boolean) => isGranted && acceptAll(requests);

  return (
    <View style={styles.box}>
      {requests.map(({ idSolicitacao, nome }, index) => (
        <Warning
          key={idSolicitacao ?? index}
          style={styles.request}
          text={`${nameOf({ nome: UserFirstName(nome) })} está pedindo a visualização.`}
        />
      ))}
      <AcessoDependenteSwitch
        onSaved={follow}
        title={setting.descricao || 'Habilitar visualização'}
        value={isOn}
      />
      <View style={styles.footer}>
        <AccessIcon isOn={isOn} />
        <Text color={isOn ? colors.darkGreen : colors.grayLight} look="note" style={flex}>
          {isOn
            ? 'Agora seus dependentes tem a visualização de informações de outros dependentes.'
            : 'Seus dependentes não estão vendo as informações de outros dependentes. Habilite o botão acima.'}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { ...boxStyle, paddingHorizontal: space.m },
  request: { marginHorizontal: -space.s, marginTop: space.s },
  footer: {
    ...row,
    borderTopColor: colors.lightGray11,
    borderTopWidth: 1,
    gap: space.m,
    paddingVertical: space.m,
  },
});
