import { isAvailableToChat } from './hours';

const overnight = (ativo: boolean) => ({
  horarioInicio: '22:00:00',
  horarioFim: '06:00:00',
  ativo,
});

it.each([
  ['sábado', '2026-03-07T03:00:00', false],
  ['sábado', '2026-03-07T21:59:59', false],
  ['sábado', '2026-03-07T22:00:00', true],
  ['domingo', '2026-03-08T00:00:00', true],
  ['domingo', '2026-03-08T06:00:00', true],
  ['domingo', '2026-03-08T06:00:01', false],
  ['domingo', '2026-03-08T22:00:00', false],
  ['segunda', '2026-03-09T03:00:00', false],
])('who answers in the night of Saturday alone, on %s %s: %s', (_, time, isOpen) => {
  const horarios = { DOMINGO: overnight(false), SABADO: overnight(true) };
  expect(isAvailableToChat(horarios, new Date(time))).toBe(isOpen);
});
