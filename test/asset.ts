// What every picture and font is in a unit test.
module.exports = { uri: 'asset', width: 24, height: 24 };
