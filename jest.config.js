module.exports = {
  preset: "jest-expo",
  resolver: "react-native-worklets/jest/resolver",
  testMatch: ["<rootDir>/src/**/*.test.{ts,tsx}"],
  moduleNameMapper: { "^@/(.*)$": "<rootDir>/src/$1" },
};
