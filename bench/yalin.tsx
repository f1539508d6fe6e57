import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { FlashList } from '@shopify/flash-list';
import { registerRootComponent } from 'expo';
import { Image } from 'expo-image';
import { useEffect, useState } from 'react';
import { Text, View } from 'react-native';

// The same libraries and the same rows with nothing of ours: what the app is measured against.

type Satir = { id: number; adi?: string; resim?: string };
const Yigin = createNativeStackNavigator();

const satirCiz = ({ item }: { item: Satir }) => (
  <View style={{ flexDirection: 'row', padding: 16, gap: 16 }}>
    <Image source={item.resim} style={{ width: 60, height: 90 }} />
    <Text>{item.adi}</Text>
  </View>
);

function Liste() {
  const [satirlar, setSatirlar] = useState<Satir[]>([]);
  useEffect(() => {
    fetch('/v2/kitaplar/genel-bakis')
      .then((cevap) => cevap.json())
      .then(({ gonderiler }: { gonderiler: Satir[] }) => setSatirlar(gonderiler));
  }, []);
  return <FlashList data={satirlar} renderItem={satirCiz} />;
}

registerRootComponent(() => (
  <NavigationContainer>
    <Yigin.Navigator>
      <Yigin.Screen name="Liste" component={Liste} />
    </Yigin.Navigator>
  </NavigationContainer>
));
