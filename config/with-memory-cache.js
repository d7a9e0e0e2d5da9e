// An iPhone keeps what servers answer on its disk, in the clear and beyond the sign-out. Whoever
// loads something takes the shared cache as it finds it, so another must be there before all else.
const { withAppDelegate } = require('expo/config-plugins');
const replacing = require('./replacing');

const START = 'let delegate = ReactNativeDelegate()';
const CACHE =
  'URLCache.shared = URLCache(memoryCapacity: 4_000_000, diskCapacity: 0, directory: nil)';

module.exports = replacing(withAppDelegate, START, `${CACHE}\n\n    ${START}`);
