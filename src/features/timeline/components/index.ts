/** What screens build on the timeline, apart from what other features load at start. */
export { AtributoSelect } from './AtributoSelect';
export { DeleteModal } from './DeleteModal';
export { timelineFieldBuilders } from './fields';
export { type FormularioTimeline, TimelineForm, type TimelineFormProps } from './TimelineForm';
