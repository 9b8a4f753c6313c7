/** Android has one of its own. */
export { createNativeStackNavigator as createStackNavigator } from '@react-navigation/native-stack';
