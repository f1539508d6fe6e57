const { transformSync } = require('@babel/core');

const sayfaKodu =
  /(\.page\.ts|squire-rte[\\/]dist[\\/]squire\.js|zxing-wasm[\\/]dist[\\/]iife[\\/]reader[\\/]index\.js)$/;

/** Code of pages in a web view, which the app holds as text: its module is that text. */
module.exports = ({ types: t }) => ({
  visitor: {
    Program(program, { filename = '', file }) {
      if (!sayfaKodu.test(filename)) return;
      const kod = filename.endsWith('.ts')
        ? transformSync(file.code, {
            filename,
            babelrc: false,
            configFile: false,
            comments: false,
            presets: ['@babel/preset-typescript'],
          }).code
        : file.code;
      const disari = t.memberExpression(t.identifier('module'), t.identifier('exports'));
      program.node.directives = [];
      program.node.body = [
        t.expressionStatement(t.assignmentExpression('=', disari, t.stringLiteral(kod))),
      ];
      program.skip();
    },
  },
});
