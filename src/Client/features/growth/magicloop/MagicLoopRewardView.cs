namespace com.game.module.MagicLoop;

/// <summary>A loop's bonuses for many points at their top, and the sum of all else that it gives.</summary>
public sealed partial class MagicLoopRewardView : BaseView<MagicLoopRewardView>
{
    private const uint AsPercent = 1;

    [Child] private Label tiers;
    [Child] private SceneObject none;
    [Child("total{0}", 2)] private Label[] totals;

    private ushort selectLoopId;

    public override string url => "UI/PrimordialSpirit/MagicLoopRewardView.assetbundle";
    public override ViewLayer layerType => ViewLayer.TopUILabyer;
    public override bool isDestroy => true;

    public void OpenView(ushort id)
    {
        selectLoopId = id;
        OpenView();
    }

    protected override void HandleAfterOpenView()
    {
        var mode = MagicLoopMode.Instance;
        var reached = mode.GetMaxLevelPointNum(selectLoopId);
        tiers.Text = string.Concat(BaseDataMgr.instance.Find<SysMagicLoopListVo>(selectLoopId)?.attr.Select(tier => TierText(tier, reached) + "\n") ?? []);
        var lines = mode.GetLoopTotalProperty(selectLoopId).Select(static sum => MagicLoopView.AttributeText((uint)sum.Key, (ulong)sum.Value) + "\n").ToList();
        none.SetActive(lines.Count == 0);
        foreach (var (column, label) in totals.Index()) label.Text = string.Concat(lines.Where((_, place) => place % totals.Length == column));
    }

    private static string TierText(uint[] tier, int reached)
    {
        var need = tier[0];
        var attribute = (int)tier[1];
        var value = tier[3];
        var figure = tier[2] == AsPercent || VoUtils.isPercentAttr(attribute) ? VoUtils.GetAttrPercent(value) : $"{value}";
        return ColorUtils.GetColorText(need > reached ? "[5b3818]" : "[09C600]", Word("MagicLoopRewardView_100", need, VoUtils.GetRoleAttr(attribute), figure));
    }
}
