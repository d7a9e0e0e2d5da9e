import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useInView } from '@/core/hooks';
import type { Provider } from '@/platform/socialSignIn';
import { Loading } from '@/ui/kit/Loading';
import { Touchable } from '@/ui/kit/Touchable';
import { Text } from '@/ui/Text';
import { colors, row, space } from '@/ui/theme';
import {
  type SocialAccount,
  signInAnyAccount,
  signOutAnyAccount,
  socialProviders,
} from '../socialAccounts';
import { SocialIcon } from './SocialIcon';

const NAMES: Record<Provider, string> = { google: 'Google', facebook: 'Facebook', apple: 'Apple' };

interface SignInAccountsProps {
  type: 'signin' | 'continue';
  /** Gets nothing when the member gave up. */
  onAuth: (account: SocialAccount | undefined) => unknown;
}

/** The providers whose accounts may stand in for e-mail and password. */
export function SignInAccounts({ type, onAuth }: SignInAccountsProps) {
  return (
    <View style={styles.accounts}>
      <View style={styles.divider}>
        <View style={styles.line} />
        <Text color={colors.grayLight} look="detail">
          {type === 'signin' ? 'ou faça login com' : 'ou continue com'}
        </Text>
        <View style={styles.line} />
      </View>
      <View style={styles.providers}>
        {socialProviders().map((provider) => (
          <ProviderButton key={provider} onAuth={onAuth} provider={provider} />
        ))}
      </View>
    </View>
  );
}

function ProviderButton({
  provider,
  onAuth,
}: Pick<SignInAccountsProps, 'onAuth'> & { provider: Provider }) {
  // While the member chooses an account the provider's own window is in front.
  const [step, setStep] = useState<'choosing' | 'entering'>();
  const isInView = useInView();

  const enter = async () => {
    const account = await signInAnyAccount(provider);
    if (!isInView()) return account && signOutAnyAccount(provider);
    setStep('entering');
    await onAuth(account);
  };

  const press = () => {
    setStep('choosing');
    return enter().finally(() => setStep(undefined));
  };

  return (
    <Touchable
      accessibilityLabel={NAMES[provider]}
      aria-busy={step === 'entering'}
      disabled={step !== undefined}
      onPress={press}
      style={styles.button}
    >
      <SocialIcon type={provider} />
      {step === 'entering' && <Loading color={colors.green} style={styles.loading} />}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  accounts: { marginVertical: space.l },
  divider: { ...row, gap: 12 },
  line: { backgroundColor: colors.lightGray6, flex: 1, height: 1 },
  providers: { ...row, gap: space.m, justifyContent: 'center', marginTop: space.m },
  button: {
    alignItems: 'center',
    borderColor: colors.lightGray6,
    borderRadius: 24,
    borderWidth: 1,
    height: 48,
    justifyContent: 'center',
    width: 48,
  },
  loading: { ...StyleSheet.absoluteFill, backgroundColor: '#FFFFFFCC', borderRadius: 24 },
});
