import { phone } from '@/platform/phone';
import { speech } from '@/platform/speech';

afterEach(() => phone.reset());

test('speech is heard between start and destroy, a refused microphone is told', async () => {
  const heard: unknown[] = [];
  const endings = [
    speech.onStart(() => heard.push('start')),
    speech.onResult((texts) => heard.push(texts)),
    speech.onError(({ code }) => heard.push(code)),
  ];
  phone.emit('speech.onResult', ['cedo']);
  await speech.start('pt-BR');
  phone.emit('speech.onResult', ['boletos']);
  speech.destroy();
  phone.emit('speech.onResult', ['tarde']);
  phone.set({ permissions: { microphone: 'blocked' } });
  await speech.start('pt-BR');
  expect(heard).toEqual(['start', ['boletos'], 'denied']);
  for (const end of endings) end();
});
