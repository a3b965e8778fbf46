const resolveForReanimated = require('react-native-reanimated/jest/resolver.js');

// Enters each package where the phones' bundler does.
module.exports = (request, options) =>
  resolveForReanimated(request, { ...options, mainFields: ['react-native', 'main'] });
