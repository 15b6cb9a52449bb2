// Under test a picture is the path of its file, so that a table of pictures can be checked.
module.exports = { process: (_, file) => ({ code: `module.exports = ${JSON.stringify(file)};` }) };
