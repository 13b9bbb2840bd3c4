import { createContext, useContext } from 'react';

/** What the user searches a list for, shared by the list's pieces. */
export type Search = { searchTerm: string; setSearchTerm: (term: string) => void };

export const SelectListContext = createContext<Search>({ searchTerm: '', setSearchTerm: () => {} });

export const useSelectListContext = () => useContext(SelectListContext);
