namespace com.game.module.Love;

/// <summary>The door of the dungeon for two, a page of the window of married life: the next foe, the score so far, and the time that is left.</summary>
[InTemplate(MarryLifeView.Template, "right/copy")]
public sealed partial class LoveCopyView : BaseView<LoveCopyView>
{
    [Child("dogItem/lvl")] private Label monsterLevel;
    [Child("dogItem/name")] private Label monsterName;
    [Child("dogItem/head")] private Sprite monsterHead;
    [Child("loveItem/fight/fight")] private Label loverPower;
    [Child("loveItem/name")] private Label loverName;
    [Child("loveItem/head/head")] private SceneObject loverHead;
    [Child("meItem/fight/fight")] private Label myPower;
    [Child("meItem/name")] private Label myName;
    [Child("meItem/head")] private SceneObject myHead;
    [Child("downtime/label")] private Label timeLeft;
    [Child("infoGrid/total/label")] private Label score;
    [Child("infoGrid/times/label")] private Label wave;
    [Child("infoGrid/max/label")] private Label waveMax;
    [Child] private Button btn_rank, btn_pre, btn_go;
    [Child] private RewardStrip rewardGrid;

    private int copyDownTime;

    public override ViewLayer layerType => ViewLayer.NoneLayer;

    public LoveLoveDungeonInfoMsg_77_33? copyInfo => LoveMode.Instance.copyInfo;
    public List<PLoveDungeonRank> rankList => LoveMode.Instance.rankList;

    private static List<SysLoveFightRewardVo> rewardList => BaseDataMgr.instance.GetDataListByType<SysLoveFightRewardVo>();

    protected override void Init()
    {
        btn_go.onClick = _ => OnEnter();
        InitWindows();
    }

    public override void RegisterUpdateHandler() => WhileOpen.Listen(LoveMode.Instance, StartClock, LoveMode.UPDATE_COPY_INFO);

    protected override void HandleAfterOpenView() => StartClock();

    private static void Enter() => MapMode.LeaveFor(LoveControl.Instance.EnterLoveEnterLoveDungeon);

    private static string Duration(int seconds, string minutesKey, string restKey, string secondsKey) =>
        seconds > 60 ? $"{seconds / 60}{Word(minutesKey)}{seconds % 60}{Word(restKey)}" : $"{seconds}{Word(secondsKey)}";

    protected override void Fill()
    {
        if (copyInfo is not { } info) return;
        ShowFoe(info.wave);
        ShowCouple();
        score.Text = $"{info.score}";
        wave.Text = $"{info.wave}";
        waveMax.Text = $"{info.waveMax}";
        rewardGrid.Show((rewardList.Find(prize => prize.point <= info.score) ?? rewardList[^1]).reward);
        if (wait.ActiveSelf) ShowWaitingRoom(); // the partner may have come
    }

    /// <summary>The time left is that of the moment when it was told.</summary>
    private void StartClock()
    {
        if (copyInfo is not { } info) return;
        copyDownTime = info.time;
        timeLeft.Text = info.state == LoveMode.CopyWaits
            ? Word("LoveCopyView_1100")
            : Duration(copyDownTime, "LoveCopyView_1200", "LoveCopyView_1300", "LoveCopyView_1400");
        WhileOpen.Every(1, CountDown);
    }

    private void CountDown()
    {
        if (copyDownTime > 0 && copyInfo?.state == LoveMode.CopyRuns)
            timeLeft.Text = Duration(--copyDownTime, "LoveCopyView_500", "LoveCopyView_600", "LoveCopyView_700");
    }

    private void ShowFoe(uint reached)
    {
        var tables = BaseDataMgr.instance;
        if ((tables.Find<SysLoveFightVo>(reached + 1) ?? tables.Find<SysLoveFightVo>(reached)) is not { } next
            || tables.getSysMonsterVo(next.monster) is not { } foe) return;
        monsterLevel.Text = $"LV.{foe.lvl}";
        monsterName.Text = foe.name;
        monsterHead.Atlas = AtlasManager.Instance.GetAtlas("MonsterHeadAtlas");
        monsterHead.SpriteName = $"{foe.icon}";
    }

    private void ShowCouple()
    {
        var lover = Me.IsSingleDog ? null : LoveMode.Lover;
        myName.Text = Verbatim(Me.Name);
        myPower.Text = $"{Me.fightPoint}";
        loverPower.Text = $"{lover?.fightpoint}";
        loverName.Text = Me.IsSingleDog ? Word("LoveMode_100") : Verbatim(Me.loveName);
        ShowHeads(myHead, loverHead, lover);
    }

    private static void ShowHeads(SceneObject own, SceneObject other, PRelationInfo? lover)
    {
        HeadSpriteIcon.On(own).SetInfo(Me.Id, Me.job, Me.custom_icon);
        other.SetActive(lover != null);
        if (lover != null) HeadSpriteIcon.On(other).SetInfo(lover.roleId, lover.job, lover.customIcon);
    }

    private void OnEnter()
    {
        if (Me.IsSingleDog) MessageManager.Show(Word("LoveCopyView_100"));
        else if (copyInfo?.state == LoveMode.CopyRuns && copyDownTime < 1) MessageManager.Show(Word("LoveCopyView_300"));
        else if (copyInfo?.state == LoveMode.CopyWaits) ShowWaitingRoom();
        else if (copyInfo != null) Enter();
    }
}
