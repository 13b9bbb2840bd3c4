const path = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');

const edition = process.env.EDITION || 'orvane';
const config = getDefaultConfig(__dirname);

// The build bundles one edition's file and no other.
const editionFile = path.join(__dirname, `app/config/editions/${edition}.ts`);
config.resolver.resolveRequest = (context, name, platform) =>
  name === '#edition'
    ? { type: 'sourceFile', filePath: editionFile }
    : context.resolveRequest(context, name, platform);

module.exports = config;
