/*
 * Runs the paged list through its states: loading, filled, empty, failed, and failed after a good
 * page. A button picks a case, `ask` waits a moment and answers from ANSWERS, and `usePagedList`
 * feeds the result to List.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { usePagedList } from '@/core/hooks';
import type { Outcome } from '@/core/http';
import { clock } from '@/platform/clock';
import { Button } from '@/ui/kit/Button';
import { Header } from '@/ui/kit/Header';
import { List } from '@/ui/kit/List';
import { Skeleton } from '@/ui/kit/Skeleton';
import { flex, space } from '@/ui/theme';
import { inARow } from '../Example';
import { type Provider, ProviderRow, providers } from '../providers';

type Page = Outcome<{ list: Provider[]; totalPages: number }>;

/**
 * Pages count from 0: page 1 of size 3 takes items 3 to 5. Past the end, slice gives a shorter or
 * empty list.
 */
const pageOf = (page: number, size: number, totalPages = 4): Page => ({
  ok: true,
  data: { list: providers.slice(page * size, (page + 1) * size), totalPages },
});
const failure: Page = { ok: false, error: { code: '', message: 'Fora do ar' }, shown: false };
/**
 * Never settles, so the `ask` that awaits it stays pending and the list keeps waiting.
 */
const never = () => new Promise<Page>(() => {});

/**
 * The keys are also the button labels and the Case type, so a new entry gets its button by itself.
 */
const ANSWERS = {
  Páginas: (page: number) => pageOf(page, 30),
  'Páginas curtas': (page: number) => pageOf(page, 3, 20),
  'Página falha': (page: number) => (page ? failure : pageOf(page, 2)),
  Espera: never,
  Esqueleto: never,
  Vazia: () => pageOf(0, 0, 0),
  // Fails from the first page on, whereas 'Página falha' gives two rows on page 0 and fails after
  // that.
  Erro: () => failure,
};

type Case = keyof typeof ANSWERS;

async function ask(wanted: Case, page: number) {
  await clock.sleep(800);
  return ANSWERS[wanted](page);
}

const BLOCKS = [{ height: 72 }, { height: 72 }, { height: 72 }];

export function Lists() {
  const [shown, show] = useState<Case>('Páginas');
  // `shown` is the first argument of `ask`, so picking another case asks for a different list.
  const list = usePagedList(ask, [shown]);

  // 'Espera' and 'Esqueleto' share the same endless answer and differ only in the skeleton passed
  // here.
  return (
    <View style={flex}>
      <Header label="Prestadores" type="close" />
      <List
        above={
          <View style={styles.cases}>
            {(Object.keys(ANSWERS) as Case[]).map((name) => (
              <Button
                key={name}
                label={name}
                onPress={() => show(name)}
                type={name === shown ? 'greenSmall' : 'lightGreenSmall'}
                uppercase={false}
              />
            ))}
          </View>
        }
        list={list}
        renderRow={(provider) => <ProviderRow {...provider} />}
        rowKey={({ id }) => id}
        separators
        skeleton={shown === 'Esqueleto' ? <Skeleton blocks={BLOCKS} /> : undefined}
      />
    </View>
  );
}

const styles = StyleSheet.create({ cases: { ...inARow, marginBottom: space.m } });
