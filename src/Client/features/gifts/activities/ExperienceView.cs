using static com.game.consts.UIGuideConst;

namespace com.game.module.Activities;

/// <summary>The tab on which the window opens. XSHD and Award have none of their own, and get the first.</summary>
public enum ExperienceViewType { RCHD, XSHD, JJKQ, Week, WILDBOSS, FINDBACK, Award, Stone }

/// <summary>The window of the day's activities, with the calendar, find-back and the god stone as further tabs.</summary>
public sealed partial class ExperienceView : WindowView<ExperienceView>
{
    public const string Template = "UI/Experience/ExperienceView.assetbundle";

    [Child] private Button btn_close;
    [Child] private Label title;
    [Child("tabs")] private Grid tabGrid;
    [Child("tabs/togRCHD")] private Toggle togRCHD;
    [Child("tabs/togJJKQ")] private Toggle togJJKQ;
    [Child("tabs/togWeek")] private Toggle togWeek;
    [Child("tabs/togWildBoss")] private Toggle togWildBoss;
    [Child("tabs/togFindBack")] private Toggle togFindBack;
    [Child("tabs/togGodStone")] private Toggle togGodStone;
    [Child] private SceneObject daily;
    [Child] private SceneObject coming;
    [Child] private SceneObject week;
    [Child] private SceneObject wildboss;
    [Child] private SceneObject findback;
    [Child] private SceneObject godstone;
    [Child("wildboss/stage")] private ModelStage bossStage;
    [Child("wildboss/btn_go")] private Button btn_hunt;

    private TabHost tabs = null!;
    private ExperienceViewType openViewType;

    public override string url => Template;
    public override bool IsShowMoney { get => true; set { } }
    public override ViewTraits traits => Mode.ActivitysContainIsOpen() ? ViewTraits.NotShownAgain : ViewTraits.None;

    private static ExperienceMode Mode => ExperienceMode.Instance;

    public void OpenView(ExperienceViewType type)
    {
        openViewType = type;
        OpenView();
    }

    [Guide(UI_GUIDE_EXPERIENCE), Guide(UI_GODSTONE)]
    private static void Lead(int guide, object? _) => Instance.OpenView(guide == UI_GODSTONE ? ExperienceViewType.Stone : ExperienceViewType.RCHD);

    protected override void Init()
    {
        btn_close.onClick = _ => onCloseClick();
        btn_shop.onClick = static _ => MallShopView.Instance.OpenView(MallShopView.OpenType.Conversion, StoreShopConst.StoreType.SHOPTYPE_LIVENESS);
        btn_hunt.onClick = _ => Mode.OpenExperieItem(UI_GUIDE_WILDBOSS);
        togGodStone.SetActive(GameConfig.isFuncOpen(UI_GODSTONE));
        togWildBoss.SetActive(!GameConfig.IS_BANSHU);
        InitRows();
        tabs = new TabHost(WhileOpen, title,
            new(togRCHD, TabPage.Of(daily, ShowDaily), "ExperienceView_300") { Dot = static () => Mode.IsShowTips },
            new(togJJKQ, TabPage.Of(coming, ShowList), "ExperienceView_300"),
            new(togWeek, TabPage.Of<WeekView>(week), "ExperienceView_400"),
            new(togWildBoss, TabPage.Of(wildboss, ShowWildBoss), "ExperienceView_500"),
            new(togFindBack, TabPage.Of<FindBackView>(findback), "ExperienceView_900") { Gate = UI_GUILD_FINDBACK, Dot = static () => Mode.isshowFindBackTips },
            new(togGodStone, TabPage.Of<GodStoneView>(godstone), "ExperienceView_1000") { Gate = UI_GODSTONE, Dot = static () => Mode.CanRaiseStone });
        tabGrid.Reposition();
    }

    public override void RegisterUpdateHandler()
    {
        WhileOpen.Listen(Mode, ShowChests, ExperienceMode.UPDATE_LIVENESS);
        WhileOpen.Listen(Mode, OnChestClaimed, ExperienceMode.UPDATE_REWARD);
        WhileOpen.AtEnd(nameof(MakeWay), static () =>
        {
            PanelCompanions.Requested -= MakeWay;
            PanelCompanions.Closed -= ComeBack;
        });
        PanelCompanions.Requested += MakeWay;
        PanelCompanions.Closed += ComeBack;
    }

    protected override void AskServer()
    {
        foreach (var dungeon in (ReadOnlySpan<uint>)[UI_DAILY_DUNGEON_EXP, UI_DAILY_DUNGEON_GOLD])
            if (BaseDataMgr.instance.Find<SysDailyActivityDungeonVo>(dungeon)?.map_id is [var map, ..])
                DailyDungeonControl.Instance.GetInfo((byte)BaseDataMgr.instance.GetMapVo(map)!.subtype);
        SiegeMode.Instance.RefreshActState();
        LevelingPlaceControl.Instance.requestLevelingPlace();
    }

    protected override void HandleAfterOpenView()
    {
        tabs.Show(openViewType switch
        {
            ExperienceViewType.JJKQ => togJJKQ,
            ExperienceViewType.Week => togWeek,
            ExperienceViewType.WILDBOSS => togWildBoss,
            ExperienceViewType.FINDBACK => togFindBack,
            // The main screen's button asks for the stone long before the player has one.
            ExperienceViewType.Stone when GameConfig.isFuncOpen(UI_GODSTONE) && ExperienceMode.HasLevelFor(UI_GODSTONE) => togGodStone,
            _ => togRCHD,
        });
    }

    protected override void Fill()
    {
        livenessBar.Value = Mode.CurLivenessValue / allLivenessNum;
        lab_liveness.Text = Word("ExperienceView_200", Mode.CurLivenessValue);
        lab_coin.Text = $"{MeVo.instance.livenessCoin}";
        foreach (var row in items) row.UpdateLiveness();
    }

    protected override void HandleBeforeCloseView() => ExperienceMode.OfferLoveGift();

    private static void MakeWay(IPanel panel, bool isAllowed)
    {
        if (isAllowed && Mode.OpenTheViewIsHideExperView(panel.panelID)) panel.IsShowMoney = true;
    }

    private static void ComeBack(IPanel panel) => Mode.CloseTheViewIsShowExperView(panel.panelID);

    private void ShowWildBoss()
    {
        var tables = BaseDataMgr.instance;
        if (tables.GetDataListByType<SysWildBossVo>() is [var boss, ..] && tables.Find<SysMonsterVo>((uint)boss.monster) is { } monster)
            bossStage.ShowMonster(monster.res, monster.print, new(Angle: 160));
    }

    /// <summary>The cart's offer has waited while the window opened by itself.</summary>
    private void onCloseClick()
    {
        if (GoodsLimitsShopMode.Instance.canShow && Mode.isOpenLogview)
        {
            Turns.Bring(GoodsLimitsShopView.Instance.OpenView);
            GoodsLimitsShopMode.Instance.canShow = false;
        }
        Mode.isOpenLogview = false;
        CloseView();
    }
}
