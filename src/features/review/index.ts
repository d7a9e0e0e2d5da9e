// What other features use to have themselves reviewed. They call `markUsed` of `@/core/reviews` first.
export { AvaliarModal } from './AvaliarModal';
