import { Dimensions, Platform } from 'react-native';

/** An iPhone with a notch: those have screens of 812 points and more. */
export const isIphoneX = Platform.OS === 'ios' && !Platform.isPad && Dimensions.get('window').height >= 812;
