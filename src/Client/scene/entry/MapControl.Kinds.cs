using static com.game.consts.MapTypeConst;
using static com.game.consts.UIGuideConst;

namespace com.world.bases;

// What the entry does by the kind of map.
public sealed partial class MapControl
{
    private const int LeaveWeddingGuide = 996;

    private bool IsInstance => CurMapVo?.type is COPY_MAP or CROSS or MMO_COPY_MAP;

    [At(EnterScene.KindOfMap)]
    private void EnterKindOfMap()
    {
        switch (CurMapVo?.type)
        {
            case CITY_MAP: Moments.Run<EnterCity>(); break;
            case SPECIAL_MAP: EnterSpecialFight(); break;
            case WILD_BOSS_MAP: Moments.Run<EnterWild>(); break;
            case QUIZ_MAP: EnterQuiz(); break;
            case MARRY_MAP_TYPE: EnterWedding(); break;
            case GUILD_MAP_TYPE: EnterGuildHall(); break;
            case LOVE_MAP: Moments.Run<EnterLoveHome>(); break;
            case PARTY_MAP: EnterParty(); break;
            case COPY_MAP or CROSS or MMO_COPY_MAP: Moments.Run<EnterInstance>(); break;
        }
    }

    private void EnterSpecialFight()
    {
        ViewManager.CloseAllView(force: false);
        BattleView.Instance.OpenView();
        RefreshMonster();
        if (CurMapVo?.subtype == ADVENTURE_COPY) CreateAdventurer();
        if (curMapId == MAP_ID_SHEN_MO_DIAN) OpenAfterExit(UI_SHEN_MO_DIAN);
        else if (MapParser.Instance.IsJueZhanYiJi) OpenAfterExit(UI_GUIDE_ADVENTURE);
    }

    /// <summary>The feature's panel opens when the player comes back from the fight.</summary>
    private static void OpenAfterExit(int panel, object? data = null) => CopyMode.Instance.SetAfterExitCopyOpenPanel(panel, data);

    [At(Reconnecting.AfterExitPanel)]
    private static void OpenNothingAfterExit() => OpenAfterExit(0);

    // ---- where nobody fights -------------------------------------------------------------------------------------------

    private static void MakePeace()
    {
        NpcDialogView.Existing?.CloseView();
        ViewManager.CloseAllView(force: false);
        GuideView.Existing?.CloseView();
        BattleView.Existing?.CloseView();
    }

    private static void EnterParty()
    {
        MakePeace();
        MainView.Instance.OpenView();
    }

    private static void EnterQuiz()
    {
        MakePeace();
        MainView.Instance.OpenView();
        QuizFightView.Instance.OpenView();
    }

    private static void EnterGuildHall()
    {
        MakePeace();
        MainView.Instance.OpenView();
        GuildMode.Instance.GetGuildAnimalInfo();
    }

    private void EnterWedding()
    {
        MakePeace();
        HideTopBar();
        if (StoryControl.Instance.PlayEnterSceneStory(curMapId, AfterStory)) CloseMainView();
        else Begin();

        static void Begin()
        {
            MainView.Instance.OpenView();
            CopyMode.Instance.ResumeCopy();
        }

        static void AfterStory()
        {
            Begin();
            Timers.After(0, static () =>
            {
                if (MainView.Instance.quitObj is { ActiveInWorld: true }) GuideScriptManager.TriggerGuideForTest(LeaveWeddingGuide);
            });
        }
    }

    [At(EnterLoveHome.Views)]
    private static void ShowLoveHome()
    {
        MakePeace();
        LoveMainView.Instance.OpenView();
        CloseMainView();
    }

    // ---- towns and fields ----------------------------------------------------------------------------------------------

    [At(EnterWild.TransferPoints)]
    private void ShowWaysOut() => CreateMapPoint(curMapId);

    [At(EnterWild.CloseFightView)]
    private static void CloseFightView()
    {
        if (!WildBossBattleView.IsAtBoss) BattleView.Existing?.CloseView();
    }

    [At(EnterWild.Roots)]
    private static void ShowCityRoot()
    {
        ViewTree.city.SetActive(true);
        ViewTree.battle.SetActive(WildBossBattleView.IsAtBoss);
    }

    // ---- dungeons ------------------------------------------------------------------------------------------------------

    [At(EnterInstance.TransferPoints)]
    private void ShowWaysOutOfDungeon()
    {
        var map = MapParser.Instance;
        if (map.IsGoldCopy || map.IsConvoyMap || map.isTeamDungeon || map.IsSiege) CreateMapPoint(curMapId);
    }

    [At(EnterInstance.Views)]
    private static void ShowDungeon()
    {
        if (!MapMode.Instance.lastMapIsCopy) ViewManager.CloseAllView(force: false);
        ViewTree.battle.SetActive(true);
        CanPlayHeroHpChangeStory = true;
        CanPlayMonsterHpChangeStory = true;
        HideTopBar();
    }

    private static void HideTopBar() => MainTopGongNengView.Instance.ShowView(false);

    [At(EnterInstance.Speech)]
    private static void SpeakOfDungeon() => SpeechMgr.Instance.PlayEnterCopySpeech();

    [At(EnterInstance.TeamDungeon)]
    private static void RememberTeamDungeon()
    {
        if (TeamCopyMode.Instance.IsTeamCopyMap) OpenAfterExit(UI_GUIDE_TEAMCOPY);
    }

    [At(EnterInstance.AfterExitPanel)]
    private void RememberWayBack()
    {
        var map = MapParser.Instance;
        if (map.IsZiFu) return;
        if (map.IsKingWar) OpenAfterExit(UI_KING_WAR);
        else if (map.isMaterialCopy) OpenAfterExit(CopyMode.Instance.CopyPointId is not 0 and var point ? (int)point : UI_JUQINGFUBEN, curMapId);
        else if (map.IsGuildRift) OpenAfterExit(UI_GUILD_RIFT);
    }

    [At(EnterInstance.Inspire)]
    private void InspireByItself()
    {
        if (MapParser.Instance.IsExpCopy) AutoGuWu("ExpCopyGuWu");
        else if (MapParser.Instance.IsWorldBoss) AutoGuWu("WorldBossGuWu");
    }
}
