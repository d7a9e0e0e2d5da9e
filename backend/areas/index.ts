import type { Resource } from '../router';
import type { Partner } from '../sockets';
import { account } from './account';
import { requestedAppointments } from './appointmentRequests';
import { appointments } from './appointments';
import { assistant } from './assistant';
import { authorizations } from './authorizations';
import { bills } from './bills';
import { card } from './card';
import { cardRecord } from './cardRecord';
import { cardUnblock } from './cardUnblock';
import { careLineChat, careTeam } from './careLineChat';
import { careLines } from './careLines';
import { clubs } from './clubs';
import { confirmation } from './confirmation';
import { consent } from './consent';
import { contact } from './contact';
import { contracts } from './contracts';
import { core } from './core';
import { debit } from './debit';
import { deviceSync } from './deviceSync';
import { electronicRecord } from './electronicRecord';
import { emergencyAddOn } from './emergencyAddOn';
import { emergencyContacts } from './emergencyContacts';
import { examResults } from './examResults';
import { family } from './family';
import { faq } from './faq';
import { gamification } from './gamification';
import { guideFollowUp } from './guideFollowUp';
import { guideSending } from './guideSending';
import { guideWizard } from './guideWizard';
import { healthProfile } from './healthProfile';
import { home } from './home';
import { identity } from './identity';
import { interchange } from './interchange';
import { letters } from './letters';
import { meetingRoom } from './meetingRoom';
import { notificationCentre } from './notifications';
import { onlineBill } from './onlineBill';
import { orientations } from './orientations';
import { partners } from './partners';
import { planUse } from './planUse';
import { postalCodes } from './postalCodes';
import { privacy } from './privacy';
import { procedureDocuments } from './procedureDocuments';
import { products } from './products';
import { profileQuestionnaires } from './profileQuestionnaires';
import { protocols } from './protocols';
import { providers } from './providers';
import { publications } from './publications';
import { questionnaires } from './questionnaires';
import { recommendations } from './recommendations';
import { recordResults } from './recordResults';
import { registration } from './registration';
import { registrationChange } from './registrationChange';
import { registrationDocuments } from './registrationDocuments';
import { reimbursements } from './reimbursements';
import { secondCopy } from './secondCopy';
import { sharing } from './sharing';
import { simulations } from './simulations';
import { social } from './social';
import { timeline } from './timeline';
import { units } from './units';
import { usageStatements } from './usageStatements';
import { waterIntake } from './waterIntake';
import { yearlyStatements } from './yearlyStatements';

/** Every resource of this back end. A new area adds its list here. */
export const resources: Resource[] = [
  core,
  social,
  privacy,
  registration,
  confirmation,
  account,
  contracts,
  identity,
  consent,
  home,
  notificationCentre,
  publications,
  letters,
  onlineBill,
  card,
  secondCopy,
  cardUnblock,
  debit,
  postalCodes,
  meetingRoom,
  partners,
  requestedAppointments,
  sharing,
  authorizations,
  guideSending,
  guideFollowUp,
  family,
  interchange,
  usageStatements,
  simulations,
  providers,
  planUse,
  guideWizard,
  appointments,
  bills,
  yearlyStatements,
  protocols,
  registrationChange,
  registrationDocuments,
  reimbursements,
  clubs,
  products,
  contact,
  units,
  faq,
  emergencyAddOn,
  procedureDocuments,
  recommendations,
  questionnaires,
  profileQuestionnaires,
  orientations,
  careLines,
  careLineChat,
  healthProfile,
  timeline,
  deviceSync,
  emergencyContacts,
  waterIntake,
  cardRecord,
  examResults,
  electronicRecord,
  recordResults,
  gamification,
].flat();

/** Everyone who answers in a chat. */
export const chats: Partner[] = [assistant, careTeam].flat();
