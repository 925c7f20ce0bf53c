module.exports = (api) => {
  const isWeb = api.caller((caller) => caller?.platform === "web");
  const plugins = [];
  // Without the animations' source as text, which only a phone's second runtime reads.
  if (isWeb) plugins.push(["react-native-worklets/plugin", { omitNativeOnlyData: true }]);
  // Jest can't load a module on demand.
  if (api.env("test")) plugins.push("@babel/plugin-transform-dynamic-import");
  return { presets: [["babel-preset-expo", { web: { reanimated: false } }]], plugins };
};
