const { getDefaultConfig } = require("expo/metro-config");

const config = getDefaultConfig(__dirname);
config.resolver.assetExts.push("woff2");

/** All checks bring their own texts, so of zod's fifty languages one is enough. */
config.resolver.resolveRequest = (context, name, platform) => {
  const isAllLocales =
    name === "../locales/index.js" && /[\\/]zod[\\/]v4[\\/]/.test(context.originModulePath);
  return context.resolveRequest(context, isAllLocales ? "../locales/en.js" : name, platform);
};

module.exports = config;
