export default {
  liste_baslik: 'Liste',
  liste_bilgi: 'Listeyi seçtiğinizde takip ettiğiniz herkesin gönderilerini bir arada görürsünüz.',
  kanal_baslik: 'Kanal',
  kanal_bilgi:
    'Kanal modunda takip ettiğiniz her okurun ve diğer içeriklerin yeni gönderileri ayrı ayrı gruplanır. Böylece hiçbir gönderiyi kaçırmazsınız.',
};
