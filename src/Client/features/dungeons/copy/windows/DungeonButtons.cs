namespace com.game.module.Copy;

internal sealed class DungeonsButton() : FeatureButton(BarButton.btn_copyMain)
{
    protected override void Open() => CopyMainView.Instance.OpenNavView(0, CopyType.Common);

    [At(MainDot.MaterialDungeons)]
    private static bool HasEntries() => CopyPointMode.Instance.ShowMaterialHHHd;
}

/// <summary>Back to the point that was played last.</summary>
internal sealed class LastDungeonButton() : FeatureButton(BarButton.btn_fuben)
{
    protected override void Open() => OpenLast(static _ => true);

    /// <summary>The chapter map, even when the last point was a material dungeon.</summary>
    public static void OpenChapters() => OpenLast(static point => !CopyPointMode.materCopyId.Contains(DungeonTree.Above(point)));

    private static void OpenLast(Func<uint, bool> counts)
    {
        if ((uint)LocalVarManager.GetInt(DungeonEntry.LastPoint) is not 0 and var point && counts(point)) CopyControl.Instance.OpenCopyById(point);
        else CopyControl.Instance.RunAndOpenCopy(CopyType.Common);
    }
}
