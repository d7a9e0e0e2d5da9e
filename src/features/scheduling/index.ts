export {
  TeleatendimentoJitsi,
  TeleatendimentoJitsi as TeleAtendimentoJitsi,
} from './TeleatendimentoJitsi';
