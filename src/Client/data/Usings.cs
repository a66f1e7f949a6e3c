
// One type serves every design table: the rows by their key, in the order of the design file.
global using DesignTable = System.Collections.Generic.OrderedDictionary<uint, object>;
