/*
 * Holds plain data rows for prices, stores and exchange types.
 */
namespace com.game.data;

public partial class SysPriceVo
{
    public uint unikey;
    public int money;
    public uint[] diam, gold;
}

/// <summary>Prices of attributes.</summary>
public partial class SysAttrPrice
{
    public uint unikey, id;
    public string name;
    public uint price;
}

/// <summary>Stores with twelve cells.</summary>
public partial class SysStoresVo
{
    public uint unikey;
    public int type, lvl, cell_number;
    public string talk;
    /// <summary>
    /// Twelve separate fields instead of one array, so a cell number cannot index them; it has to
    /// be mapped to a field, by a switch or reflection. A thirteenth cell needs a new field and a
    /// change to that mapping.
    /// </summary>
    public uint[][][] cell_1, cell_2, cell_3, cell_4, cell_5, cell_6, cell_7, cell_8, cell_9, cell_10, cell_11,
        cell_12;
}

/// <summary>Stone house items.</summary>
public partial class SysStoneHouseVo
{
    public uint unikey;
    public uint[][] item;
}

public partial class SysExchangeCrystalTypeVo
{
    public uint unikey, type;
    public string name;
    public uint icon;
}
