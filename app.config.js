const { withSdks } = require('./config/withSdks');

// app.json holds what all builds share; the outside SDKs depend on the settings.
module.exports = ({ config }) => withSdks(config, process.env);
