import axios from 'axios';
import { createBackend } from './backend';
import { inProcess } from './inProcess';

const CLIENT = `Basic ${process.env.EXPO_PUBLIC_OAUTH_BASIC}`;

function setUp() {
  const backend = createBackend();
  const http = axios.create({ adapter: inProcess(backend), baseURL: '/api', validateStatus: null });
  const signIn = (username: string, password = 'abc12345') =>
    http.post(
      'jwt/oauth/token',
      new URLSearchParams({ grant_type: 'password', username, password }),
      {
        headers: { Authorization: CLIENT },
      },
    );
  return { ...backend, http, signIn };
}

test('signs a member in by e-mail or CPF', async () => {
  const { signIn } = setUp();
  expect((await signIn('marina@example.com')).data).toEqual({
    access_token: expect.any(String),
    refresh_token: expect.any(String),
    expires_in: 3600,
  });
  expect((await signIn('123.456.789-09')).status).toBe(200);
  expect(await signIn('marina@example.com', 'errada')).toMatchObject({
    status: 400,
    data: { error_description: 'SEG-68: E-mail, CPF ou senha incorretos.' },
  });
});
