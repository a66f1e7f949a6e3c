namespace com.game.module.Muse;

/// <summary>A part of the muse window's template.</summary>
public abstract class MusePage<T> : BaseView<T> where T : MusePage<T>, new()
{
    protected static MuseMode Mode => MuseMode.Instance;

    protected static void ShowFace(SceneObject face, ulong id, byte job, string picture) => HeadSpriteIcon.On(face).SetInfo(id, job, picture, isRect: true);

    protected static void Alternate(ListRow row) => row.Icon("neikuang", row.Index % 2 == 0 ? "liebiaodi1" : "liebiaodi2");

    protected static void ShowPrize(ItemContainer slot, PKeyValue? prize)
    {
        if (prize is { val: > 0 }) slot.Show(prize.key, prize.val);
        else slot.Clear();
    }

    /// <summary>How far a muse has come in a level of heat.</summary>
    protected static void ShowHeat(ProgressBar bar, Label label, int level)
    {
        var (needed, reached) = (Mode.LevelRow(level).goods, Mode.hotLvl);
        var heat = level < reached ? needed : level > reached ? 0 : (long)Mode.hot;
        (bar.Value, label.Text) = level >= MuseMode.TopLevel ? (level <= reached ? 1 : 0, "MAX") : ((float)heat / needed, $"{heat}/{needed}");
    }
}
