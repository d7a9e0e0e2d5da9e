export * from './contacts';
export * from './dates';
export * from './documents';
export * from './numbers';
export * from './texts';
