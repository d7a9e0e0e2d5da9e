/*
 * Lets a signed-in member open the home screen's popups one at a time, filled with sample data.
 * POPUPS maps a name to a function that adds the data to the visibility props. HomePopups draws a
 * button per entry and keeps the open name as its only popup state.
 */
import { useState } from 'react';
import { PopupGuiaLiberacao } from '@/features/authorizations/popup/PopupGuiaLiberacao';
import { ModalInadimplentes } from '@/features/billing/overdue/ModalInadimplentes';
import { AvaliacaoDeNps } from '@/features/home/popups/AvaliacaoDeNps';
import { CampanhaBanner } from '@/features/home/popups/CampanhaBanner';
import { ModalLembreteTrocarSenha } from '@/features/home/popups/ModalLembreteTrocarSenha';
import { ModalPermissaoAcessoDependente } from '@/features/home/popups/ModalPermissaoAcessoDependente';
import type { Popup } from '@/features/home/popups/queue';
import { Button } from '@/ui/kit/Button';
import { Example, Examples } from '../Example';
import { useMember } from '../useMember';

const TERM = { id: 3, termo: '<p>Autorizo os meus <b>dependentes</b> a verem o meu cartão.</p>' };

const CAMPAIGN = { id: 70, nome: 'Check-up em dia', tipo: 0, imagem: '/imagens/check-up.png' };

/**
 * Rows cover a long name, an empty protocol and an empty status description. The map turns them
 * into objects by position, so the order of the four strings matters.
 */
const REQUESTS = [
  ['CONCLUIDA', 'Concluída', 'ANA LIMA', '20270001'],
  ['PENDENTE_ENVIO_FOTO', 'Envie uma nova foto', 'MARIA APARECIDA DE VASCONCELOS', '20270002'],
  ['EM_ANDAMENTO', 'Em análise', 'PAULO LIMA', ''],
  ['CANCELADA', '', 'PAULO LIMA', '20270004'],
].map(([situacao, situacaoDescricao, solicitante, protocolo]) => ({
  situacao,
  situacaoDescricao,
  solicitante,
  protocolo,
}));

/**
 * Amounts are numbers with one decimal and differ in length, 350.4 and 1234.5, so formatting has
 * both cents and thousands to deal with.
 */
const BILLS = [
  { doc: 9001, competencia: '03/2025', valor: 350.4 },
  { doc: 9002, competencia: '04/2025', valor: 1234.5 },
];

/**
 * Keys serve as title, React key and the value compared with `open`. These functions are called
 * directly rather than mounted as components, so they must not use hooks: those would run as hooks
 * of HomePopups.
 */
const POPUPS: Record<string, Popup> = {
  ModalPermissaoAcessoDependente: (props) => (
    <ModalPermissaoAcessoDependente {...props} termo={TERM} />
  ),
  CampanhaBanner: (props) => <CampanhaBanner {...props} campanha={CAMPAIGN} />,
  AvaliacaoDeNps: (props) => <AvaliacaoDeNps {...props} />,
  PopupGuiaLiberacao: (props) => <PopupGuiaLiberacao {...props} data={REQUESTS} />,
  ModalInadimplentes: (props) => <ModalInadimplentes {...props} data={BILLS} />,
  ModalLembreteTrocarSenha: (props) => (
    <ModalLembreteTrocarSenha {...props} message="Faz seis meses que você usa a mesma senha." />
  ),
};

export function HomePopups() {
  const isSignedIn = useMember();
  // Holding one name means at most one popup is visible; undefined closes them all.
  const [open, setOpen] = useState<string>();

  // Placed after both hooks, because React needs the same hooks to run on every render.
  if (!isSignedIn) return null;
  return (
    <Examples>
      {Object.entries(POPUPS).map(([name, popup]) => (
        <Example key={name} of={name}>
          <Button
            accessibilityLabel={`Abrir ${name}`}
            label="Abrir"
            onPress={() => setOpen(name)}
            type="lightGreen"
          />
          {popup({ isVisible: open === name, onClose: () => setOpen(undefined) })}
        </Example>
      ))}
    </Examples>
  );
}
