namespace com.game.module.Cornucopia;

/// <summary>The recharge gift: tiers that take several days on the left, by the number of days, and today's on the right.</summary>
[Guide(UIGuideConst.UI_GUILD_RECHARGE)]
public sealed partial class GitRechargeView : EventWindow<GitRechargeView>
{
    private const int Slots = 4, Today = 0;

    [Child] private Label title;
    [Child("top/btn_pay")] private Button btn_pay;
    [Child("top/lab_time1")] private Label lab_time1;
    [Child("top/lab_time2")] private Label lab_time2;
    [Child("top/lab_value")] private Label lab_value;
    [Child("top/lab_valuetxt")] private Label lab_valuetxt;
    [Child("top/lab_dec")] private Label lab_dec;
    [Child("right/lab_txt")] private Label lab_txt;
    [Child("left/toggrid")] private RowList m_TogGrid;
    [Child("left/scrollview/grid")] private RowList m_AddUpGrid;
    [Child("right/scrollview/grid")] private RowList m_DayGrid;

    private int m_CurDay = -1;

    public override string url => "UI/GitCornucopia/GitRechargeView.assetbundle";
    public override int panelID => UIGuideConst.UI_GUILD_RECHARGE;

    protected override bool IsForPaying => Mode.Gift?.type == Offers.ForPaying;

    private static List<PRechargeGiftDay> Days =>
        [.. Mode.Gift?.list.Where(static day => day.day != Today).OrderByDescending(static day => day.day) ?? Enumerable.Empty<PRechargeGiftDay>()];

    public void UpdateInfo()
    {
        if (Mode.Gift is not { } gift) return;
        btn_pay.label!.Text = Either("GitRechargeView_100", "GitRechargeView_600");
        lab_txt.Text = Either("GitRechargeView_200", "GitRechargeView_700");
        lab_valuetxt.Text = Either("GitRechargeView_300", "GitRechargeView_800");
        title.Text = Either("GitRechargeView_400", "GitRechargeView_900");
        lab_dec.Text = Either("GitRechargeView_500", "GitRechargeView_1000");
        lab_time1.Text = TimeUtil.GetTimeDdHhmmss2(Deadline.At(gift.endTime).SecondsLeft);
        lab_time2.Text = $"{TimeUtil.GetTimeYyyymmddHhmmss4(gift.startTime)}-{TimeUtil.GetTimeYyyymmddHhmmss4(gift.endTime)}";
        lab_value.Text = $"{gift.sum}";
        if (!Days.Exists(day => day.day == m_CurDay)) m_CurDay = Days.LastOrDefault()?.day ?? -1;
        ShowTiers();
    }

    protected override void Init() => btn_pay.onClick = LeadOn;

    protected override void AskServer() => SendAndWait(Module_29.write_29_74());

    protected override void Fill() => UpdateInfo();

    private void Choose(int day)
    {
        m_CurDay = day;
        ShowTiers();
        m_AddUpGrid.ScrollToStartIfNew();
    }

    private void ShowTiers()
    {
        m_TogGrid.Show(Days, (tab, day) =>
        {
            tab.Text("name", Word(day.day == m_CurDay ? "GitRechargeView_1200" : "GitRechargeView_1100", day.day));
            tab.Show("hhhd", GitCornucopiaMode.HasReward(day));
            tab.OnClick(() => Choose(day.day));
        });
        m_TogGrid.Selected = Days.FindIndex(day => day.day == m_CurDay);
        ShowTiers(m_AddUpGrid, m_CurDay);
        ShowTiers(m_DayGrid, Today);
    }

    private void ShowTiers(RowList list, int day) => list.Show(Mode.GetRechargeInfo(day)?.list ?? [], (ClaimRow row, PRechargeGiftIndex tier) =>
    {
        var (id, isDue) = (Mode.Gift!.id, tier.state == OfferState.Claimable);
        row.Text("num/lab_num", tier.index);
        row.Text("num/label", Either("GitRechargeView_1300", "GitRechargeView_1400"));
        row.Text("lab_day", day == Today ? "" : Word("GitRechargeView_1500", tier.value));
        row.Get<RewardStrip>("items").Show(tier.reward.Take(Slots));
        row.Show(OfferState.ToClaim(tier.state), () => GitCornucopiaControl.Instance.Send_29_75(id, (byte)day, tier.index));
        row.Text("btn_get/label", Word(isDue ? "GitRechargeView_1700" : "GitRechargeView_1600"));
        row.Show("hhhd", isDue);
    });
}
