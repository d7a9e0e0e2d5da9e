package app.corvia

import com.facebook.react.internal.featureflags.ReactNativeFeatureFlags
import com.facebook.react.internal.featureflags.ReactNativeNewArchitectureFeatureFlagsDefaults

/**
 * Where a View goes and comes back before Android has drawn either, React Native moves all that
 * goes to the end. The View is gone then, and the next change of it ends the app. It knows of that,
 * and has settings that keep the order, which later versions turn on.
 */
object MountOrder : ReactNativeNewArchitectureFeatureFlagsDefaults() {
  fun keep() = ReactNativeFeatureFlags.dangerouslyForceOverride(this)

  override fun disableMountItemReorderingAndroid(): Boolean = true

  override fun fixDifferentiatorParentTagForUnflattenCase(): Boolean = true
}
