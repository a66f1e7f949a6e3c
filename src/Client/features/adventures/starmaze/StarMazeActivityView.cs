namespace com.game.module.StarMaze;

/// <summary>Where the maze can be entered, and for how long. It shows when the server has answered.</summary>
public sealed partial class StarMazeActivityView : WindowView<StarMazeActivityView>
{
    [Child] private Label lab_countDown;
    [Child("panel/grid")] private RowList itemList;

    public override string url => "UI/StarMazeActivity/StarMazeActivityView.assetbundle";
    public override int panelID => UIGuideConst.UI_STAR_MAZE_CHALLENGE_MMO;

    protected override void HandleAfterOpenView()
    {
        WhileOpen.Listen<StarMazeActivityInfoMsg_74_8>(StarMazeMode.Instance, StarMazeMode.MazeInfoListUpdate, ShowEntrances);
        gameObject!.SetActive(false);
    }

    protected override void AskServer() => StarMazeControl.Instance.GetMazeInfo();

    private void ShowEntrances(StarMazeActivityInfoMsg_74_8 info)
    {
        gameObject!.SetActive(true);
        itemList.Show(info.list, static (StarMazeItem row, PStarMazeInfo entrance) => row.setInfo(entrance));
        WhileOpen.CountDown(lab_countDown, Deadline.In(info.remainTime, ClockKind.Real), static left => left < 1 ? "" : TimeUtil.GetTimeHhmmss2(left));
    }
}

/// <summary>One who keeps an entrance, to be walked or flown to.</summary>
public sealed class StarMazeItem : ListRow
{
    private const uint Passed = 2;
    private const float BetweenFlights = 2;

    private double _btnClickLastTime = -BetweenFlights;

    public void setInfo(PStarMazeInfo vo)
    {
        Stripe();
        Text("lab_name", BaseDataMgr.instance.Find<SysNpcVo>(vo.npcid)?.name);
        Text("lab_lv", $"{vo.curNum}/{vo.maxNum}");
        Text("lab_map", $"[u]{BaseDataMgr.instance.Find<SysMapVo>(vo.mapid)?.name}[-]");
        SetState(vo.isPass ? Passed : 0);
        Get<RewardStrip>("gr_items").Show(Rewards.OfIds(vo.reward));
        OnClick("lab_map", () => Walk(vo));
        OnClick("fly", () => Fly(vo));
    }

    public void SetState(uint state) => Show("sp_dead", state == Passed);

    private static void Walk(PStarMazeInfo to)
    {
        AutoRoad.moveTo(new RunPathVo(to.mapid, to.x, to.y, $"{to.id}", RunPathVo.TYPE_TZ_NPC));
        CloseLists();
    }

    private void Fly(PStarMazeInfo to)
    {
        if (Clock.Time - _btnClickLastTime < BetweenFlights) return;
        AutoRoad.LeaveFor(to.mapid, () =>
        {
            _btnClickLastTime = Clock.Time;
            if (!MeVo.instance.CheckTeamFollowState(true)) MapControl.Instance.FlyToMap(to.mapid, to.x, to.y, needRandom: true, () => Walk(to));
            CloseLists();
        });
    }

    private static void CloseLists()
    {
        ExperienceView.Existing?.CloseView();
        StarMazeActivityView.Existing?.CloseView();
    }
}
