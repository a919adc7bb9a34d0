// Cuts the Japanese and Korean fonts down to the everyday letters and those of our texts. Needed only when a text
// brings a rare letter, which a test then names: npm install --no-package-lock && node cut.js
import { copyFileSync, existsSync, readFileSync, readdirSync, writeFileSync } from 'node:fs';
import subsetFont from 'subset-font';

const here = path => new URL(path, import.meta.url);
const shipped = name => here(`../../src/Orvex/Text/Fonts/${name}`);
const source = (script, name) => here(`node_modules/@expo-google-fonts/noto-sans-${script.toLowerCase()}/${name}`);

// the national character sets begin with signs and syllables, and go on with the common letters
function rows(encoding, first, last) {
  const bytes = [];
  for (let row = first; row <= last; row++)
    for (let cell = 1; cell <= 94; cell++) bytes.push(0xa0 + row, 0xa0 + cell);
  return new TextDecoder(encoding).decode(new Uint8Array(bytes));
}

function texts(language) {
  const folder = here(`../../assets/Localization/${language}/`);
  return existsSync(folder) ? readdirSync(folder).map(file => readFileSync(new URL(file, folder), 'utf8')).join('') : '';
}

async function cut(script, letters) {
  const whole = readFileSync(source(script, `700Bold/NotoSans${script}_700Bold.ttf`));
  writeFileSync(shipped(`NotoSans${script}-Bold.ttf`), await subsetFont(whole, letters, { targetFormat: 'truetype', noLayoutClosure: true }));
}

await cut('JP', rows('euc-jp', 1, 5) + rows('euc-jp', 16, 47) + texts('Japanese') + '中文');
await cut('KR', rows('euc-kr', 16, 40) + texts('Korean'));
copyFileSync(source('JP', 'LICENSE_FONT'), shipped('LICENSE.txt'));
