import ExpoModulesCore
import UIKit

/// An iPhone keeps what servers answer on its disk, in the clear and beyond the sign-out. Whoever
/// loads something takes the shared cache as it finds it, so another is there before all else.
public class MemoryCacheSubscriber: ExpoAppDelegateSubscriber {
  public func application(
    _ application: UIApplication,
    willFinishLaunchingWithOptions launchOptions: [UIApplication.LaunchOptionsKey: Any]? = nil
  ) -> Bool {
    URLCache.shared = URLCache(memoryCapacity: 4_000_000, diskCapacity: 0, directory: nil)
    return true
  }
}
