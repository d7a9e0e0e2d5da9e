// What other features use of the member card.
export { HomeCard } from './home/HomeCard';
