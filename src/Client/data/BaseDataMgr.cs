using com.game.data;
using com.world.bases;

namespace com.game.manager;

/// <summary>
/// The design tables, read once at start and shared by everyone, and the map data set.
/// A key that a table lacks answers nothing; a table that does not exist is an error.
/// </summary>
public sealed partial class BaseDataMgr
{
    /// <summary>How many failed lookups are remembered.</summary>
    public const int MAX = 20;

    public static readonly BaseDataMgr instance = new();

    /// <summary>The failed lookups, oldest first, each as table name, "_" and key.</summary>
    public readonly List<string> nullTable = [];

    public Dictionary<string, DesignTable>? data;
    public bool inited;
    public Dictionary<uint, MapDataVo>? mapDict;
    public Dictionary<uint, byte[,]>? tileDict;

    public void init(Dictionary<string, DesignTable> data)
    {
        this.data = data;
        inited = true;
    }

    /// <summary>Takes the map data set: the maps under "map", their tile grids under "tile".</summary>
    public void initMapData(IReadOnlyDictionary<string, object> data)
    {
        mapDict = (Dictionary<uint, MapDataVo>)data["map"];
        tileDict = (Dictionary<uint, byte[,]>)data["tile"];
    }

    /// <summary>The row of the table named after <typeparamref name="T"/>, or nothing; a missing one is remembered.</summary>
    public T? GetDataById<T>(uint id) where T : class
    {
        if (Find<T>(id) is { } row) return row;
        RecordMiss(typeof(T).Name, id);
        return null;
    }

    public object? GetDataById(string type, uint id)
    {
        if (Table(type).TryGetValue(id, out var row))
            return row;
        RecordMiss(type, id);
        return null;
    }

    /// <summary>Unlike its sisters it does not remember a missing row, and a row of another class is an error.</summary>
    public T? GetDataByTypeAndId<T>(string type, uint id) where T : class => (T?)Table(type).GetValueOrDefault(id);

    public List<object> GetDataListByType(string type) => [.. Table(type).Values];

    /// <summary>A row of another class leaves its place empty.</summary>
    public List<T> GetDataListByType<T>() where T : class => [.. Table<T>().Values.Select(static row => (row as T)!)];

    public int CountOf<T>() where T : class => Table<T>().Count;

    /// <summary>The store's own table, to be read only; nothing when there is none of that name or none at all yet.</summary>
    public DesignTable? GetDicByType<T>() where T : class => data?.GetValueOrDefault(typeof(T).Name);

    public void RecordNullTable(string key)
    {
        nullTable.Remove(key);
        nullTable.Add(key);
        if (nullTable.Count > MAX)
            nullTable.RemoveRange(0, nullTable.Count - MAX);
    }

    /// <summary>The failed lookups as lines, newest first.</summary>
    public string NullTableRecord() => string.Concat(Enumerable.Reverse(nullTable).Select(key => key + "\n"));

    private void RecordMiss(string table, uint key) => RecordNullTable($"{table}_{key}");

    /// <summary>The row without remembering a missing one.</summary>
    public T? Find<T>(uint id) where T : class =>
        (Typed<T>.Last is { } last && ReferenceEquals(last.In, data) ? last.Rows : ReadTyped<T>()).TryGetValue(id, out var row) ? row : null;

    private IEnumerable<T> Rows<T>() where T : class => Table<T>().Values.Cast<T>();

    private DesignTable Table(string name) =>
        (data ?? throw new InvalidOperationException($"{name}: the design data has not been loaded"))
        .TryGetValue(name, out var table) ? table : throw new KeyNotFoundException($"The design data has no table {name}");

    private DesignTable Table<T>() where T : class => Table(typeof(T).Name);

    private Dictionary<uint, T> ReadTyped<T>() where T : class
    {
        var rows = new Dictionary<uint, T>();
        foreach (var (key, row) in Table<T>())
            if (row is T fitting) rows.Add(key, fitting);
        Typed<T>.Last = new(data!, rows);
        return rows;
    }

    /// <summary>The rows of one class by their keys: finding a table by name and casting its rows cost more than the search itself.</summary>
    private static class Typed<T>
    {
        public static TypedRows<T>? Last;
    }

    private sealed record TypedRows<T>(object In, Dictionary<uint, T> Rows);
}
