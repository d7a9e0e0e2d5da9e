/*
 * Shows the same page address in three examples: plain, failed until a reload is asked for, and
 * without an address. Just the failed one depends on state, and its reload clears the flag.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { BASE_URL } from '@/core/config';
import { SitePage } from '@/ui/kit/SitePage';
import { Example, Examples } from '../Example';

const TITLE = 'Política de Privacidade';
const ADDRESS = `${BASE_URL}/politica-de-privacidade`;

export function Site() {
  // Starts true so that the error shows first; once cleared, it takes a new mount to see it again.
  const [hasFailed, setFailed] = useState(true);
  return (
    <Examples>
      <Example of="SitePage" style={styles.page}>
        <SitePage address={ADDRESS} title={TITLE} />
      </Example>
      <Example of="SitePage · error, reload" style={styles.page}>
        <SitePage
          address={ADDRESS}
          error={hasFailed}
          reload={() => setFailed(false)}
          title={TITLE}
        />
      </Example>
      <Example of="SitePage · sem address" style={styles.waiting}>
        <SitePage address={undefined} title={TITLE} />
      </Example>
    </Examples>
  );
}

const styles = StyleSheet.create({ page: { height: 480 }, waiting: { height: 200 } });
