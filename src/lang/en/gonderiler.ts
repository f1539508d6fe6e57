/*
 * Holds the English texts for posts, comments, replies, reports and post statistics. Fixed labels
 * are plain strings, while texts that carry an id or a count are functions the caller must invoke.
 * The report and statistics texts sit in nested objects, reached through bildir and istatistikler.
 */
import type { CeviriTablosu, Deger } from '../CeviriTablosu';
import type tr from '../tr/gonderiler';

const tablo: CeviriTablosu<typeof tr> = {
  devButon: 'Dev',
  alintilamalarBaslik: 'Post Quotes',
  // The # is part of the text, so the caller passes the bare id: 42 gives "Post Quotes #42".
  alintilamalarSeoTitle: (id: Deger) => `Post Quotes #${id}`,
  // Takes the same id as the title above: 42 gives "Posts quoting entry #42".
  alintilamalarSeoAciklama: (id: Deger) => `Posts quoting entry #${id}`,
  gonderilerBaslik: 'Posts',
  gonderilerSeoAciklama: 'Posts',
  yorumDetayBaslik: 'Comment',
  yorumDetayGonderiBulunamadi: 'Post not found.',
  yorumYanitlarBaslik: 'Replies',
  detayBaslik: 'Post',
  toplulukGonderisi: 'Community Post',
  detayBulunamadi: 'Post not found.',
  detayIlkYorumuYazin: 'Write the first comment',
  detayYorumYap: 'Comment',
  detayYanitlarBaslik: 'Replies',
  yorumlarBaslik: 'Comments',
  // Number() converts the count before the comparison, and the "s" is added only above 1: 1 gives
  // "1 Comment", 5 gives "5 Comments".
  xYorum: (sayi: Deger) => `${sayi} Comment${Number(sayi) > 1 ? 's' : ''}`,
  duzenlemeGecmisi: 'Edit History',
  yorumuDuzenle: 'Edit Comment',
  yorumuKaldir: 'Remove Comment',
  yorumuSil: 'Delete Comment',
  yorumuSilEminMisiniz: 'Are you sure you want to permanently delete this comment?',
  hayir: 'No',
  evet: 'Yes',
  yorumuBildir: 'Report Comment',
  baglantiyiKopyala: 'Copy Link',
  idyiKopyala: (id: Deger) => `Copy ID: ${id}`,
  bildir: {
    sikayetEtBaslik: 'Report',
    sikayetNedenleriBaslik: 'Report Post',
    itirazEtBaslik: 'Appeal',
  },
  istatistikler: {
    henuzIstatistikYok: 'No statistics yet',
    henuzIlkIstatistikleriOlusmadi: 'Statistics have not been generated yet.',
    istatistikleriSadeceSizGorebilirsiniz: 'Only you can see statistics.',
    butunSayilar: 'All Numbers',
  },
};

export default tablo;
