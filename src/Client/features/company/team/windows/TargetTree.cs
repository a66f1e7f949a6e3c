namespace com.game.module.Team;

/// <summary>The list of a team's possible targets. A heading folds its maps in and out; one map is the chosen one.</summary>
internal sealed class TargetTree(RowList rows, Action<TeampMap> chosen)
{
    private const float SmallerBelow = 0.9f;
    private List<TeampMap> maps = [];
    private TeampMap? curMap;

    private List<TeampMap> Unfolded => maps.FindAll(static map => map.superMap?.isOpen != false);

    public void Build()
    {
        maps = TeamMode.Instance.GetTeampMapList();
        curMap = null;
        Draw();
        rows.ScrollToStartIfNew();
    }

    /// <summary>A new level may have opened further targets. What is folded out and chosen stays so.</summary>
    public void Refresh()
    {
        var (before, chosenMap) = (maps, curMap);
        maps = TeamMode.Instance.GetTeampMapList();
        foreach (var heading in maps.Where(static map => map.IsHeading)) heading.isOpen = before.Exists(old => old.isOpen && IsSame(old, heading));
        curMap = maps.Find(map => chosenMap != null && IsSame(map, chosenMap));
        Draw();

        static bool IsSame(TeampMap one, TeampMap other) => (one.mapId, one.mapName, one.superMap?.mapName) == (other.mapId, other.mapName, other.superMap?.mapName);
    }

    /// <summary>Chooses the first entry for a map, if there is one, and brings it into view.</summary>
    public void Choose(uint mapId)
    {
        if (maps.Find(map => map.mapId == mapId) is not { } found) return;
        found.superMap?.isOpen = true;
        Press(found);
        rows.ScrollTo(Unfolded.IndexOf(found));
    }

    private void Press(TeampMap map)
    {
        if (map.IsHeading) map.isOpen = !map.isOpen;
        else if (map != curMap) chosen(curMap = map);
        Draw();
    }

    private void Draw() => rows.Show(Unfolded, (row, map) =>
    {
        row.Transform.LocalScale = new(map.superMap == null ? 1 : SmallerBelow);
        row.Icon("bg", map.superMap == null ? "diban04" : "diban06");
        row.Show("sp", map == curMap);
        row.Text("name", map.mapName);
        row.Text("sp/selectname", map.mapName);
        row.Show("fold", map.IsHeading);
        row.Text("fold", map.isOpen ? "-" : "+");
        row.OnClick(() => Press(map));
    });
}
