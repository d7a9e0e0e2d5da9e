// Where a View goes and comes back before Android has drawn either, React Native moves all that goes
// to the end. The View is gone then, and the next change of it ends the app. It knows of that, and has
// settings that keep the order, which later versions turn on.
const { withMainApplication } = require('expo/config-plugins');
const replacing = require('./replacing');
const withKotlin = require('./with-kotlin');

const CODE = `import com.facebook.react.internal.featureflags.ReactNativeFeatureFlags
import com.facebook.react.internal.featureflags.ReactNativeNewArchitectureFeatureFlagsDefaults

object MountOrder : ReactNativeNewArchitectureFeatureFlagsDefaults() {
  fun keep() = ReactNativeFeatureFlags.dangerouslyForceOverride(this)

  override fun disableMountItemReorderingAndroid(): Boolean = true

  override fun fixDifferentiatorParentTagForUnflattenCase(): Boolean = true
}
`;

// The native code that takes them comes with it.
const START = 'loadReactNative(this)\n';

const withUse = replacing(withMainApplication, START, `${START}    app.MountOrder.keep()\n`);

module.exports = (config) => withUse(withKotlin(config, 'MountOrder', CODE));
