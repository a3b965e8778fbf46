// dependency-cruiser reads aliases only from a file in webpack's form.
module.exports = { resolve: { alias: { '@': require('node:path').resolve('src') } } };
