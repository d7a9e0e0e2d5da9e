// How other features show the back end's HTML and pictures on a page of their own.
export { HTMLWrapper } from './HTMLWrapper';
export { withPicture } from './PublicationPage';
