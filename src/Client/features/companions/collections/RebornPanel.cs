namespace com.game.module.Collections;

/// <summary>The caps of an entry's talents in this life and the next, and what the next costs. The server judges whether it may begin.</summary>
public abstract partial class RebornPanel<T> : BaseView<T> where T : RebornPanel<T>, new()
{
    private const int FirstFigure = 100, FigureALife = 50;

    [Child] private Button btnReborn;
    [Child] private ItemContainer item;
    [Child("talent")] private RowList listTalent;
    [Child("reborn")] private Label labelReborn;
    [Child] private SceneObject shareIs;

    public override ViewLayer layerType => ViewLayer.TopUILabyer;
    public override bool isDestroy => true;
    public override bool IsShowMoney => true;

    /// <summary>None leaves the panel empty.</summary>
    protected abstract Collectible? Subject { get; }

    /// <summary>For the log, when the tables do not know the life that the entry is in.</summary>
    protected abstract string Complaint { get; }

    protected override void Init()
    {
        btnReborn.onClick = _ =>
        {
            if (Subject is { hav: true } one) one.BeReborn();
        };
    }

    protected override void Fill()
    {
        if (Subject is not { } one) return;
        if (one.AttributesAt(one.reborn) is { } now) Show(one, now, one.AttributesAt(one.reborn + 1));
        else Log.Error(Complaint);
    }

    private void Show(Collectible one, uint[][] now, uint[][]? after)
    {
        var (life, mode) = (one.reborn, MountMode.Instance);
        btnReborn.SetActive("hhhd", one.CanReborn);
        labelReborn.Text = mode.GetRebornString(life, true) + (after == null ? "" : " → " + mode.GetRebornString((byte)(life + 1), true));
        listTalent.Show(now, (row, talent) =>
        {
            row.Text("name", VoUtils.GetRoleAttr((int)talent[0]) + Word("MountRebornView_100"));
            row.Text("now", talent[2]);
            row.Text("reborn", after == null ? Word("MountRebornView_200") : after[row.Index][2]);
            row.Text("next", $"[09C600]{FirstFigure + FigureALife * life}[-]");
            row.Show("next", after != null);
        });
        shareIs.SetActive(after != null);

        var cost = after == null ? 0 : one.RebirthCosts.ElementAtOrDefault(life);
        item.Show(one.SoulId, cost);
        item.FindInChild<Label>("num")!.Color = one.Souls < cost ? ColorConst.RED_COLOR : ColorConst.WHITE_COLOR;
    }
}
