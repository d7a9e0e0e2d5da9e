import path from 'node:path';
import { ROOT } from '../../../scripts/run';
import { road } from '../road';
import type { Traveller } from '../traveller';

const PHOTO = path.join(ROOT, 'backend/pictures/guia.png');

const openFromMenu = async ({ press }: Traveller) => {
  await press('Ver Mais');
  await press('Reembolso');
};

export const requestsReimbursement = [
  road(
    'requests: a reimbursement with its receipt, found again in the list',
    async (member) => {
      const { choose, page, press, sees, type } = member;
      page.on('filechooser', (picker) => picker.setFiles(PHOTO));
      // A browser keeps the same request back until the one before it is answered.
      await sees(/^Valor:/);
      await press('SOLICITAR REEMBOLSO');
      await press('Estou ciente');
      await type('Valor', '25050');
      for (const field of ['Motivo', 'Instituição', 'Tipo de conta']) await choose(field);
      await type('Agência', '1234');
      await type('Conta', '567890');
      await press('CONTINUAR');
      await press('Adicionar anexo');
      await press('Anexar arquivo');
      await sees(/^Remover/);
      await press('SOLICITAR');
      await press('Confirmar');
      await sees(/reembolso!$|com sucesso!$/);
      await press('Ok');
      await sees(/250,50/);
    },
    { as: 'marina', before: openFromMenu },
  ),

  road(
    'requests: the letter of a refused reimbursement',
    async ({ opensFile, press }) => {
      await press(/Indeferido/);
      await press('BAIXAR CARTA');
      await opensFile();
    },
    { as: 'marina', before: openFromMenu },
  ),

  road(
    'requests: reimbursement by a partner',
    async (member) => {
      // The partner's stands below the cooperative's own.
      await openFromMenu(member);
      await member.sees(/pedido pelo titular do plano/);
    },
    { as: 'joao' },
  ),
];
