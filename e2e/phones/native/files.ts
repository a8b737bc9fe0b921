import { fromBase64, toBase64, toBytes, toText } from './bytes';
import { send } from './network';
import { pictureSize } from './views';

/** A small JPEG, put in when this half is built. */
declare const photoJpeg: string;
export const photoBase64 = photoJpeg;

type Folder = 'folder';
const disk = new Map<string, Uint8Array | Folder>();
const folders = { cacheDirectory: 'file:///cache/', documentDirectory: 'file:///documents/' };

const plain = (uri: string) => uri.replace(/\/+$/, '');
const isInside = (uri: string, folder: string) => uri.startsWith(`${plain(folder)}/`);

class Entry {
  constructor(public uri: string) {}
  validatePath() {}
  get exists() {
    return disk.has(plain(this.uri));
  }
  delete() {
    if (!this.exists) throw new Error(`There is no ${this.uri}.`);
    for (const uri of [...disk.keys()]) if (isInside(uri, this.uri)) disk.delete(uri);
    disk.delete(plain(this.uri));
  }
  copySync({ uri }: Entry) {
    disk.set(plain(uri), this.content());
  }
  async copy(target: Entry) {
    this.copySync(target);
  }
  moveSync(target: Entry) {
    this.copySync(target);
    this.delete();
    this.uri = target.uri;
  }
  async move(target: Entry) {
    this.moveSync(target);
  }
  protected content() {
    const content = disk.get(plain(this.uri));
    if (content === undefined) throw new Error(`There is no ${this.uri}.`);
    return content;
  }
}

class FileSystemFile extends Entry {
  create() {
    disk.set(plain(this.uri), new Uint8Array());
  }
  writeSync(content: string | Uint8Array, options?: { encoding?: string }) {
    const isBase64 = options?.encoding === 'base64';
    const bytes =
      typeof content === 'string' ? (isBase64 ? fromBase64 : toBytes)(content) : content;
    disk.set(plain(this.uri), bytes);
  }
  async write(content: string | Uint8Array, options?: { encoding?: string }) {
    this.writeSync(content, options);
  }
  bytesSync() {
    const content = this.content();
    if (content === 'folder') throw new Error(`${this.uri} is a folder.`);
    return content;
  }
  get size() {
    return this.exists ? this.bytesSync().length : 0;
  }
  info() {
    return { uri: this.uri, exists: this.exists, size: this.size };
  }
  bytes = async () => this.bytesSync();
  base64 = async () => toBase64(this.bytesSync());
  text = async () => toText(this.bytesSync());
  async preview() {
    this.bytesSync();
  }
}

class FileSystemDirectory extends Entry {
  create() {
    disk.set(plain(this.uri), 'folder');
  }
  createFile(name: string) {
    const file = new FileSystemFile(`${plain(this.uri)}/${name}`);
    file.create();
    return file;
  }
  listAsRecords() {
    return [...disk]
      .filter(
        ([uri]) => isInside(uri, this.uri) && !uri.slice(plain(this.uri).length + 1).includes('/'),
      )
      .map(([uri, content]) => ({ uri, isDirectory: content === 'folder' }));
  }
}

let photos = 0;
/** What the camera, the picker and every other maker of pictures gives. */
export const photo = () => {
  const uri = `${folders.cacheDirectory}photo-${(photos += 1)}.jpg`;
  new FileSystemFile(uri).writeSync(fromBase64(photoBase64));
  return { uri, ...pictureSize };
};

class Unused {}
Object.values(folders).forEach((uri) => new FileSystemDirectory(uri).create());

export const fileModules = {
  FileSystem: {
    ...folders,
    bundleDirectory: 'file:///bundle/',
    FileSystemFile,
    FileSystemDirectory,
    FileSystemWatcher: Unused,
    FileSystemUploadTask: Unused,
    FileSystemDownloadTask: Unused,
  },
  ExponentFileSystem: {
    ...folders,
    requestDirectoryPermissionsAsync: async () => ({
      granted: true,
      directoryUri: folders.documentDirectory,
    }),
    downloadResumableStartAsync: async (url: string, uri: string) => {
      const { bytes, status, headers } = await send({ url, method: 'GET', headers: [] }).answer;
      new FileSystemFile(uri).writeSync(Uint8Array.from(bytes));
      const mimeType = headers.find(([name]) => name.toLowerCase() === 'content-type')?.[1];
      return { uri, status, mimeType };
    },
  },
};
