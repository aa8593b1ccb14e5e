import 'fake-indexeddb/auto';
import { configure } from 'mobx';

// As the app itself does.
configure({ enforceActions: 'never' });
