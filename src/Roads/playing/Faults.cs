namespace Lanternvale.Roads;

/// <summary>What goes wrong beside a road while it is played: logged errors, and whatever is missing. The road goes on, and fails at its end.</summary>
internal sealed class Faults : IDisposable
{
    public const string MissingRow = "no table has the row";

    private readonly List<string> _allowed = [];
    private readonly HashSet<string> _known = [];

    public Faults() => Log.Written += Hear;

    public List<string> Found { get; } = [];

    /// <summary>What was being done, for the report.</summary>
    public string During { get; set; } = "";

    public void Dispose() => Log.Written -= Hear;

    public void Allow(string words, bool fromNowOn = false)
    {
        _allowed.Add(words);
        if (!fromNowOn) Found.RemoveAll(fault => fault.Contains(words, StringComparison.Ordinal));
    }

    /// <param name="isOfDeed">It is told anew for every deed; otherwise once.</param>
    public void Add(string fault, bool isOfDeed = false)
    {
        if (!IsAllowed(fault) && _known.Add(isOfDeed ? Report(fault) : fault)) Found.Add(Report(fault));
    }

    public bool IsAllowed(string fault) => _allowed.Exists(words => Report(fault).Contains(words, StringComparison.Ordinal));

    /// <summary>Number 0 stands for "none" in all tables.</summary>
    public void LookForRows()
    {
        var missed = BaseDataMgr.instance.nullTable;
        foreach (var row in missed)
            if (!row.EndsWith("_0", StringComparison.Ordinal) && !IsOtherSortOfGoods(row)) Add($"{MissingRow} {row} (where that is no fault, ask with Find)");
        missed.Clear();
    }

    /// <summary>Code that takes any goods asks among the items for equipment too, and the other way round.</summary>
    private static bool IsOtherSortOfGoods(string row) => row.Split('_') is [var table, var key] && uint.TryParse(key, out var id)
        && table == (GoodsConst.IsEquip(id) ? nameof(SysItemVo) : GoodsConst.IsBaseGoods(id) ? nameof(SysEquipVo) : null);

    /// <summary>Without a window nothing is drawn, so no sprite finds out by itself.</summary>
    public void LookForSprites()
    {
        foreach (var sprite in Screen.Panels.SelectMany(static panel => panel.GetAllBelow<Sprite>()))
            if (sprite is { SpriteName: not "", Atlas.IsDestroyed: false, Shown: null } && Screen.IsShown(sprite))
                Add($"the atlas {sprite.Atlas.Name} has no sprite '{sprite.SpriteName}' for {Screen.PathOf(sprite.Object)}");
    }

    public static bool IsException(string fault) => fault.Contains("Exception: ", StringComparison.Ordinal);

    /// <summary>The places in the project that an error came through, the nearest first.</summary>
    public static IEnumerable<string> Places(string stack) => stack.Split('\n').Where(static line => line.Contains(":line ", StringComparison.Ordinal))
        .Select(static line => Path.GetFileName(line.Trim().Split(" in ")[^1]).Replace(":line ", ":"));

    private string Report(string fault) => During == "" ? fault : $"{During}: {fault}";

    private void Hear(string text, string stack, LogKind kind)
    {
        if (kind is LogKind.Plain or LogKind.Warning) return;
        var places = Places(stack == "" ? Environment.StackTrace : stack).Where(static place => place.Split(':')[0] is not ("Faults.cs" or "Log.cs"));
        Add($"{text} ({string.Join(" < ", places.Take(4))})", isOfDeed: true);
    }
}
