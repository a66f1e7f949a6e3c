namespace com.game.module.DailyDungeon;

/// <summary>The experience dungeon's page of the dungeon window: its levels, to be entered alone or with a team.</summary>
[InTemplate(CopyMainView.Template, "DailyDungeonEnterExpView")]
public sealed partial class DailyDungeonEnterView : BaseView<DailyDungeonEnterView>
{
    private const int LevelsAFrame = 3;
    private static readonly string[] iconUrl = ["fb_putong", "fb_jingying", "fb_kunnan"];

    [Child] private Button btnsingle, btnmore, btnauto, rule;
    [Child] private Label title, times, goodsnum;
    [Child("ScrollView/Grid")] private RowList levels;
    [Child] private ItemContainer item;

    private int id;
    private SysMapVo? chosen;

    public override int panelID => id;

    /// <summary>0 until a level is chosen.</summary>
    public uint MapId => chosen?.unikey ?? 0;

    private IEnumerable<SysMapVo> Maps => DailyDungeonMode.RowOf(id).map_id.Select(BaseDataMgr.instance.GetMapVo).OfType<SysMapVo>();
    private uint Kind => (uint)DailyDungeonMode.Instance.GetMapSubType(id);

    public void Open(int panelId)
    {
        id = panelId;
        base.OpenView();
    }

    /// <summary>Without an id it would not know its dungeon.</summary>
    public override void OpenView() { }

    protected override void Init()
    {
        rule.onClick = _ => RulesView.instance.ShowWindow(id);
        OnLevel(btnsingle, EnterAlone);
        OnLevel(btnmore, TeamEntry.FindTeam);
        OnLevel(btnauto, static map => MapMode.LeaveFor(() => TeamEntry.MatchAlone(map.unikey)));
        item.Show(GoodsConst.EXP_GOODS_ID);

        void OnLevel(Button button, Action<SysMapVo> enter) => button.onClick = _ =>
        {
            if (chosen != null) enter(chosen);
        };
    }

    protected override void AskServer() => DailyDungeonControl.Instance.GetInfo(Kind);

    protected override void HandleAfterOpenView()
    {
        WhileOpen.Listen<DailyDungeonInfoVo>(DailyDungeonMode.Instance, DailyDungeonMode.UPDATE_INFO, ShowEntries);
        TeamEntry.FollowMatching(WhileOpen);
        title.Text = BaseDataMgr.instance.GetDataById<SysGuideLimitVo>((uint)id)?.name ?? "";
        if (Maps.FirstOrDefault() is { } first) Choose(0, first);
    }

    private void ShowLevel(ListRow row, SysMapVo map)
    {
        var isReached = MeVo.instance.Level >= map.lvl;
        var level = Word("DailyDungeonEnterView_100", VoUtils.GetLevelString((uint)map.lvl, false).First);
        row.Text("lvl", isReached ? ColorConst.Color1Text(level) : $"[FF0001]{level}[-]");
        row.Text("normal/name", map.name);
        row.Text("desc", map.desc);
        row.Icon("background", iconUrl[Math.Min(row.Index / LevelsAFrame, iconUrl.Length - 1)] + (isReached ? 1 : 2));
        row.OnClick(() => Choose(row.Index, map));
    }

    private void Choose(int index, SysMapVo map)
    {
        if (MeVo.instance.Level < map.lvl) MessageManager.Show(Word("DailyDungeonEnterView_200"));
        else
        {
            chosen = map;
            levels.Selected = index;
        }
    }

    private void ShowEntries(DailyDungeonInfoVo info)
    {
        if (info.type == Kind) times.Text = Word("DailyDungeonEnterView_500", info.remain);
    }

    protected override void Fill()
    {
        levels.Show(Maps, ShowLevel);
        levels.ScrollToStartIfNew();
        goodsnum.Text = id switch
        {
            UIGuideConst.UI_DAILY_DUNGEON_EXP => Word("DailyDungeonEnterView_600", GoodsMode.Instance.getGoodsCountInBag(GoodsConst.TREASURE_MAP_EXP)),
            UIGuideConst.UI_DAILY_DUNGEON_GOLD => Word("DailyDungeonEnterView_700", GoodsMode.Instance.getGoodsCountInBag(GoodsConst.TREASURE_MAP_GOLD)),
            _ => "",
        };
    }

    private void EnterAlone(SysMapVo map)
    {
        if (!TeamMode.Instance.HasTeam) MapMode.LeaveFor(Enter);
        else WhileOpen.Ask(Word("DailyDungeonEnterView_1100"), QuitAndEnter);

        void QuitAndEnter()
        {
            TeamControl.Instance.QuitTeam();
            MapMode.LeaveFor(Enter);
        }

        void Enter()
        {
            TeamControl.Instance.IntoMap(map.unikey);
            DailyDungeonControl.Instance.GetInfo((uint)map.subtype);
        }
    }
}
