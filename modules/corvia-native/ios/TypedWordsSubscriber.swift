import ExpoModulesCore
import UIKit

/// An iPhone writes its guess of the next words in grey behind the cursor, and React Native takes
/// them for typed: a member would send what they never wrote. No prop of a field turns that off.
public class TypedWordsSubscriber: ExpoAppDelegateSubscriber {
  public func application(
    _ application: UIApplication,
    willFinishLaunchingWithOptions launchOptions: [UIApplication.LaunchOptionsKey: Any]? = nil
  ) -> Bool {
    if #available(iOS 17.0, *) {
      for begun in [
        UITextField.textDidBeginEditingNotification, UITextView.textDidBeginEditingNotification,
      ] {
        NotificationCenter.default.addObserver(
          self, selector: #selector(leaveOutGuesses), name: begun, object: nil)
      }
    }
    return true
  }

  @available(iOS 17.0, *)
  @objc private func leaveOutGuesses(_ begun: Notification) {
    if let field = begun.object as? UITextField, field.inlinePredictionType != .no {
      field.inlinePredictionType = .no
      field.reloadInputViews()
    } else if let field = begun.object as? UITextView, field.inlinePredictionType != .no {
      field.inlinePredictionType = .no
      field.reloadInputViews()
    }
  }
}
