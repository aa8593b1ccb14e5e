import 'fake-indexeddb/auto';
import { configure } from 'mobx';
import './fileSystem.ts';

// As the app itself does.
configure({ enforceActions: 'never' });
