export { CameraTopGuide as CameraGuide6 } from './CameraTopGuide';
