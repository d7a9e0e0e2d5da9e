import { StyleSheet, View } from 'react-native';
import { capitalizeFirstLetterOfWords } from '@/core/format';
import { usePermissoesConfiguracao } from '@/features/profile';
import { UserFirstName } from '@/ui/kit/Avatar';
import { boxStyle } from '@/ui/kit/Box';
import { Text } from '@/ui/Text';
import { colors, flex, row, space } from '@/ui/theme';
import { recarregar } from '../changes';
import { Aviso } from '../components/Aviso';
import { IconeAcesso } from '../components/LinhaChave';
import {
  responderSolicitacaoCompartilhamento,
  type SolicitacaoCompartilhamento,
} from '../services';
import { ChaveAcessoDependente } from './ChaveAcessoDependente';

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
  async function follow(isGranted: boolean) {
    if (isGranted) await acceptAll(requests);
    recarregar('dependentes');
  }

  return (
    <View style={styles.box}>
      {requests.map(({ idSolicitacao, nome }, index) => (
        <Aviso
          key={idSolicitacao ?? index}
          style={styles.request}
          text={`${capitalizeFirstLetterOfWords(UserFirstName(nome))} está pedindo a visualização.`}
        />
      ))}
      <ChaveAcessoDependente
        onSaved={follow}
        titulo={setting.descricao || 'Habilitar visualização'}
        value={isOn}
      />
      <View style={styles.footer}>
        <IconeAcesso isOn={isOn} />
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
