import { usePress } from '@/core/hooks';
import { failure } from '@/core/http';
import type { Maybe } from '@/core/maybe';
import { openDocument, openLink } from '@/core/util/open';
import { Button } from '@/ui/kit/Button';
import { space } from '@/ui/theme';
import { getDownloadUrl } from './services';

const FALHA = 'Falha ao abrir arquivo.';

/** No other part of the address may choose where the file lands or what opens it. */
const nameOf = (url: string) => `${/codigoExame=([A-Za-z0-9]+)/.exec(url)?.[1] ?? 'exame'}.pdf`;

async function getFile(url: Maybe<string>) {
  const file = url ? await getDownloadUrl(url) : failure();
  return file.ok || file.dropped ? file : failure(FALHA);
}

interface ResultadoLinkProps {
  title?: Maybe<string>;
  target?: Maybe<string>;
  url?: Maybe<string>;
}

/** Leads to a page of the laboratory, or opens a file of the result. */
export function ResultadoLink({ title, target, url }: ResultadoLinkProps) {
  const [openFile, isBusy] = usePress(getFile, {
    done: (file, address) => openDocument(nameOf(address ?? ''), file, FALHA),
  });

  return (
    <Button
      label={title || 'Abrir arquivo'}
      loading={isBusy}
      onPress={() => void (target === 'BROWSER' ? openLink(url, FALHA) : openFile(url))}
      style={{ marginVertical: space.xs }}
      type="lightGreen"
    />
  );
}
