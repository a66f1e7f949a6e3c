namespace com.game.module.MarrySeek;

/// <summary>The player's admirers, to be compared by their flowers or their power.</summary>
public sealed partial class MarrySeekMemberView : WindowView<MarrySeekMemberView>
{
    private const byte All = 0, ByFlowers = 1, ByPower = 2;

    [Child] private Button btn_cancel;
    [Child] private Button btn_change;
    [Child("right/ckb_all")] private Toggle ckb_all;
    [Child("right/ckb_sh")] private Toggle ckb_sh;
    [Child("right/ckb_zl")] private Toggle ckb_zl;
    [Child("list/grid")] private RowList items;

    private byte curFilter = All;

    public override string url => "UI/MarrySeek/MarrySeekMemberView.assetbundle";

    private static MarrySeekControl Control => MarrySeekControl.Instance;

    protected override void Init()
    {
        btn_cancel.onClick = static _ => Control.AskToWithdraw("MarrySeekMemberView_100");
        btn_change.onClick = _ => Control.MyHeart(curFilter);
        foreach (var (toggle, filter) in ((Toggle, byte)[])[(ckb_all, All), (ckb_sh, ByFlowers), (ckb_zl, ByPower)])
            toggle.OnChange.Add(() =>
            {
                if (toggle.Value && filter != curFilter) Control.MyHeart(curFilter = filter);
            });
    }

    protected override void AskServer() => Control.MyHeart(curFilter);

    protected override void Fill() => items.Show(
        MarrySeekMode.Instance.MyHeartbeat.OrderByDescending(fan => curFilter switch { ByFlowers => fan.flower, ByPower => fan.fightPoint, _ => 0ul }), ShowFan);

    private static void ShowFan(ListRow row, PMarriageSeekingHeartbeat fan)
    {
        row.Text("name", Verbatim(fan.name));
        row.Text("fight", fan.fightPoint);
        row.Text("flow", fan.flower);
        row.Get<HeadSpriteIcon>("head").SetInfo(fan.id, fan.job, fan.customIcon, isRect: true);
        row.OnClick("head", () => OtherInfoView.Instance.OpenView(fan.id));
        row.OnClick("btn_ok", () => Control.AskToChoose("MarrySeekMemberView_200", fan));
    }
}
