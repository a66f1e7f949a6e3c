namespace com.game.module.MarrySeek;

/// <summary>The board, as a page of the marriage window: everybody's notices, those that the player follows, and the player's admirers.</summary>
[InTemplate(MarryLifeView.Template, "right/MarrySeek")]
public sealed partial class MarrySeekView : BaseView<MarrySeekView>
{
    [Child("tabs/tab_Hall")] private Toggle tab_Hall;
    [Child("tabs/tab_Attention")] private Toggle tab_Attention;
    [Child("tabs/tab_Fans")] private Toggle tab_Fans;
    [Child] private SceneObject Hall;
    [Child] private SceneObject Attention;
    [Child] private SceneObject Fans;
    [Child("Hall/grid")] private RowList Hallitems;
    [Child("Hall/btn_change")] private Button btn_change;
    [Child("Hall/btn_zhenghun")] private Button btn_ZhengHun;
    [Child("Fans/btn_all")] private Button btn_all;

    private TabHost tabs = null!;
    private PagedNotices followed = null!, admirers = null!;

    public override ViewLayer layerType => ViewLayer.NoneLayer;
    public override int panelID => UIGuideConst.UI_MARRYSEEKVIEW;

    private static MarrySeekMode Mode => MarrySeekMode.Instance;
    private static MarrySeekControl Control => MarrySeekControl.Instance;

    public override void RegisterUpdateHandler()
    {
        WhileOpen.Listen<MarriageSeekingMyFollowMsg_123_8>(Mode, MarrySeekMode.UPDATE_MYFOLLOW, page => followed.Show(page.page, page.pageSum, page.list, ShowFollowed));
        WhileOpen.Listen<MarriageSeekingMyHeartbeatMsg_123_5>(Mode, MarrySeekMode.UPDATE_MYHEART, page => admirers.Show(page.page, page.pageSum, page.list, ShowFan));
        WhileOpen.Listen(Mode, () => hasCalled = false, MarrySeekMode.UPDATE_INFO);
        WhileOpen.Listen(Mode, HearOfFan, MarrySeekMode.UPDATE_HEARTBEATTIPS);
        WhileOpen.Listen(FlowerMode.Instance, AskAgain, FlowerMode.UPDATE_CODE_3);
    }

    public void OnZhengHun(SceneObject? go)
    {
        if (Mode.TransMitting) Control.AskToWithdraw("MarrySeekView_600"); else MarrySeekIssueView.Instance.OpenView();
    }

    protected override void Init()
    {
        followed = new(Attention, static page => Control.MyFollow(page));
        admirers = new(Fans, static page => Control.MyHeart(page));
        tabs = new(WhileOpen, null,
            new(tab_Hall, TabPage.Of(Hall, Begin)),
            new(tab_Attention, TabPage.Of(Attention, Begin)),
            new(tab_Fans, TabPage.Of(Fans, OpenFans)) { Dot = static () => Mode.HasNewFans });
        btn_ZhengHun.onClick = OnZhengHun;
        btn_flower.onClick = OnFlower;
        btn_focus.onClick = OnFocus;
        btn_change.onClick = static _ => Control.GetInfo();
        btn_all.onClick = static _ => MarrySeekMemberView.Instance.OpenView();
    }

    protected override void HandleAfterOpenView() => tabs.Show(tabs.Current);

    protected override void Fill()
    {
        btn_ZhengHun.label!.Text = Word(Mode.TransMitting ? "MarrySeekView_800" : "MarrySeekView_700");
        ownButton = null;
        Hallitems.Show(Mode.IsRead ? Mode.SeekingInfo.Take(PagedNotices.Room) : null, ShowInHall);
        ShowCooldown();
    }

    private static void Talk(ulong id)
    {
        MarryLifeView.Instance.CloseView();
        ChatMode.Instance.TalkTo(id);
    }

    private static void ShowPerson(ListRow row, ulong id, string name, byte job, string photo, uint charm)
    {
        row.Text("name", Verbatim(name));
        row.Text("charm", charm);
        row.Get<HeadSpriteIcon>("head").SetInfo(id, job, photo);
        row.OnClick("head", () => OtherInfoView.Instance.OpenView(id));
    }

    private static void ShowNotice(ListRow row, PMarriageSeekingInfo notice)
    {
        ShowPerson(row, notice.id, notice.name, notice.job, notice.customIcon, notice.charm);
        row.Text("desc", Verbatim(notice.note));
        row.Text("sentiment", notice.hot);
        row.OnClick("btn_flower", () => FlowerView.Instance.OpenView(notice.id));
    }

    private static void ShowFollowed(ListRow row, PMarriageSeekingInfo notice)
    {
        ShowNotice(row, notice);
        row.OnClick("btn_ok", () => Talk(notice.id));
    }

    private static void ShowFan(ListRow row, PMarriageSeekingHeartbeat fan)
    {
        ShowPerson(row, fan.id, fan.name, fan.job, fan.customIcon, fan.charm);
        row.OnClick("btn_ok", () => Talk(fan.id));
        row.OnClick("btn_flower", () => Control.AskToChoose("MarrySeekView_1400", fan));
    }

    private void ShowInHall(ListRow row, PMarriageSeekingInfo notice)
    {
        ShowNotice(row, notice);
        var (button, isOwn) = (row.Get<Button>("btn_ok"), notice.id == MeVo.instance.Id);
        row.Show("btn_flower", !isOwn);
        if (isOwn)
        {
            ownButton = button;
            button.onClick = _ => CallOut(ChatView.FilterContent(notice.note), "MarrySeekView_1000");
            return;
        }
        button.isEnabled = notice.isHeartbeat == 0;
        button.label!.Text = Word(notice.isHeartbeat == 0 ? "MarrySeekView_1200" : "MarrySeekView_1300");
        button.onClick = _ => MarryWords.Ask(Word("MarrySeekView_1100"), () => Control.Heartbeat(notice.id));
    }

    /// <summary>Each tab begins at its first page.</summary>
    private void Begin()
    {
        followed.Restart();
        admirers.Restart();
        WhileOpen.AskServer(AskAgain);
    }

    private void OpenFans()
    {
        Begin();
        NoticeFans();
    }

    private void NoticeFans()
    {
        if (tab_Fans.Value) Mode.HasNewFans = false;
        tabs.RefreshDots();
    }

    private void HearOfFan()
    {
        NoticeFans();
        if (tab_Fans.Value) AskAgain();
    }

    private void AskAgain()
    {
        if (tab_Hall.Value) Control.GetInfo(); else (tab_Fans.Value ? admirers : followed).Turn(0);
    }
}
