const path = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');

// Built with the project's own packages.
const config = getDefaultConfig(__dirname);
config.watchFolders = [path.resolve(__dirname, '../../../node_modules')];
config.resolver.nodeModulesPaths = config.watchFolders;

module.exports = config;
