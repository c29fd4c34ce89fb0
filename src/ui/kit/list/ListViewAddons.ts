import { Footer } from '../refinement/Footer';
import { Header } from '../refinement/Header';
import { OrderBy } from '../refinement/OrderBy';
import { Picker } from '../refinement/Picker';
import { Searchbar } from '../refinement/Searchbar';
import { ListViewWithAddons } from './ListViewWithAddons';
import { Refresh } from './Refresh';

/** The parts around a list: refresh control, footer, search, filter and sort. */
export const ListViewAddons = {
  default: ListViewWithAddons,
  Refresh,
  Footer,
  Header,
  OrderBy,
  Picker,
  Searchbar,
};
