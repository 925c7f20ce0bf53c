const { AndroidConfig, withAndroidManifest } = require("expo/config-plugins");

const property = "android.window.PROPERTY_COMPAT_ALLOW_RESTRICTED_RESIZABILITY";

/** From Android 16 on, tablets would turn score sheets in spite of their lock. */
module.exports = (config) =>
  withAndroidManifest(config, (config) => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(config.modResults);
    const others = (application.property ?? []).filter(({ $ }) => $["android:name"] !== property);
    application.property = [...others, { $: { "android:name": property, "android:value": "true" } }];
    return config;
  });
