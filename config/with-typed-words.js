// An iPhone writes its guess of the next words in grey behind the cursor, and React Native takes them
// for typed: a member would send what they never wrote. No prop of a field turns that off.
const { withAppDelegate } = require('expo/config-plugins');
const replacing = require('./replacing');

const START = 'let factory = ExpoReactNativeFactory(delegate: delegate)';
const WATCH = `if #available(iOS 17.0, *) {
      for begun in [UITextField.textDidBeginEditingNotification, UITextView.textDidBeginEditingNotification] {
        NotificationCenter.default.addObserver(self, selector: #selector(leaveOutGuesses), name: begun, object: nil)
      }
    }`;

const METHODS = '  // Linking API';
const LEAVE_OUT = `  @available(iOS 17.0, *)
  @objc private func leaveOutGuesses(_ begun: Notification) {
    if let field = begun.object as? UITextField, field.inlinePredictionType != .no {
      field.inlinePredictionType = .no
      field.reloadInputViews()
    } else if let field = begun.object as? UITextView, field.inlinePredictionType != .no {
      field.inlinePredictionType = .no
      field.reloadInputViews()
    }
  }
`;

const withWatch = replacing(withAppDelegate, START, `${WATCH}\n\n    ${START}`);
const withMethod = replacing(withAppDelegate, METHODS, `${LEAVE_OUT}\n${METHODS}`);

module.exports = (config) => withMethod(withWatch(config));
