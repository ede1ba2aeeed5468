export { PictureMap as MapView } from './PictureMap';
