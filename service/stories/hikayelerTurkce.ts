/*
 * Holds Turkish story texts as plain data, with no logic of its own; whatever imports the array
 * turns the entries into stories. Between them the entries cover the states that the story screens
 * must handle: finished and unfinished, published with a draft chapter at the end, wholly draft,
 * taken off publication with a reason, adult, and without a cover scene. One author, `ayse`, has
 * an ongoing story, a draft and a withdrawn one, so a single member's own list shows all three.
 * Changing a flag here therefore changes which cases can be seen, not just one story.
 */
import type { HikayeMetni } from './hikayelerMetni';

/**
 * Chapter texts are template literals whose line breaks and spaces count: a blank line parts two
 * paragraphs, and continuation lines start at the margin because indentation would become part of
 * the text. Asterisks stay in the string as marks, as in `**Nöbet**`. A backtick or a dollar sign
 * with a brace inside a text would end or alter the literal. `kategoriId` counts from 1, and no
 * entry uses 2, so that category gets nothing from this list. A draft flag on a chapter stands
 * apart from the story's own: 'Sabah (taslak)' is a draft inside a story that is not.
 */
export const turkceHikayeler: HikayeMetni[] = [
  {
    yazan: 'zeynep_okur',
    baslik: 'Fener Bekçisinin Defteri',
    aciklama:
      'Emekli öğretmen Nevin, kıyıdaki terk edilmiş fenerde otuz yıllık bir nöbet defteri bulur. Son sayfada yarının tarihi yazılıdır.',
    kategoriId: 1,
    sahne: 'deniz',
    bitti: true,
    bolumler: [
      [
        'Paslı Anahtar',
        `Fenerin kapısı, kasabadaki herkesin söylediğinin aksine, kilitli değildi. Nevin anahtarı boşuna taşımıştı cebinde. Yine de çıkarıp deliğe soktu, bir tur çevirdi, sonra geri çevirdi. Otuz iki yıl öğretmenlik yapmış biri, bir kapıdan izinsiz girmeyi kendine yediremez.

İçeride deniz kokusundan çok gaz yağı kokuyordu. Merdiven duvara yaslanarak yükseliyor, her dönüşte küçük bir pencere denizi başka bir yerinden gösteriyordu. İlk pencerede balıkçı barınağı vardı. İkincisinde yalnız kayalar. Üçüncüsünde, bir an için, hiç bilmediği bir kıyı gördüğünü sandı; gözlüğünü silip yeniden baktığında orada yine kendi kasabası duruyordu.

“Yaşlandın,” dedi kendi kendine. Sesi kulenin içinde yukarı çıktı, bir süre oyalandı, sonra biraz kalınlaşmış olarak geri döndü.

Bekçi odasında bir masa, bir iskemle, ayağı kırık bir soba vardı. Masanın üstündeki defter, tozun içinde tertemiz duruyordu. Sanki biri az önce silmiş, sonra da kulenin geri kalanını temizlemekten vazgeçmişti. Kapağında kurşun kalemle yazılmış tek bir sözcük okunuyordu: **Nöbet**.

Nevin iskemleye oturdu. Öğrencilerinin defterlerini yıllarca böyle açmıştı; önce kapağa, sonra son sayfaya, en sonra başa bakardı. Son sayfa her zaman daha dürüst olurdu.

Son sayfada, mavi mürekkeple, düzgün bir el yazısıyla şunlar yazılıydı:

*Rüzgâr poyraz. Görüş açık. Saat dördü on geçe bir kadın geldi. Kapıyı kilitli sandı.*

Nevin saatine baktı. Dördü çeyrek geçiyordu.

Önce güldü. İnsan korkunca ya güler ya da bir şeyi düzeltmeye kalkışır; o ikisini birden yaptı. Çantasından kırmızı kalemini çıkardı, “kilitli sandı” sözünün altını çizdi ve kenara, alışkanlıkla, “kanıt?” diye yazdı. Sonra yaptığından utanıp defteri kapattı.

Dışarıda rüzgâr yön değiştirdi. Kulenin tepesindeki cam, yıllardır yanmayan lambanın çevresinde usulca titredi. Nevin merdivenin başında durup dinledi. Aşağıdaki kapı, açık bıraktığını iyi bildiği kapı, ağır ağır kapandı.

Anahtar hâlâ dışarıdaydı.

Bir süre kımıldamadı. Otuz iki yılda öğrendiği bir şey varsa o da şuydu: Sınıfta bir gürültü koptuğunda hemen dönüp bakmayacaksın. Bekleyeceksin. Gürültüyü yapan, merak edip kendini ele verir.

Bekledi. Rüzgâr bir kez daha dolandı kulenin çevresinde. Sonra aşağıdan, çok aşağıdan, bir iskemlenin çekildiğini duydu. Oysa aşağıda iskemle yoktu.

Nevin defteri yeniden açtı. Mürekkep daha kurumamıştı.

*Dördü yirmi geçe,* diye sürüyordu yazı, *kadın korkmadı. Buna sevindim. Öncekiler hep korkmuştu.*`,
      ],
      [
        'Önceki Bekçiler',
        `Nevin o gece eve döndü, çünkü kapı aslında kapanmamıştı. Ya da kapanmış, sonra fikrini değiştirmişti. Bunu kimseye anlatmadı. Çayını koydu, defteri mutfak masasına bıraktı, karşısına oturdu.

İlk sayfalar sıradandı. Yıl 1964’tü, bekçinin adı Salih’ti, lamba her akşam yanıyor, her sabah sönüyordu. Salih hava durumundan başka bir şey yazmazdı. Yalnız arada bir, bir cümle satırların arasından başını uzatıyordu: *Bugün martılar hiç bağırmadı.* Ya da: *Kardeşim mektup yazmamış. Belki o da mektup bekliyordur.*

1971’de yazı değişti. Yeni bekçi İdris daha sabırsızdı; harfleri sağa yatık, noktaları virgüle benziyordu. O da havayı yazıyordu. Sonra o da, bir yerde, başka bir şey yazmaya başlıyordu.

*Lambayı ben yakmadım. Yine de yanıyor.*

Nevin kalktı, pencereye gitti. Kasabanın ucunda, otuz yıldır yanmayan fener, denizin üstüne ince, sarı bir çizgi çekiyordu.

Telefona uzandı, sonra vazgeçti. Kimi arayacaktı? Belediyeyi mi? “İyi akşamlar, feneriniz çalışıyor” mu diyecekti?

Ceketini giydi. Kırmızı kalemini yanına aldı.`,
      ],
      [
        'Yarının Tarihi',
        `Defterin son sayfası değişmişti. Nevin bunu kulenin kapısında, el fenerinin ışığında gördü. Artık bugünün değil, yarının tarihi vardı orada; altında yalnız bir satır:

*Kadın yerine birini bulur.*

“Bulmam,” dedi Nevin yüksek sesle. “Ben kimseyi yerime geçirmek için gelmedim. Ödünç aldığım bir defteri geri getirdim, hepsi bu.”

Kule sustu. Deniz de sustu. Sonra, yukarıdaki lamba bir kez söndü, bir kez yandı. Nevin bunu bir öğrencinin omuz silkmesine benzetti.

Kalemini çıkardı. Yazının üstünü düzgünce, cetvel kullanır gibi çizdi. Altına kendi el yazısıyla şunu ekledi:

*Kadın lambayı nasıl yakacağını öğrenir. Sonra evine gider. Ertesi akşam, canı isterse, yine gelir.*

Uzun bir sessizlik oldu. Sonra mavi mürekkep, biraz titrek, hemen altında belirdi:

*Olur.*`,
      ],
      [
        'Poyraz',
        `O kış kasabada üç tekne, sisin içinden fenere bakarak döndü. Balıkçılar belediyeye teşekkür etti. Belediye, hiç bilmediği bir iş için teşekkürü alçak gönüllülükle kabul etti.

Nevin’in mutfağında, çaydanlığın yanında artık iki defter duruyor. Birinde alışveriş listeleri var. Öbüründe hava durumu, martılar ve arada bir, kenara kırmızıyla yazılmış bir soru.

Yanıtlar hep mavi.`,
      ],
    ],
  },
  {
    yazan: 'ayse',
    baslik: 'Son Vapurun Yolcuları',
    aciklama:
      'Her gece 23.40 vapuruna binen yedi yabancı, bir gece iskelenin yerinde olmadığını görür. Her çarşamba yeni bölüm.',
    kategoriId: 3,
    sahne: 'sehir',
    bolumler: [
      [
        '23.40',
        `Son vapurun yolcuları birbirine bakmaz. Bu, kimsenin koymadığı ama herkesin uyduğu bir kuraldır. Gündüz vapurunda insanlar çay içer, simit atar, fotoğraf çeker. 23.40’ta herkes kendi camına bakar.

Ben hep sol taraftaki üçüncü sıraya otururum. Önümde çellosuyla bir kız, arkamda gazetesini hiç çevirmeyen bir adam olur. Çaprazımda iki hemşire, nöbet çıkışı, ayakkabılarını çıkarıp ayaklarını kalorifere uzatırlar. En arkada yaşlı bir çift, el ele, konuşmadan. Yedi kişiyiz. Bazen sekiz. O gece yediydik.

Boğaz’ın ortasında ışıklar bir kez titredi. Çaycı, tezgâhın arkasından başını kaldırdı. “Olur öyle,” dedi. Kimse sormamıştı.

Sonra vapur yavaşladı. Yanaşırken yavaşladığı gibi değil; birini kaçırmaktan korkan biri gibi, sağına soluna bakarak yavaşladı. Motorun sesi inceldi, inceldi, bir yerde kesildi.

Camdaki kendi yüzümün arkasında iskelenin ışıklarını aradım. Yoktu. Işıklar değil, iskele yoktu.

Arkamdaki adam, aylar sonra ilk kez, gazetesinin sayfasını çevirdi.

“Affedersiniz,” dedi çellolu kız, hepimize birden. “Siz de görüyor musunuz? Yani… görmüyor musunuz?”

Kural bozulmuştu. Yedi kişi birbirine baktı. Meğer hepimiz birbirimizi aylardır tanıyormuşuz.`,
      ],
      [
        'Çaycının Hesabı',
        `Çaycı herkese çay getirdi. Para almadı. Bir vapurda çay bedava verildiğinde durumun ciddi olduğunu anlarsınız.

“Kaptan telsizden iskeleyi soruyor,” dedi. “Karşıdakiler, iskele yerinde, diyor. Biz de, biz göremiyoruz, diyoruz. Onlar da bizi göremiyormuş.”

Hemşirelerden uzun boylu olanı ayakkabılarını giydi. Öbürü giymedi. Yaşlı adam karısının elini bırakmadan ayağa kalktı, cama yaklaştı ve sanki bir tanıdığı selamlar gibi başını eğdi.

“Ben bu sisi bilirim,” dedi. “Elli sekizde de gelmişti. Sabaha kalkar. Yalnız, kalkana kadar kimse uyumayacak. Uyuyan, karşıya başka bir günde çıkıyor.”

Karısı güldü. “Ona bakmayın,” dedi. “Elli sekizde biz tam da böyle tanıştık. O günden beri her sisi aynı sis sanıyor.”

Yine de kimse uyumadı.`,
      ],
      [
        'Çello',
        `Gece ikide kız çellosunu kutusundan çıkardı. “Uyumamak için,” dedi. “Başka bir anlam yüklemeyin lütfen.”

Çaldı. Ne çaldığını bilmiyorum; bilenler de sonradan başka başka adlar söyledi. Gazeteli adam gazetesini katladı, katladı, sonunda avucunun içine sığacak kadar küçülttü. Meğer o gazete hep aynı günün gazetesiymiş. On bir yıl öncesinin.

“Oğlumun doğduğu gün,” dedi. Başka bir şey söylemedi, biz de sormadık.

Sis, camın öbür yanında, oturmuş bizi dinliyordu.`,
      ],
      [
        'Sabah (taslak)',
        `İskele sabah altıda, hiçbir şey olmamış gibi, yerindeydi.

Buraya çellolu kızın adını ilk kez söylediği sahne gelecek. Yaşlı çift inmeyecek mi? İnmesinler. Düşün.`,
        true,
      ],
    ],
  },
  {
    yazan: 'mehmet',
    baslik: 'Sahaf Sokağı',
    aciklama:
      'Bir sahaf, sattığı her kitabın içinden çıkan notları yıllarca saklar. Bir gün notlardan biri kendi adıyla başlar.',
    kategoriId: 3,
    bolumler: [
      [
        'Kitap Arası',
        `Kitapların arasından neler çıkmaz ki. Tramvay bileti, kurumuş menekşe, ilaç reçetesi, bir kez de tam ortasından kesilmiş bir düğün fotoğrafı. Hepsini tezgâhın altındaki bisküvi kutusunda saklarım. Sahibi gelir diye değil; gelmeyeceğini bildiğim için.

O sabah bir koli kitap geldi. Ev boşaltmışlar. Yeğen, “Ne verirsen ver amca,” dedi, bir daha da yüzüme bakmadı. Kolinin dibinde lacivert ciltli, sırtı kopuk bir roman vardı. Açtım. Yüz kırk ikinci sayfadan katlanmış bir kâğıt düştü.

*Sevgili Mehmet,* diye başlıyordu. *Bu kitabı eninde sonunda sen bulacaksın.*`,
      ],
      [
        'Yüz Kırk İki',
        `Yüz kırk ikinci sayfayı yirmi kez okudum. Bir adam bir istasyonda bekliyor. Tren gecikiyor. Hepsi bu.

Mektup da pek bir şey söylemiyordu aslında. Havadan, ağrıyan dizden, sokağın sonundaki ıhlamurun kesilmesinden söz ediyordu. Yalnız ıhlamur hâlâ yerindeydi.

Ertesi sabah belediyenin adamları geldi. Ellerinde testere vardı.`,
      ],
    ],
  },
  {
    yazan: 'burak',
    baslik:
      'Yedi Numaralı Apartmanda Bir Kış Boyunca Herkesin Duyup Kimsenin Sormadığı Piyanonun Kısa ve Eksik Tarihi',
    aciklama: 'Alt kattakiler üst kattan, üst kattakiler alt kattan geldiğini sanır.',
    kategoriId: 1,
    bolumler: [
      [
        'Üç Buçuğuncu Kat',
        `Piyano her akşam yedide başlıyor. Ben üçüncü kattayım, ses yukarıdan geliyor. Dördüncü kattaki Nurten Hanım ise aşağıdan geldiğine yemin ediyor.

Arada başka kat yok. Saydım.`,
      ],
    ],
  },
  {
    yazan: 'ayse',
    baslik: 'Annemin Kavanozları',
    aciklama: 'Kilerdeki her kavanozun üstünde bir yıl yazar. İçindekiler reçel değildir.',
    kategoriId: 5,
    sahne: 'ev',
    taslak: true,
    bolumler: [
      [
        'Vişne, 1987',
        `Annem kavanozları asla yıkamadan saklamazdı, ama 1987’yi yıkamamıştı. Kapağını açtığımda mutfağa önce vişne kokusu, sonra babamın sesi yayıldı.

“Kapıyı ört,” diyordu. “Üşüyeceksin.”`,
        true,
      ],
      ['Ayva', 'Ayva kavanozunda yalnız yağmur var. Bunu sonra yazacağım.', true],
    ],
  },
  {
    yazan: 'ayse',
    baslik: 'Gece Yarısı Postası',
    aciklama: 'Bir postacı, gönderilmemiş mektupları dağıtmaya başlar.',
    kategoriId: 1,
    sahne: 'gece',
    red: [
      'Kapak resmi uygun değil',
      'Kapak resminin size ait olduğunu gösteremediğiniz için hikaye yayından kaldırıldı. Kapağı değiştirip yeniden yayınlayabilirsiniz.',
    ],
    bolumler: [
      [
        'Pulsuz',
        `Pulsuz mektupların en ağırı, hiç yazılmamış olanlarıdır. Postacı Kadir bunu çantasının sol omzuna bıraktığı izden bilirdi.`,
      ],
    ],
  },
  {
    yazan: 'ozan',
    baslik: 'Kırmızı Kapı',
    aciklama: 'Bodrum katta bir kapı, üzerinde üç sürgü. Üçü de dışarıdan.',
    kategoriId: 6,
    sahne: 'harf',
    yetiskin: true,
    bolumler: [
      [
        'Birinci Sürgü',
        `Evi ucuza almıştık. Emlakçı bodrumu göstermemişti, biz de sormamıştık. Taşındığımızın üçüncü gecesi, tahtanın arkasından biri bize iyi geceler diledi.`,
      ],
    ],
  },
  {
    yazan: 'elif_su',
    baslik: 'Harita Çizen Kız',
    aciklama:
      'Piri Reis’in atölyesinde çırak olan Meryem, haritaya kendi uydurduğu bir ada ekler. Kırk yıl sonra bir gemi oradan döner.',
    kategoriId: 4,
    sahne: 'dag',
    bolumler: [
      [
        'Uydurma Ada',
        `Meryem adayı can sıkıntısından çizdi. Ustası öğle uykusundaydı, deri gergindi, mürekkep tazeydi ve denizin o köşesi pek boş duruyordu.

Önce bir koy yaptı, gemiler sığınsın diye. Sonra bir tepe, tepenin üstüne bir ağaç. Ağacın altına, kimsenin göremeyeceği kadar küçük, oturan bir kız çizdi. Adaya ad vermedi. Ad verirse yalan olurdu; ad vermezse yalnızca bir dalgınlık.

Usta uyandı, haritaya uzun uzun baktı. Parmağı boş denizden geçti, adaya geldi, durdu.

“Burayı,” dedi, “ben de hep merak etmişimdir.”

Ve kurutma kumunu serpti.`,
      ],
      [
        'Kırk Yıl Sonra',
        `Gemi limana girdiğinde yelkenleri yamalı, tayfası yanıktı. Kaptan, sarayın adamlarına bir sandık meyve uzattı. Kimse o meyvenin adını bilmiyordu.

“Nereden?” dediler.

Kaptan haritayı açtı. Parmağını koydu. “Tepede bir ağaç var,” dedi. “Altında da yaşlı bir kadın oturuyor. Sizi sordu.”`,
      ],
    ],
  },
];
