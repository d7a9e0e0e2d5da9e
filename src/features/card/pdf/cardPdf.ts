import { failure, success, tell } from '@/core/http';
import { positionWhileMemberStays } from '@/core/location';
import type { Cartao } from '@/core/member';
import { device } from '@/platform/device';
import { safeName } from '@/platform/fileNames';
import { files } from '@/platform/files';
import { share } from '@/platform/share';
import { realizaDownloadCartaoPDF } from '../services';

const FAILED = 'Erro no donwload do cartão, tente novamente mais tarde!';
const NOT_OPENED = 'Não foi possível abrir o cartão. Verifique se há um leitor de PDF instalado.';
const NOT_SHARED = 'Não foi possível compartilhar o cartão, tente novamente.';

function fileNameOf({ nome, numero }: Cartao) {
  const [firstName] = (nome ?? '').toLocaleLowerCase().split(' ');
  return safeName(`${[firstName, numero].filter(Boolean).join('-')}.pdf`);
}

async function getPdf({ numero }: Cartao, isForSharing: boolean) {
  const position = await positionWhileMemberStays({ recent: true });
  return realizaDownloadCartaoPDF(numero ?? '', position, device.modelName, isForSharing);
}

/** Gives the address of the file that it has written. */
const writing =
  (isForSharing: boolean, write: (pdf: Uint8Array, cartao: Cartao) => Promise<string>) =>
  async (cartao: Cartao) => {
    const outcome = await getPdf(cartao, isForSharing);
    if (!outcome.ok) return outcome;
    const pdf = new Uint8Array(outcome.data);
    return write(pdf, cartao).then(success, () => failure(FAILED));
  };

export const saveCardPdf = writing(false, (pdf, cartao) =>
  files.write('documents', fileNameOf(cartao), pdf),
);

/** The share sheet makes its own copy under the file's real name. */
export const prepareCardPdf = writing(true, (pdf) =>
  files.write('temporary', 'a-compartilhar.pdf', pdf),
);

/** Viewer and share sheet stay for as long as the member likes: only their failure is heard. */
const leaveTo = (other: Promise<void>, message: string) =>
  void other.catch(() => tell(failure(message)));

export const openCardPdf = (uri: string) => leaveTo(files.open(uri), NOT_OPENED);

export const shareCardPdf = (uri: string, cartao: Cartao) => {
  const file = { uri, name: fileNameOf(cartao), type: 'application/pdf' };
  leaveTo(share.open({ title: 'Share Cartão Virtual em PDF', file }), NOT_SHARED);
};
