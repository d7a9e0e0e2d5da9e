import { StyleSheet } from 'react-native';
import { space } from '../theme';
import { Content, type ContentProps } from './Content';

/** A scrolling column under the fixed bar. */
export const HeaderPage = (props: Pick<ContentProps, 'children' | 'refreshControl' | 'title'>) => (
  <Content {...props} contentContainerStyle={styles.page} fixedBar />
);

const styles = StyleSheet.create({ page: { gap: space.l } });
