import { Image, StyleSheet } from 'react-native';
import { BASE_URL } from '@/core/config';
import type { Maybe } from '@/core/maybe';
import { useStoredPicture } from './useStoredPicture';

export interface LogoContratanteProps {
  /** Path of the logo in the member area of the back end. */
  url?: Maybe<string>;
  nomeArquivo?: Maybe<string>;
}

/** The logo of the company that pays the plan; nothing until it is on the phone. */
export function LogoContratante({ url, nomeArquivo }: LogoContratanteProps) {
  const uri = useStoredPicture({
    name: nomeArquivo,
    address: url && `${BASE_URL}/beneficiario${url}`,
    asMember: true,
  });
  if (!uri) return null;
  return (
    <Image
      accessibilityLabel="Logo da empresa contratante"
      resizeMode="contain"
      source={{ uri }}
      style={styles.logo}
    />
  );
}

const styles = StyleSheet.create({ logo: { width: '100%', height: 60 } });
