using static com.game.module.marry.MarryWords;

namespace com.game.module.marry;

/// <summary>What the screen shows at a wedding: its time, state, gold and heat, and the fireworks and sweets that raise the heat.</summary>
[InMain(MainPart.Wedding), InTemplate(MainView.Template, "marry")]
public sealed partial class MarryMainUI : BaseView<MarryMainUI>
{
    private const uint Sparklers = 400193, Rockets = 400194;
    private const int SecondsToLeave = 3;

    [Child("container/panel")] private SceneObject panel;
    [Child("container/btnLeft")] private Button btnLeft;
    [Child("container/panel/btn_Marry")] private Toggle tab_Marry;
    [Child("container/panel/btn_Desc")] private Toggle tab_Desc;
    [Child("container/panel/team")] private SceneObject Marry;
    [Child("container/panel/fireworks")] private SceneObject Desc;
    [Child("container/panel/team/wedding")] private Label marryStare;
    [Child("container/panel/team/gold")] private Label marryGold;
    [Child("container/panel/team/joyful")] private Label hotStare;
    [Child("container/panel/team/hot/num")] private Label HotNum;
    [Child("container/panel/team/hot/sli_lvl")] private ProgressBar HotSli;
    [Child("container/panel/team/btn_fireworks")] private Button btn_fireworks;
    [Child("container/panel/team/btn_sprinkle")] private Button btn_sprinkle;
    [Child("container/panel/team/btn_candy")] private Button btn_candy;
    [Child("topright/btn_wedding")] private Button btn_wedding;
    [Child("topright/btn_wedding/times")] private Label labWedding;
    [Child("topright/btn_zanting")] private Button btn_leave;
    [Child("topright/time")] private Label labTime;
    [Child("quitTime")] private Label labQuitTime;

    /// <summary>The two kinds, in the order of the server's offers.</summary>
    private FireworksButton[] fireworks = [];

    private LeaveCountdown leaving = null!;
    private double nextSprinkleTime;
    private bool isOpen = true;

    public override ViewLayer layerType => ViewLayer.NoneLayer;

    private static MarryMode Mode => MarryMode.Instance;

    public override void RegisterUpdateHandler()
    {
        WhileOpen.Listen(Mode, ShowOffers, MarryMode.UPDATE_FIREWORKSINFO);
        WhileOpen.Listen<MarryUseFireworksMsg_61_32>(Mode, MarryMode.UPDATE_FIREWORKS, ShowUsed);
    }

    public void UpdateWeeding()
    {
        btn_wedding.Object.SetActive(Mode.IsOwnWedding);
        var (state, caption) = Mode.WeddingState switch
        {
            MarryMode.WeddingState_Ready => ("MarryMainUI_1800", null),
            MarryMode.WeddingState_Start => ("MarryMainUI_1700", "MarryMainUI_1100"),
            MarryMode.WeddingState_Starting => ("MarryMainUI_1900", "MarryMainUI_1200"),
            MarryMode.WeddingState_End => ("MarryMainUI_2000", null),
            _ => default((string?, string?)),
        };
        if (state != null) marryStare.Text = Word(state);
        if (caption != null) labWedding.Text = Word(caption);
    }

    public void OnSprinkle(SceneObject? go)
    {
        if (Mode.MarryCandyPriceInfoMsg is not { } candy) MessageManager.Show(Word("MarryMainUI_700"));
        else if (candy.useTimes >= candy.totalTimes) Ask(Word("MarryMainUI_800"), null);
        else if (Clock.RealTime >= nextSprinkleTime)
            Ask(Word("MarryMainUI_900", Price(candy.price, "MarryMainUI_1000"), candy.totalTimes - candy.useTimes), Sprinkle);

        void Sprinkle()
        {
            nextSprinkleTime = Clock.RealTime + 1;
            MarryControl.Instance.SprinkleCandy();
        }
    }

    protected override void Init()
    {
        fireworks =
        [
            new(btn_fireworks, Sparklers, "MarryMainUI_500", static () => MarryControl.Instance.UseFireworks(1)),
            new(btn_sprinkle, Rockets, "MarryMainUI_1400", static () => MarryControl.Instance.UseFireworks(2)),
        ];
        leaving = new(labQuitTime, 0, static seconds => $"{seconds}{Word("MarryMainUI_200")}");
        btn_leave.onClick = static _ => Ask(Word("MarryMainUI_100"), LeaveCountdown.Leave);
        btn_wedding.onClick = static _ => MarryInviteView.Instance.OpenView();
        btn_candy.onClick = OnSprinkle;
        btnLeft.onClick = _ => FunctionMenuSwitch(panel, ref isOpen, btnLeft.Object);
        tab_Marry.OnChange.Add(OnChangeTips);
        tab_Desc.OnChange.Add(OnChangeTips);
    }

    protected override void HandleAfterOpenView()
    {
        leaving.Reset(SecondsToLeave);
        gameObject!.SetActive(MapParser.Instance.IsMarryMap);
        if (!gameObject.ActiveSelf) return;
        ShowOffers();
        WhileOpen.Every(1, Tick, first: 0);
    }

    protected override void Fill()
    {
        marryGold.Text = $"{Mode.Gold}";
        ShowHeat(Mode.hot);
        UpdateWeeding();
    }

    protected override void HandleBeforeCloseView() => Array.ForEach(fireworks, static button => button.Forget());

    private void ShowUsed(MarryUseFireworksMsg_61_32 used)
    {
        var kind = used.type == 1 ? 0 : 1;
        if (Mode.MarryFireworksInfoMsg?.list.ElementAtOrDefault(kind) is { } offer) fireworks[kind].Show(offer.totalTimes - used.count, used.price);
    }

    private void OnChangeTips()
    {
        if (!tab_Marry.Value && !tab_Desc.Value) return;
        Marry.SetActive(tab_Marry.Value);
        Desc.SetActive(!tab_Marry.Value);
    }

    private void ShowOffers()
    {
        foreach (var (button, offer) in fireworks.Zip(Mode.MarryFireworksInfoMsg?.list ?? [])) button.Show(offer);
    }

    private void ShowHeat(uint heat)
    {
        if (Mode.MarryHotVO is not [.., var last]) return;
        var goal = (Mode.MarryHotVO.Find(tier => tier.hot > heat) ?? last).hot;
        HotNum.Text = $"{heat}/{goal}";
        HotSli.Value = heat >= goal ? 1 : (float)heat / goal;
    }

    private void Tick()
    {
        labTime.Text = TimeUtil.GetTimeMmss(Deadline.At(MapMode.EndTimestamp).SecondsLeft);
        if (Mode.WeddingState == MarryMode.WeddingState_End) leaving.Tick();
        if (Mode.HotTime == 0) return;
        if (Deadline.At(Mode.HotTime).SecondsLeft < 1) Mode.HotTime = 0;
        hotStare.Text = Word(Mode.HotTime == 0 ? "MarryMainUI_1500" : "MarryMainUI_1600");
    }
}
