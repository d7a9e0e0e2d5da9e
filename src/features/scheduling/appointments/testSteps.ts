import { createElement } from 'react';
import { act, backend, fireEvent, phone, press, renderApp, screen, waitFor } from '@/testing';
import { scheduling } from '../feature';

export const MARINA = '01000000000123458';
export const RUI = '01000000000678905';
export const AGENDA = '/beneficiario/app/v1/agenda-online/{cartao}';

export const LONDRINA = {
  cidade: { id: 1, ibge: 4113700, nome: 'Londrina', uf: 'PR', codigoSingular: '0200' },
  cardapiosPermitidos: [{ nome: 'ben_agenda_medica_cancelar' }],
};

/** A Monday. */
beforeEach(() => phone.clock.set('2027-03-15T08:30'));

export const sent = (end: string) => backend.log.filter(({ path }) => path.endsWith(end));
export const see = (text: string | RegExp) =>
  waitFor(() => expect([text, has(text)]).toEqual([text, true]));
export const has = (text: string | RegExp) => screen.queryAllByText(text).length > 0;
export const gone = (text: string | RegExp) => waitFor(() => expect(has(text)).toBe(false));

export function refuse(action: string, errorCode: string) {
  const body = { errorCode, errorMessage: `${errorCode}: Fora do prazo` };
  backend.answer({ method: 'POST', path: `${AGENDA}/${action}`, status: 400, body });
}

export const openList = (params?: object) =>
  renderApp(createElement(scheduling.pages.AgendaMedica), {
    as: 'marina',
    params: { screen: 'AgendaMedica', params },
    routes: ['Suporte'],
  });

/** Turns a wheel on by one. */
export async function turnOn(name: string) {
  const wheel = await screen.findByRole('adjustable', { name });
  const nativeEvent = { actionName: 'increment' };
  await act(async () => fireEvent(wheel, 'accessibilityAction', { nativeEvent }));
}

export async function select() {
  await press('Selecionar');
  await gone('Selecionar');
}
