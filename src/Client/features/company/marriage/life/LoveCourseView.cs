namespace com.game.module.marry;

/// <summary>The couple, how long and how close they have been, and the rewards of their closeness.</summary>
[InTemplate(MarryLifeView.Template, "right/marry")]
public sealed partial class LoveCourseView : BaseView<LoveCourseView>
{
    private const string Glow = "30054";

    [Child("left/head1/icon")] private Sprite icon1;
    [Child("left/head2/icon")] private Sprite icon2;
    [Child("left/head1/name")] private Label name1;
    [Child("left/head2/name")] private Label name2;
    [Child("left/qinmidu")] private Label qinmidu;
    [Child("left/time")] private Label time;
    [Child("right/scrollView/jiangli")] private RowList grid;
    [Child] private Button btn_ordermarry;
    [Child] private Button btn_propose;
    [Child] private Button btn_seek;

    public override ViewLayer layerType => ViewLayer.NoneLayer;

    private static uint Intimacy => LoveMode.Lover?.intimate ?? 0;

    /// <summary>By the calendar; the first day counts.</summary>
    public static int DaysTogether(DateTime since, DateTime now) => (now.Date - since.Date).Days + 1;

    public override void RegisterUpdateHandler() => WhileOpen.Listen<byte>(LoveMode.Instance, LoveMode.UPDATE_INTIMATE_REWARD_SUCCED, ShowClaimed);

    public void Propose(SceneObject? go) => LoveView.Instance.OpenView(LoveViewType.Marry, null);

    public void UpdateJiangli() => grid.Show(LoveMode.Instance.Rungs, SetRewardItem);

    protected override void Init()
    {
        btn_propose.onClick = Propose;
        btn_ordermarry.onClick = static _ => OrderMarryView.Instance.OpenView();
        btn_seek.onClick = static _ =>
        {
            MarryLifeView.Instance.CloseView(); // it was built for a couple, without the board's tab
            MarryLifeView.Instance.OpenView();
        };
        icon1.Object.Get<UIWidgetContainer>()!.onClick = static _ => RoleView.Instance.OpenProView();
        icon2.Object.Get<UIWidgetContainer>()!.onClick = go =>
        {
            if (Me.loveId == 0) Propose(go); else OtherInfoView.Instance.OpenView(Me.loveId);
        };
    }

    protected override void Fill()
    {
        var (since, isSingle) = (TimeUtil.GetTime(Me.loveTime), Me.IsSingleDog);
        time.Text = Word("LoveCourseView_200", since.Year, since.Month, since.Day, DaysTogether(since, TimeUtil.GetServerDateTime()));
        qinmidu.Text = $"[675446]{Word("LoveIntimateRewardView_100", $"[4e321e]{Intimacy}[-]")}[-]";
        icon1.SpriteName = RoleMode.Instance.GetPlayerHeadSpriteName(Me.job);
        name1.Text = Verbatim(Me.Name);
        icon2.SpriteName = RoleMode.Instance.GetPlayerHeadSpriteName(LoveMode.Lover?.job ?? 0);
        name2.Text = isSingle ? "" : Verbatim(Me.loveName);
        icon2.Grey = isSingle;
        foreach (var part in (ReadOnlySpan<SceneObject>)[qinmidu.Object, time.Object, btn_ordermarry.Object]) part.SetActive(!isSingle);
        btn_propose.Object.SetActive(isSingle);
        btn_seek.Object.SetActive(isSingle && GameConfig.isFuncOpen(UIGuideConst.UI_MARRYSEEKVIEW));
        UpdateJiangli();
    }

    private static void SetRewardItem(ListRow row, SysLoveRewardVo reward)
    {
        var (love, slot) = (LoveMode.Instance, row.Get<ItemContainer>("item"));
        var isDue = love.IsDue(reward, Intimacy);
        var isTaken = love.getRewardGetStatus(reward, Intimacy) == LoveMode.GetStatus.geted;
        row.Text("value", Word("LoveCourseView_300", reward.intimate));
        row.Text("desc", reward.desc);
        slot.setTipsActive(!isDue);
        if (LoveMode.GoodsOf(reward) is [> 0 and var id, var count, ..]) slot.Show(id, count); else ShowSign(slot, reward.type);
        slot.IsGray = row.Get<Sprite>("item/sign").Grey = isTaken;
        slot.Object.GetOrAdd<ButtonEffect>().Set(isDue, new(Glow, Name: "r_effect"));
        slot.onClick = isDue ? _ => LoveControl.Instance.RequestGetLoveReward((byte)reward.id) : null;
        row.Show("get", isTaken);
        row.Show("Sprite/Label", !isTaken);
        row.Text("Sprite/Label", isDue ? ColorConst.GreenText(Word("LoveCourseView.Due")) : $"{Intimacy}/{reward.intimate}");
    }

    /// <summary>For a reward that is no item.</summary>
    private static void ShowSign(ItemContainer slot, byte type)
    {
        slot.Clear();
        slot.Object.Get<Sprite>("sign")!.SpriteName = type switch { LoveMode.RewardMount => "menu_btn_mount", LoveMode.RewardCall => "icon_zh", _ => "icon_hunyan_1" };
    }

    private static void ShowClaimed(byte id)
    {
        if (BaseDataMgr.instance.Find<SysLoveRewardVo>(id) is { reward: [_, ..] } rung) CommonNewItemsAlertView.Instance.Show(Rewards.Of([LoveMode.GoodsOf(rung)]));
    }
}
