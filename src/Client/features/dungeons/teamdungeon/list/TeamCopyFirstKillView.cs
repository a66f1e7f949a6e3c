namespace com.game.module.TeamDungeon;

/// <summary>Who has cleared a dungeon first; until somebody has, what they will get.</summary>
public sealed partial class TeamCopyFirstKillView : WindowView<TeamCopyFirstKillView>
{
    private const int Places = 3;

    [Child("title")] private Label labTitle;
    [Child("has/killtime")] private Label labTime;
    [Child("has/killers")] private RowList kills;
    [Child("none/rewards")] private RewardStrip rewards;
    [Child] private SceneObject has, none, mask;
    [Child] private Button btn_close;

    private TeamDungeonFirstKillerMsg_49_11 message = new();

    public override string url => "UI/TeamCopy/TeamCopyFirstKillView.assetbundle";
    public override ViewType viewType => ViewType.CityView;

    public void OpenView(TeamDungeonFirstKillerMsg_49_11 msg)
    {
        message = msg;
        OpenView();
    }

    protected override void Init() => btn_close.onClick = mask.GetOrAdd<UIWidgetContainer>().onClick = _ => CloseView();

    protected override void HandleAfterOpenView()
    {
        labTitle.Text = BaseDataMgr.instance.GetMapVo(message.mapId)?.name ?? "";
        has.SetActive(message.killerList.Count > 0);
        none.SetActive(!has.ActiveSelf);
        if (has.ActiveSelf) ShowKillers(); else ShowReward();
    }

    private void ShowKillers()
    {
        labTime.Text = Word("TeamCopyFirstKillView_100") + TimeUtil.GetTimeYyyymmdd2(message.unixtime);
        kills.Show(message.killerList.OrderByDescending(static killer => killer.fight).Take(Places), static (row, killer) =>
        {
            row.Icon("juese/head", RoleMode.Instance.GetPlayerHeadSpriteName(killer.job));
            row.Text("juese/level", VoUtils.GetLevelString(killer.lvl, false).First);
            row.Text("name", Verbatim(killer.name));
            row.Text("fight", Word("TeamCopyFirstKillView_200") + killer.fight);
        });
    }

    private void ShowReward()
    {
        var byJob = BaseDataMgr.instance.GetDataById<SysTeamDungeonVo>(message.mapId)?.first_reward ?? "";
        rewards.Show(StringUtils.GetArrayStringToInt(Rewards.ForJob(byJob.Split("]],[["))).Chunk(2).Where(static pair => pair.Length == 2).Take(Places));
    }
}
