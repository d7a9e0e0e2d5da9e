/*
 * The title, prompt and theme-based spacing for asking for photos of a beneficiary's documents.
 */
import { StyleSheet } from 'react-native';
import { space } from '@/ui/theme';

export const TITLE = 'Solicitação alteração cadastral';

export const DOCUMENTS_NEEDED =
  'Envie ao menos uma foto legível dos seguintes documentos do beneficiário';

export const styles = StyleSheet.create({
  content: { gap: space.m },
  header: { marginBottom: space.m },
});
