import { failure, success, tell } from '@/core/http';
import { getPosition } from '@/core/location';
import type { Cartao } from '@/core/member';
import { clock } from '@/platform/clock';
import { device } from '@/platform/device';
import { safeName } from '@/platform/fileNames';
import { files } from '@/platform/files';
import { share } from '@/platform/share';
import { realizaDownloadCartaoPDF } from '../services';

const FAILED = 'Erro no donwload do cartão, tente novamente mais tarde!';
const NOT_OPENED = 'Não foi possível abrir o cartão. Verifique se há um leitor de PDF instalado.';
const NOT_SHARED = 'Não foi possível compartilhar o cartão, tente novamente.';

/** A phone shows no viewer or share sheet while ours is still sliding away. */
const SHEET_CLOSING = 350;

function fileNameOf({ nome, numero }: Cartao) {
  const [firstName] = (nome ?? '').toLocaleLowerCase().split(' ');
  return safeName(`${[firstName, numero].filter(Boolean).join('-')}.pdf`);
}

type Deliver = (pdf: Uint8Array, name: string) => Promise<void>;

const exporting =
  (isForSharing: boolean, deliver: Deliver) => async (cartao: Cartao, closeSheet: () => void) => {
    const outcome = await realizaDownloadCartaoPDF(
      cartao.numero ?? '',
      await getPosition(),
      device.modelName,
      isForSharing,
    );
    closeSheet();
    if (!outcome.ok) return outcome;
    await clock.sleep(SHEET_CLOSING);
    const pdf = new Uint8Array(outcome.data);
    return deliver(pdf, fileNameOf(cartao)).then(success, () => failure(FAILED));
  };

/** Viewer and share sheet stay for as long as the member likes: only their failure is heard. */
const leaveTo = (other: Promise<void>, message: string) =>
  void other.catch(() => tell(failure(message)));

export const openCardPdf = exporting(false, async (pdf, name) => {
  const uri = await files.write('documents', name, pdf);
  leaveTo(files.open(uri), NOT_OPENED);
});

export const shareCardPdf = exporting(true, async (pdf, name) => {
  // The share sheet makes its own copy under the file's real name.
  const uri = await files.write('temporary', 'a-compartilhar.pdf', pdf);
  const file = { uri, name, type: 'application/pdf' };
  leaveTo(share.open({ title: 'Share Cartão Virtual em PDF', file }), NOT_SHARED);
});
