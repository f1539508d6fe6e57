import { sunucuBaslat } from './sunucu';

// npx tsx service/calistir.ts [port] [folder of a built preview]
const [port = process.env.PORT || '8123', statik] = process.argv.slice(2);

sunucuBaslat({ port: Number(port), statik }).then(
  ({ port: acilan }) => console.log(`http://127.0.0.1:${acilan}`),
  (hata: Error) => {
    console.error(hata.message);
    process.exit(1);
  },
);
