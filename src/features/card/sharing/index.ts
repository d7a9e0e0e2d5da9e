// How any sharing is ended, for features that share something else than a card.
export {
  ModalEncerrarCompartilhamento,
  useEnding,
} from './components/ModalEncerrarCompartilhamento';
