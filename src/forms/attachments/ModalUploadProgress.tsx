import { ProgressDialog } from './UploadDialog';

interface ModalUploadProgressProps {
  isVisible?: boolean;
  /** From 0 to 100. */
  progress?: number;
}

/** How much has gone of the one request that holds all files. */
export const ModalUploadProgress = ({
  isVisible = false,
  progress = 0,
}: ModalUploadProgressProps) => (
  <ProgressDialog
    isVisible={isVisible}
    progress={progress}
    said="Enviando anexos"
    text={`Enviando anexos (${progress}%)`}
  />
);
