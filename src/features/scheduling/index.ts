// What other features use of appointments. The kit knows the consultation by its second name.
export {
  TeleatendimentoJitsi,
  TeleatendimentoJitsi as TeleAtendimentoJitsi,
} from './teleconsultation/TeleatendimentoJitsi';
