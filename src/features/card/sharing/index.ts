// The record too is shared with others, for a time.
export {
  ModalEncerrarCompartilhamento,
  useEnding,
} from './components/ModalEncerrarCompartilhamento';
