namespace com.game.module.BraveDuel;

/// <summary>The brave duel's lobby: what is left of the player, the streak, and the items that mend.</summary>
[Guide(UIGuideConst.UI_BRAVE_DUEL)]
public sealed partial class BraveDuelView : WindowView<BraveDuelView>
{
    private static readonly uint[] ritems = [400046, 400047, 400048];

    [Child] private Button btn_close, btn_start, btn_reward, btn_toplist, btn_reset;
    [Child] private Label pos, curWin, bastWin, curScore, allScore;
    [Child("touxiang/name")] private Label myName;
    [Child("touxiang/icon_touxiang")] private Sprite myHead;
    [Child("touxiang/reborn/reborn")] private Label myRebirths;
    [Child("touxiang/reborn/lv")] private Label myLevel;
    [Child("touxiang/sld_hp")] private ProgressBar hpSlider;
    [Child("touxiang/sld_mp")] private ProgressBar mpSlider;
    [Child("touxiang/sld_hp/hp")] private Label hpLabel;
    [Child("touxiang/sld_mp/hp")] private Label mpLabel;
    [Child] private ProgressBar slider;
    [Child("slider/{0}", 3)] private ItemContainer[] itContainers;
    [Child("auto")] private Toggle Auto;
    [Child] private MatchFound matchOk;
    [Child] private SceneObject tips;

    private readonly Dictionary<uint, BraveDuelItem> items = [];

    public override string url => "UI/BraveDuel/BraveDuelView.assetbundle";
    public override ViewType viewType => ViewType.CityView;
    public override int panelID => UIGuideConst.UI_BRAVE_DUEL;
    public override bool IsCloseCantrol => false;

    private static BraveDuelMode Mode => BraveDuelMode.Instance;
    private static BraveDuelControl Control => BraveDuelControl.Instance;

    public override void RegisterUpdateHandler()
    {
        WhileOpen.Listen(Mode, Hear);
        WhileOpen.Listen(MapMode.Instance, matchOk.Hide, MapMode.CHANGE_MAP);
    }

    public override void OnReConnect() => CloseView();

    protected override void Init()
    {
        btn_close.onClick = _ =>
        {
            Mode.AutoMatchNext = false;
            CloseView();
        };
        btn_start.onClick = _ => MapMode.LeaveFor(Match);
        btn_reward.onClick = static _ => BraveDuelRewardView.Instance.OpenView();
        btn_toplist.onClick = static _ => BraveDuelRankView.Instance.OpenView();
        btn_reset.onClick = _ => WhileOpen.Ask(Word("BraveDuelView_100"), Control.CallReset);
        Auto.Value = Mode.AutoFight;
        Auto.OnChange.Add(ChangeAuto);
        var tip = new BItemTips(tips);
        foreach (var (i, item) in BaseDataMgr.instance.GetDataListByType<SysBraveDuelItemVo>().Index()) items[item.id] = new(FindChild($"item/{i}")!, item, tip);
    }

    protected override void AskServer() => Control.GetBraveDuelInfo();

    protected override void HandleAfterOpenView()
    {
        foreach (var (slot, prize) in itContainers.Zip(ritems)) slot.Show(prize, 1);
        ShowDoor();
        WhileOpen.Every(1, ShowDoor);
    }

    protected override void Fill()
    {
        var me = MeVo.instance;
        myName.Text = Verbatim(me.Name);
        myHead.SpriteName = RoleMode.Instance.GetPlayerHeadSpriteName(me.job);
        RoleRebornControl.setLvlView(me.Level, myRebirths, myLevel);
        myRebirths.Object.SetActive(myRebirths.Text != "");
        ShowInfo();
    }

    private void Hear(object sender, int code, object? param)
    {
        switch (code)
        {
            case BraveDuelMode.UPDATE_MATCH_OK when param is BraveDuelMatchResultMsg_111_6 match: matchOk.Show(match.job, match.name); break;
            case BraveDuelMode.UPDATE_TIME when !Mode.isStart:
                MatchingView.Existing?.CloseView();
                matchOk.Hide();
                break;
        }
    }

    private void ShowDoor()
    {
        btn_start.isEnabled = Mode.isStart;
        btn_start.label!.Text = Word(Mode.isStart ? "Duel.Start" : "Duel.Closed");
    }

    private void ShowInfo()
    {
        if (Mode.braveDuelInfo is not { } info) return;
        pos.Text = Word("BraveDuelView_200", info.section);
        curWin.Text = $"{info.win}";
        curScore.Text = $"{info.score}";
        bastWin.Text = $"{info.winMax}";
        allScore.Text = $"{info.scoreSum}";
        hpSlider.Value = Share(info.hp, MeVo.instance.Hp);
        hpLabel.Text = $"{info.hp}";
        mpSlider.Value = Share(info.mp, MeVo.instance.Mp);
        mpLabel.Text = $"{info.mp}";
        slider.Value = Share(info.win, BraveDuelMode.LongestStreak);
        foreach (var (i, slot) in itContainers.Index()) slot.IsGray = info.win < (i + 1) * BraveDuelMode.WinsAPrize;
        foreach (var (id, item) in items) item.SetUseNum(Mode.UsesOf(id));

        static float Share(float part, float whole) => whole > 0 ? part / whole : 0;
    }

    private void Match()
    {
        matchOk.Hide();
        Control.ApplyMatch(true);
    }

    /// <summary>It may spend diamonds, so ticking it asks first.</summary>
    private void ChangeAuto()
    {
        if (!Auto.Value) Mode.AutoFight = false;
        else if (!Mode.AutoFight)
            WhileOpen.Choose(Word("BraveDuelView_300"), static () => Mode.AutoFight = true, "", () => Auto.Value = false, tick: ConfirmCommands.BRAVEDUEL_AUTO);
    }
}
