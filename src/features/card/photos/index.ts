// What other features use of the cards' photos.
export * from './services';
