// Gives the phone the browser's synchronous localStorage, over SQLite.
import 'expo-sqlite/localStorage/install';
