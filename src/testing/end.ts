import { cleanupAsync } from '@testing-library/react-native/pure';

// The app ends with its test. Left to the library, it would go on for a moment that is no step of the
// test, and React would complain of all that it still draws then.
afterEach(cleanupAsync);
