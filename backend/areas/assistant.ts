import { pictureBytes } from '../pictures';
import { chatAt, type Line, type Partner } from '../sockets';
import { plain } from '../texts';

const THINKS = 900;
const TOPICS = ['Carteirinha', 'Exames e vacinas', 'Falar da minha saúde', 'Encerrar'];

const menu = { items: TOPICS.map((title) => ({ title, value: title })) };

/** What Tuli says to what was written: one answer or several, each after a moment. */
function answersTo(text: string): object[] {
  const asked = plain(text).trim();
  if (/cart(ao|eir)/.test(asked)) {
    return [
      { message: 'A carteirinha fica na tela inicial, e vale também sem internet.' },
      { message: 'Ela foi recusada em algum lugar? Me conte onde.' },
    ];
  }
  if (/exame|vacina/.test(asked)) {
    const file = `data:image/png;base64,${Buffer.from(pictureBytes('vacina.png')).toString('base64')}`;
    return [
      { message: 'Veja a campanha deste mês:' },
      { file, fileName: 'vacina.png', mime_type: 'image/png' },
      { message: 'Os postos estão em site.example/vacinas, ou ligue para 0800 123 4567.' },
    ];
  }
  if (/saude|dor\b|febre/.test(asked)) {
    return [
      {
        message: 'Sinto muito.',
        elements: {
          body: '<p>Sinto muito. <b>É uma emergência?</b> Nesse caso, ligue para o <a href="tel:192">192</a>.</p>',
          items: [
            { title: 'Não é urgente', value: 'Não é urgente' },
            { title: 'Preciso de um médico', value: 'Preciso de um médico' },
          ],
        },
      },
    ];
  }
  return [
    { message: `Entendi: “${text}”. Pode me contar um pouco mais?` },
    { message: 'Ou escolha um assunto:', elements: menu },
  ];
}

function say(line: Line, answers: object[], then = () => {}) {
  const [answer, ...rest] = answers;
  if (!answer) return then();
  line.world.after(THINKS, () => {
    const timestamp = `${line.world.now().getTime() / 1000}`;
    line.send({ status: 'MESSAGE', timestamp, ...answer });
    say(line, rest, then);
  });
}

/** Tuli, who helps members with the plan, and says goodbye when asked to. */
export const assistant: Partner[] = [
  chatAt('/sockets/assistente', (line, { status, userName, message, file, fileName }) => {
    if (status === 'CONNECTED') {
      const [, first = '', rest = ''] = /^(\S)(\S*)/.exec(`${userName}`) ?? [];
      say(line, [
        { message: `Olá, ${first}${rest.toLowerCase()}! Sobre o que vamos falar?`, elements: menu },
      ]);
    } else if (file) {
      say(line, [{ message: `Recebi o arquivo ${fileName}. O que devo ver nele?` }]);
    } else if (/^(encerrar|tchau)/.test(plain(String(message ?? '')).trim())) {
      say(line, [{ message: 'Até logo! Cuide-se bem.' }], () => line.close());
    } else if (message) {
      say(line, answersTo(String(message)));
    }
  }),
];
