import ExpoModulesCore
import React
import UIKit

/// All services share one host. An iPhone sends it only a few requests at a time: one service that
/// hangs would hold up all others, and the card's token.
public class ManyLinesSubscriber: ExpoAppDelegateSubscriber {
  public func application(
    _ application: UIApplication,
    willFinishLaunchingWithOptions launchOptions: [UIApplication.LaunchOptionsKey: Any]? = nil
  ) -> Bool {
    // Runs with the first request, and so finds the shared cache that `MemoryCacheSubscriber` sets.
    // That is on another thread: a block that Swift took for the main one's could end the app.
    RCTSetCustomNSURLSessionConfigurationProvider { @Sendable in
      let settings = URLSessionConfiguration.default
      // As many as Androids send, see `FreshLines.kt`.
      settings.httpMaximumConnectionsPerHost = 64
      // These settings replace React Native's own, which say this of cookies.
      settings.httpShouldSetCookies = true
      settings.httpCookieAcceptPolicy = .always
      settings.httpCookieStorage = .shared
      return settings
    }
    return true
  }
}
