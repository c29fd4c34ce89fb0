import { Footer } from '../refinement/Footer';
import { Header } from '../refinement/Header';
import { OrderBy } from '../refinement/OrderBy';
import { Picker } from '../refinement/Picker';
import { Searchbar } from '../refinement/Searchbar';
import { ListViewWithAddons } from './ListViewWithAddons';
import { Refresh } from './Refresh';

/** What stands around a list: its refresh control, its end, and how it is searched and sorted. */
export const ListViewAddons = {
  default: ListViewWithAddons,
  Refresh,
  Footer,
  Header,
  OrderBy,
  Picker,
  Searchbar,
};
