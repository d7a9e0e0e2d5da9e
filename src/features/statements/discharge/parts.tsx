/*
 * Blocks that stand above the bills of the declaration: the operator, the person who pays and a
 * notice. They hold no state and format the texts they are given.
 */
import { View } from 'react-native';
import { formataCpfCnpj, textToLowerFormatter } from '@/core/format';
import type { Maybe } from '@/core/maybe';
import { Icon } from '@/ui/icons/Icon';
import { TextTransform } from '@/ui/styleGuide';
import { Text } from '@/ui/Text';
import { colors, flex } from '@/ui/theme';
import { DeclaracaoQuitacaoStyle as styles } from './DeclaracaoQuitacaoStyle';

/**
 * Makes props out of a union of names: each key has to be passed, though its value may be missing,
 * so a forgotten prop does not compile.
 */
type Texts<Name extends string> = Record<Name, Maybe<string>>;

export const DadosOperadora = ({ operadora, cnpj }: Texts<'operadora' | 'cnpj'>) => (
  <View style={styles.block}>
    <Text accessibilityRole="header" look="heading">
      Dados da operadora
    </Text>
    <Text look="detail">{textToLowerFormatter(operadora)}</Text>
    <Text look="detail">CNPJ: {formataCpfCnpj(cnpj)}</Text>
  </View>
);

/**
 * Here cnpj holds the payer's docResponsavel, shown under the label "Documento".
 */
export const DadosFinanceiro = ({ responsavel, cnpj }: Texts<'responsavel' | 'cnpj'>) => (
  <View style={styles.block}>
    <Text accessibilityRole="header" look="heading">
      Responsável financeiro
    </Text>
    <Text look="detail" style={TextTransform}>
      {responsavel}
    </Text>
    <Text look="detail">Documento: {formataCpfCnpj(cnpj)}</Text>
  </View>
);

/**
 * An empty or missing message draws nothing, so no icon is left alone in a coloured frame.
 */
export const BoxAviso = ({ mensagem }: Texts<'mensagem'>) =>
  mensagem ? (
    <View style={[styles.besideIcon, styles.notice]}>
      <Icon color={colors.documentRed} name="file-alt" size={16} />
      <Text look="detail" style={flex}>
        {mensagem}
      </Text>
    </View>
  ) : null;
