import { webPage } from '../pages';
import { asAnyone, type Resource } from '../router';

/** What every in-app link of a consultation begins with. */
export const meetingServer = (origin: string) => `${origin}/api/salas/`;

const ROOM = `
<style>
  body { background: #112236; color: #fff; }
  main { height: 100vh; }
  small { color: #b0b5b8; overflow-wrap: anywhere; }
  figure { position: relative; flex: 1; min-height: 0; margin: 0; border-radius: 16px;
    overflow: hidden; background: #000; display: grid; place-items: center; }
  video { position: absolute; width: 100%; height: 100%; object-fit: cover; scale: -1 1; }
  figcaption { position: absolute; left: 12px; bottom: 12px; max-width: calc(100% - 24px);
    padding: 6px 12px; border-radius: 8px; background: #000a; }
  button { min-height: 48px; border: 0; border-radius: 12px; font: inherit; font-weight: 600;
    color: #fff; background: #00985c; }
  #leave { background: #d81717; }
</style>
<main>
  <header><h1 id="subject"></h1><small id="room"></small></header>
  <figure>
    <p id="camera">Ligando a câmera…</p>
    <video autoplay muted playsinline aria-label="Sua câmera"></video>
    <figcaption><p id="member"></p><small id="email"></small></figcaption>
  </figure>
  <p id="state" role="status">Confira sua imagem antes de entrar.</p>
  <button id="join">Entrar na consulta</button>
  <button id="leave" hidden>Desligar</button>
</main>
<script>
  const element = (id) => document.getElementById(id);
  const show = (id, text) => { element(id).textContent = text; };
  const settings = new URLSearchParams(location.hash.slice(1));
  const setting = (name) => JSON.parse(settings.get(name) ?? '""');

  show('subject', setting('config.subject'));
  show('room', location.host + location.pathname);
  show('member', setting('userInfo.displayName'));
  show('email', setting('userInfo.email'));

  navigator.mediaDevices.getUserMedia({ video: { facingMode: 'user' } }).then(
    (stream) => { document.querySelector('video').srcObject = stream; },
    () => show('camera', 'Câmera indisponível'),
  );

  element('join').onclick = () => {
    show('state', 'Você está na sala. Aguardando o médico…');
    element('join').hidden = true;
    element('leave').hidden = false;
  };
  element('leave').onclick = () => {
    const scope = 'jitsi_meet_external_api_' + settings.get('jitsi_meet_external_api_id');
    const params = { type: 'event', data: { name: 'video-ready-to-close' } };
    parent.postMessage(JSON.stringify({ postis: true, scope, method: 'message', params }), '*');
  };
</script>`;

/** Stands in for the meeting server: the member sees their own camera, and can hang up. */
export const meetingRoom: Resource[] = [
  asAnyone('GET /salas/{sala}', () => webPage('Sala de teleatendimento', ROOM)),
];
