import './app/shell/firstOfAll';
import './app/shell/entry';
