const { transform, transformIgnorePatterns } = require("jest-expo/jest-preset");

const scripts = "\\.[jt]sx?$";
const [translator, options] = transform[scripts];

module.exports = {
  preset: "jest-expo",
  // The code of views as the React Compiler leaves it, for that is what runs on a device.
  transform: {
    ...transform,
    [scripts]: [translator, { ...options, caller: { ...options.caller, supportsReactCompiler: true } }],
  },
  // The QR encoder comes as a modern module only, which Jest must translate.
  transformIgnorePatterns: transformIgnorePatterns.map((pattern) => pattern.replace("(?!(", "(?!(qr/|")),
  resolver: "react-native-worklets/jest/resolver",
  // The whole application, drawn by one test, takes its time on a busy machine.
  testTimeout: 20_000,
  testMatch: ["<rootDir>/src/**/*.test.{ts,tsx}"],
  moduleNameMapper: {
    "^@/(.*)$": "<rootDir>/src/$1",
    // These packages' own modules are of a kind that Jest can't load.
    "^(d3-[a-z-]+)$": "<rootDir>/node_modules/$1/dist/$1.min.js",
  },
};
