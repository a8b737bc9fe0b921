export { CameraSideGuide as CameraGuide7 } from './CameraSideGuide';
