import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useState } from 'react';
import { FlatList, Pressable, Text, View } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';

const Stack = createNativeStackNavigator();
const Tabs = createBottomTabNavigator();
const navRef = createNavigationContainerRef<{ Detail: undefined }>();

function Home() {
  const [n, setN] = useState(0);
  return (
    <View style={{ flex: 1, backgroundColor: '#1F2230' }}>
      <Pressable testID="inc" onPress={() => setN(n + 1)}>
        <Text style={{ color: 'white' }}>点击 {n}</Text>
      </Pressable>
      <Pressable testID="push" onPress={() => navRef.navigate('Detail')}>
        <Text style={{ color: 'white' }}>打开</Text>
      </Pressable>
      <Svg width={30} height={33} viewBox="0 0 30 33">
        <Circle cx={15} cy={17} r={12} fill="#2D6DCD" />
        <Path d="M0 0L10 10" stroke="white" />
      </Svg>
      <FlatList
        data={Array.from({ length: 1000 }, (_, i) => i)}
        renderItem={({ item }) => <Text style={{ color: 'white' }}>行 {item}</Text>}
      />
    </View>
  );
}
function Detail() {
  return <Text>详情</Text>;
}
function TabsScreen() {
  return (
    <Tabs.Navigator>
      <Tabs.Screen name="Lobby" component={Home} options={{ title: '大厅', tabBarBadge: 3 }} />
      <Tabs.Screen name="Setting" component={Detail} options={{ title: '我的' }} />
    </Tabs.Navigator>
  );
}
/** The yardstick of the start: the navigation packages, a drawing and a list, and nothing else. */
export function App() {
  return (
    <NavigationContainer ref={navRef}>
      <Stack.Navigator>
        <Stack.Screen name="Tabs" component={TabsScreen} options={{ headerShown: false }} />
        <Stack.Screen name="Detail" component={Detail} />
      </Stack.Navigator>
    </NavigationContainer>
  );
}
