import { account } from './account';
import { anotherCity } from './anotherCity';
import { appointments } from './appointments';
import { authorizations } from './authorizations';
import { banners } from './banners';
import { bills } from './bills';
import { card } from './card';
import { cardRecord } from './cardRecord';
import { careLineChat } from './careLineChat';
import { careLines } from './careLines';
import { channelsClubs } from './channels-clubs';
import { channelsContact } from './channels-contact';
import { channelsHelp } from './channels-help';
import { channelsServices } from './channels-services';
import { debit } from './debit';
import { devices } from './devices';
import { directory } from './directory';
import { electronicRecord } from './electronicRecord';
import { examResults } from './examResults';
import { game } from './game';
import { guideRelease } from './guideRelease';
import { guideSending } from './guideSending';
import { guideWizard } from './guideWizard';
import { healthProfile } from './healthProfile';
import { identity } from './identity';
import { letters } from './letters';
import { measurements } from './measurements';
import { notifications } from './notifications';
import { occurrences } from './occurrences';
import { onlineBill } from './onlineBill';
import { planUse } from './planUse';
import { popups } from './popups';
import { profile } from './profile';
import { profileQuestionnaires } from './profileQuestionnaires';
import { publications } from './publications';
import { questionnaires } from './questionnaires';
import { recovery } from './recovery';
import { registration } from './registration';
import { requestsDocuments } from './requests-documents';
import { requestsProtocols } from './requests-protocols';
import { requestsRegistration } from './requests-registration';
import { requestsReimbursement } from './requests-reimbursement';
import { review } from './review';
import { session } from './session';
import { sharing } from './sharing';
import { simulations } from './simulations';
import { support } from './support';
import { telehealth } from './telehealth';
import { unblock } from './unblock';
import { usageStatements } from './usageStatements';
import { water } from './water';
import { yearlyStatements } from './yearlyStatements';

/** Every road. A new area adds its list here. */
export const roads = [
  session,
  registration,
  recovery,
  account,
  profile,
  identity,
  card,
  unblock,
  sharing,
  debit,
  directory,
  anotherCity,
  simulations,
  authorizations,
  usageStatements,
  yearlyStatements,
  guideRelease,
  appointments,
  guideSending,
  bills,
  notifications,
  letters,
  onlineBill,
  banners,
  publications,
  popups,
  planUse,
  review,
  support,
  guideWizard,
  telehealth,
  requestsProtocols,
  requestsRegistration,
  requestsDocuments,
  requestsReimbursement,
  channelsContact,
  channelsClubs,
  channelsServices,
  channelsHelp,
  profileQuestionnaires,
  careLines,
  careLineChat,
  questionnaires,
  occurrences,
  water,
  healthProfile,
  measurements,
  devices,
  electronicRecord,
  cardRecord,
  examResults,
  game,
].flat();
