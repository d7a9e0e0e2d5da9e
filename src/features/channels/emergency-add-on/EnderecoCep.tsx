import { StyleSheet, View } from 'react-native';
import { type Loaded, usePress } from '@/core/hooks';
import { say } from '@/core/say';
import { Icon } from '@/ui/icons/Icon';
import { Button } from '@/ui/kit/Button';
import { Link } from '@/ui/kit/Link';
import { Loading } from '@/ui/kit/Loading';
import { Refusal } from '@/ui/kit/Refusal';
import { Text } from '@/ui/Text';
import { colors, flex, row, space } from '@/ui/theme';
import { type EnderecoViaCep, postContratacao } from './services';

export interface EnderecoCepProps {
  /** The look-up of the postal code in the field. */
  endereco: Loaded<EnderecoViaCep>;
  closeModalCep: () => void;
  openModalSucesso: () => void;
}

const INVALID = 'CEP Inválido! Verifique e tente novamente!';

/** Where the care would come to, and the request for it. */
export function EnderecoCep({ endereco, closeModalCep, openModalSucesso }: EnderecoCepProps) {
  const { data, error, isLoading, reload } = endereco;
  const [send, isSending] = usePress(postContratacao, {
    // Whoever was led elsewhere meanwhile is told at their return.
    taken() {
      closeModalCep();
      openModalSucesso();
    },
  });

  if (isLoading && !data) return <Loading />;
  if (data ? data.erro : error)
    return (
      <View style={styles.result}>
        <Refusal text={INVALID}>
          <Text color={colors.red}>{INVALID}</Text>
        </Refusal>
        {/* The code may be right: it could not be looked up. */}
        {error && (
          <Link
            config={{ color: colors.green }}
            label="Tentar novamente"
            onPress={() => void reload()}
          />
        )}
      </View>
    );
  if (!data) return null;

  function request(address: EnderecoViaCep) {
    if (address.cep) return send(address);
    closeModalCep();
    say('error', 'Por favor, confira o cep.');
  }

  const { logradouro, localidade, uf } = data;
  return (
    <View style={styles.result}>
      <View style={styles.address}>
        <Icon color={colors.green} name="map-marker-alt" size={18} />
        <Text style={flex}>
          {[logradouro ?? '', ...[localidade, uf].filter(Boolean)].join(' - ')}
        </Text>
      </View>
      <Button
        label="SOLICITAR INFORMAÇÃO"
        loading={isSending}
        onPress={() => request(data)}
        type="green"
      />
    </View>
  );
}

const styles = StyleSheet.create({
  result: { gap: space.m },
  address: { ...row, gap: space.s },
});
