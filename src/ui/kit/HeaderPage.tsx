import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { space } from '../theme';
import { Content } from './Content';

interface HeaderPageProps {
  title: string;
  children?: ReactNode;
}

/** A scrolling column under the fixed bar. */
export const HeaderPage = ({ title, children }: HeaderPageProps) => (
  <Content contentContainerStyle={styles.page} fixedBar title={title}>
    {children}
  </Content>
);

const styles = StyleSheet.create({ page: { gap: space.l } });
