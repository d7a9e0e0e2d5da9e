import { StyleSheet, View } from 'react-native';
import { FUNCIONALIDADES as F } from '@/core/funcionalidades';
import { usePermission } from '@/core/permissions';
import { useSingular } from '@/core/slices';
import { openLink } from '@/core/util/open';
import { Checkbox } from '@/forms/Checkbox';
import { withScheme } from '@/platform/schemes';
import { Link } from '@/ui/kit/Link';
import { TextStyleGuide } from '@/ui/styleGuide';
import { Text } from '@/ui/Text';
import { colors, fonts, space } from '@/ui/theme';
import type { Choices } from './choices';
import { LembreteOption, optionStyles } from './LembreteOption';

interface CanaisProps {
  choices: Choices;
  onChange: (change: Partial<Choices>) => void;
  disabled: boolean;
}

const NO_TERMS = 'Não foi possível abrir os Termos de uso';

/** The channels that the cooperative offers, and the terms for using them. */
export function Canais({ choices, onChange, disabled }: CanaisProps) {
  const terms = useSingular()?.urlTermoUsoBoletoEletronico ?? '';
  const offersApp = usePermission(F.FUNC_BOLETO_ELETRONICO_PUSH);
  const offersCelular = usePermission(F.FUNC_BOLETO_ELETRONICO_CEL);
  const offersEmail = usePermission(F.FUNC_BOLETO_ELETRONICO_EMAIL);

  const reminder = (canal: 'celular' | 'email') => (
    <LembreteOption
      canal={canal}
      disabled={disabled}
      lembrete={choices[canal]}
      onChange={(lembrete) => onChange({ [canal]: lembrete })}
    />
  );

  return (
    <View>
      <Text accessibilityRole="header" look="heading" style={styles.heading}>
        Formas de envio:
      </Text>
      {offersApp && (
        <Checkbox
          disabled={disabled}
          label="Receber pelo aplicativo"
          onChange={(app) => onChange({ app })}
          touchableStyle={optionStyles.box}
          value={choices.app}
        />
      )}
      {offersCelular && reminder('celular')}
      {offersEmail && reminder('email')}
      <Checkbox
        accessibilityLabel="Li e aceito os Termos de uso"
        after={
          <Link
            config={termsLink}
            label="Termos de uso"
            onPress={() => openLink(withScheme(terms), NO_TERMS)}
          />
        }
        disabled={disabled}
        label="Li e aceito os"
        onChange={(acceptsTerms) => onChange({ acceptsTerms })}
        style={styles.terms}
        touchableStyle={optionStyles.boxBeside}
        value={choices.acceptsTerms}
      />
    </View>
  );
}

const termsLink = {
  color: colors.green,
  fontFamily: fonts.corviaSansSemiBold,
  size: TextStyleGuide.fontSize,
};

const styles = StyleSheet.create({
  heading: { marginBottom: space.xs },
  terms: {
    borderTopColor: colors.lightGray,
    borderTopWidth: 1,
    columnGap: space.xs,
    flexWrap: 'wrap',
    marginTop: space.s,
    paddingTop: space.s,
  },
});
