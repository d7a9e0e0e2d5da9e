/*
 * Keeps a member's emergency contacts in a per-member list that can be read, added to, changed and
 * shortened. Changing and deleting both find their entry through `placeOf`, which refuses an
 * unknown id before anything is touched.
 */
import { refusal } from '../answers';
import { nextNumber } from '../guides';
import type { Member } from '../member';
import { asMember, type MemberCall, type Resource } from '../router';
import { MARINA_ID } from '../seeds/people';

const CONTACTS = '/zelora/app/v3/contatos-emergencia';

interface Contact {
  id: string;
  nome: string;
  parentescoEspecialidade?: string | null;
  foto?: string | null;
  contatos: { tipo: string; numero?: string }[];
}

/** Marina has some people; one of them with a kind of phone that the app has no field for. */
function contactsOf({ id }: Member): Contact[] {
  if (id !== MARINA_ID) return [];
  return [
    {
      id: 'c1',
      nome: 'Ana Maria Souza',
      parentescoEspecialidade: 'Mãe',
      foto: null,
      contatos: [
        { tipo: 'celular', numero: '41999990000' },
        { tipo: 'fixo', numero: '' },
        { tipo: 'consultorio_outro' },
      ],
    },
    {
      id: 'c2',
      nome: 'Paulo Lima',
      parentescoEspecialidade: 'Cardiologista',
      foto: null,
      contatos: [
        { tipo: 'celular', numero: '27988887777' },
        { tipo: 'fixo', numero: '2733334444' },
        { tipo: 'consultorio_outro', numero: '2733335555' },
        { tipo: 'plantao', numero: '27999998888' },
      ],
    },
  ];
}

function placeOf({ own, params }: MemberCall<'id'>) {
  const place = own(contactsOf).findIndex(({ id }) => id === params.id);
  // A place of -1 must not get out: the splice of a deletion would take it for the last contact
  // and remove that one.
  if (place < 0) throw refusal('ZEL-1', 'Contato não encontrado.', 404);
  return place;
}

export const emergencyContacts: Resource[] = [
  asMember(`GET ${CONTACTS}`, ({ own }) => ({ list: own(contactsOf) })),
  asMember(`POST ${CONTACTS}`, ({ own, fields, world }) => {
    // The order matters: the defaults fill what was not sent, and the new id comes last so that an
    // id in the body cannot replace it.
    own(contactsOf).push({
      nome: '',
      contatos: [],
      ...fields<Contact>(),
      id: `c${nextNumber(world)}`,
    });
  }),
  asMember(`PUT ${CONTACTS}/{id}`, (call) => {
    const contacts = call.own(contactsOf);
    const place = placeOf(call);
    // The merge is shallow: fields left out keep their value, but a `contatos` that is sent
    // replaces the whole list of phones.
    contacts[place] = { ...(contacts[place] as Contact), ...call.fields<Contact>() };
  }),
  asMember(`DELETE ${CONTACTS}/{id}`, (call) => {
    call.own(contactsOf).splice(placeOf(call), 1);
  }),
];
