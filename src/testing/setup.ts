// Runs before each test file, once Jest's functions exist.
export {};
