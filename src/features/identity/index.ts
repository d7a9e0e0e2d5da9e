// What other features use of identity confirmation. No screens.
export * from './services';
