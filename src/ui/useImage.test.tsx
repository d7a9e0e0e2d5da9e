import { useState } from 'react';
import { BASE_URL } from '@/core/config';
import { getState } from '@/core/store';
import { advance, press, renderApp, screen, waitFor } from '@/testing';
import { Text } from './Text';
import { type Source, useImage } from './useImage';

const OWN = `${BASE_URL}/singular/imagens/vacina.png`;

type Props = { uri: string; seen: (Source | undefined)[] };

function Sources({ uri, seen }: Props) {
  seen.push(useImage().getImageSource(uri));
  return <Text>drawn</Text>;
}

function Later(props: Props) {
  const [isShown, setShown] = useState(false);
  return isShown ? <Sources {...props} /> : <Text onPress={() => setShown(true)}>show</Text>;
}

it('gives no token to another host', async () => {
  const seen: Source[] = [];
  await renderApp(<Sources seen={seen} uri="https://outro.example/a.png" />, { as: 'marina' });
  await screen.findByText('drawn');
  expect(seen.at(-1)).toEqual({ uri: 'https://outro.example/a.png' });
});

it('renews an expired token before a picture is asked for with it', async () => {
  const seen: (Source | undefined)[] = [];
  await renderApp(<Later seen={seen} uri={OWN} />, { as: 'marina' });
  const expired = getState().auth.accessToken;
  await advance(24 * 3600_000);
  await press('show');
  await waitFor(() => expect(seen.at(-1)).toBeDefined());
  const { accessToken } = getState().auth;
  expect(accessToken).not.toBe(expired);
  expect(seen.find(Boolean)?.headers).toEqual({ Authorization: `Bearer ${accessToken}` });
});
