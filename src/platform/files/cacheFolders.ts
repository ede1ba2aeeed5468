export const UPLOADS = 'Uploads';

/** Where uploads, the camera, the document picker and the photo editor put their files. Some stay there. */
export const CACHE_FOLDERS = [UPLOADS, 'Camera', 'DocumentPicker', 'ImageManipulator'];
