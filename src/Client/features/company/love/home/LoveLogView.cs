namespace com.game.module.Love;

/// <summary>What the couple did for the first time, and when.</summary>
public sealed partial class LoveLogView : WindowView<LoveLogView>
{
    [Child("loglist/ScrolView/grid")] private RowList grid;

    public override string url => "UI/Love/LoveLogView.assetbundle";

    protected override void AskServer() => LoveControl.Instance.RequestLoveLog();

    protected override void Fill()
    {
        grid.Show(LoveMode.Instance.listLog, static (row, entry) =>
        {
            row.Stripe();
            row.Text("text", $"{ColorConst.Color2Text(TimeUtil.GetTimeYyyymmdd(entry.time))}      {Describe(entry)}");
        });
    }

    private static string Describe(PLoveLog entry)
    {
        var words = BaseDataMgr.instance.GetDataById<SysLoveFirstVo>(entry.id)?.desc ?? "";
        if (!string.IsNullOrWhiteSpace(entry.param2)) return StringUtils.Format(words, Verbatim(entry.param1), Verbatim(entry.param2));
        return string.IsNullOrWhiteSpace(entry.param1) ? words : StringUtils.Format(words, Verbatim(entry.param1));
    }
}
