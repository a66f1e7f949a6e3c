using static com.game.module.LoginAward.LoginAwardConst;

namespace com.game.module.LoginAward;

/// <summary>A page of the welfare hub: the 28 days of this group, of which today's glows until it is taken.</summary>
[InTemplate(ActivityView.Template, "right_award")]
public sealed partial class LoginAwardView : BaseView<LoginAwardView>
{
    private static readonly ButtonEffect.Look Glow = new("30039", Width: 0.75f);

    [Child("days/grid")] private RowList signItemGrid;
    [Child("chongzhitip")] private SceneObject m_chongzhitip;
    [Child("chongzhitip/btn_later")] private Button btn_later;
    [Child("chongzhitip/btn_pay")] private Button btn_pay;
    [Child] private Label signed;

    public override ViewLayer layerType => ViewLayer.MiddleLayer;

    private static LoginAwardMode Mode => LoginAwardMode.Instance;

    /// <summary>The day that glows, from 0; -1 for none.</summary>
    private static int Today => Mode.SignStatus switch { SignState.CanGet => Mode.SignDay, SignState.PayGet => Mode.SignDay - 1, _ => -1 };

    public override void OpenView() => ActivityView.Instance.LeadTo(ActivityView.ActivityType.Award);

    internal void OpenInHub() => base.OpenView();

    /// <summary>The VIP level from which the reward of a cell's day is doubled; 0 for none.</summary>
    public int GetVipValue(ListRow cell) => Mode.RowOf(cell.Index)?.vip ?? 0;

    public void OnClickSignItme(ListRow cell)
    {
        if (cell.Index != Today || Mode.RowOf(cell.Index) is not { } row) return;
        if (Mode is { SignStatus: SignState.PayGet, isPay: 0 })
        {
            m_chongzhitip.SetActive(true);
            return;
        }
        var reward = RewardOf(row);
        if (Mode.SignStatus == SignState.CanGet && GetVipValue(cell) is >= 1 and var vip && MeVo.instance.vip >= vip) reward.count *= 2;
        WhileOpen.Ask<GiftGetSignRewardMsg_29_4>(Module_29.write_29_4(), _ => CommonNewItemsAlertView.Instance.Show([reward]));
    }

    protected override void Init()
    {
        btn_later.onClick = _ => m_chongzhitip.SetActive(false);
        btn_pay.onClick = _ =>
        {
            m_chongzhitip.SetActive(false);
            ExperienceView.Existing?.CloseView();
            MallMainView.Instance.OpenView(MallMainView.OpenType.onlyPay);
        };
    }

    protected override void AskServer() => Mode.ApplySignInfo();

    private static PGoodsSimple RewardOf(SysSignVo row) => Rewards.Of(row.goods)[0];

    protected override void Fill()
    {
        signed.Text = $"{Mode.SignDay}/{SignDay_30}";
        signItemGrid.Show(Enumerable.Range(0, SignDay_30).Select(Mode.RowOf), ShowDay);
        signItemGrid.ScrollToStartIfNew();
    }

    private void ShowDay(ListRow cell, SysSignVo? row)
    {
        cell.Object.Name = $"{cell.Index:00}";
        cell.Object.SetActive(row != null);
        if (row == null) return;
        var (slot, isToday) = (cell.Get<ItemContainer>("item"), cell.Index == Today);
        slot.Show(RewardOf(row));
        if (isToday) slot.onPress = null; // a press takes it, and shows no tip
        slot.onClick = _ => OnClickSignItme(cell);
        cell.Text("day", cell.Index + 1);
        cell.Show("taken", cell.Index < Mode.SignDay && !isToday);
        cell.Show("again", isToday && Mode.SignStatus == SignState.PayGet);
        cell.Show("glow", isToday);
        cell.FindChild("glow")!.GetOrAdd<ButtonEffect>().Set(isToday, Glow);
    }
}
