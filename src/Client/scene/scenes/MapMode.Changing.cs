namespace com.world.bases;

// From one map to another.
public sealed partial class MapMode
{
    private const float ArrivalTextDelay = 0.7f;

    /// <summary>What is called now follows from the player's yes to leaving, and does not ask him again.</summary>
    private static bool hasAgreed;

    private SysMapVo? greetedOn;
    private string greeting = "";

    /// <summary>
    /// The words of the question whether to leave. Some places leave nothing to lose; where all is won or the boss has fallen, there is nothing to do
    /// either.
    /// </summary>
    public static string LeaveQuestion =>
        ConvoyMode.Instance.IsConvoying ? "BattleView_3200" : LosesNothing ? "BattleView_1900" : IsAllDone ? "BattleView.AllDone" : "BattleView_600";

    private static bool IsAllDone => CopyClearManager.Instance.HasOvered || BossLair.IsEmpty;

    /// <summary>No escort is on its way, the manor or cottage is one's own, or all is paid for as it comes.</summary>
    private static bool LosesNothing =>
        MapParser.Instance.IsConvoyMap && !ConvoyMode.Instance.IsConvoying || SurviveDungeonMode.Instance.IsInDungeon() || LoveMode.Instance.InLoveScene()
        || MapParser.Instance is { IsZiFuSelf: true } or { isLevelingPlace: true } or { isStarWar: true } or { IsPartyMap: true };

    /// <summary>An escort, or what has been begun in an instance. A night awake pays as it goes on, but whoever leaves has used it up.</summary>
    private static bool LosesSomething => ConvoyMode.Instance.IsConvoying
        || MapParser.Instance.IsShowQuitTips && !IsAllDone && (!LosesNothing || SurviveDungeonMode.Instance.IsInDungeon());

    /// <summary>Goes at once, or, where something unfinished is lost by it, once the player agrees.</summary>
    /// <param name="stay">What follows from a no, where somebody else wants him to go.</param>
    public static void LeaveFor(ClickCallback go, ClickCallback? stay = null)
    {
        if (!AsksToLeave(go, stay)) go();
    }

    /// <summary>Whether the player is first asked to leave the present map. If so the caller stops, and a yes goes on with the callback.</summary>
    public static bool AsksToLeave(ClickCallback goOn, ClickCallback? stay = null)
    {
        if (hasAgreed) return false;
        if (!LosesSomething)
        {
            ForgetWayBack();
            return false;
        }
        var words = LeaveQuestion;
        var text = LanguageManager.GetWord(words);
        if (Questions.Find(Lifetimes.Map, text) is { } earlier && (stay == null || earlier.Other != stay)) earlier.TakeOther(); // the last wish counts
        var question = Lifetimes.Map.Ask(new(text)
        {
            Buttons = ConfirmView.AlertTypeEnum.SelectOne, Yes = Leave, Other = stay, TakesEnter = stay == null,
            Tick = ConfirmCommands.EXIT_COPY + (words == "BattleView_600" ? "" : words), // each question is silenced for itself
        });
        if (stay == null) question.While(static () => LosesSomething); // the boss may fall meanwhile
        CopyMode.Instance.WaitFor(question);
        return true;

        void Leave()
        {
            ForgetWayBack();
            hasAgreed = true;
            try { goOn(); }
            finally { hasAgreed = false; }
        }
    }

    /// <summary>Whoever goes on from an instance is not led back to the window that he came from.</summary>
    private static void ForgetWayBack()
    {
        if (!MapParser.Instance.IsShowQuitTips) return;
        CopyMode.Instance.SetAfterExitCopyOpenPanel(0, null);
        ArenaMode.Existing?.showArenaView = false;
        BraveDuelMode.Existing?.AutoMatchNext = false;
        ViewManager.CloseLobbies();
    }

    /// <summary>Sets out for another map, unless the player would rather finish here first.</summary>
    /// <param name="isBornPlace">Nothing depends on it.</param>
    public void changeScene(uint mapId, bool isBornPlace = false, float toX = 0, float toY = 0, uint npcId = 0, Action? func = null)
    {
        if (ConvoyMode.Instance.LeadsTo(mapId)) SetOut(mapId, toX, toY, npcId, func); // the convoy walks on from there
        else LeaveFor(() => SetOut(mapId, toX, toY, npcId, StayAt(mapId, func)));
    }

    /// <summary>Arriving ends the journey that the hero is on now, unless it leads there too. Whoever is refused goes on with it.</summary>
    private static Action StayAt(uint mapId, Action? next)
    {
        var journey = AutoRoad.targetPoint;
        return () =>
        {
            if (journey?.MapId != mapId && journey == AutoRoad.targetPoint) AutoRoad.rolePaths.Clear();
            next?.Invoke();
        };
    }

    /// <summary>
    /// Without a question, for whoever has answered it or has not chosen to go, and goes on with his journey from there: the server says whether the
    /// player may. Refused at once are unknown maps, maps for higher levels, a second change during the first, and leaving one's own wedding.
    /// </summary>
    public void SetOut(uint mapId, float toX = 0, float toY = 0, uint npcId = 0, Action? func = null)
    {
        if (MeVo.instance.IsMarryCruise)
        {
            MessageManager.Show(LanguageManager.GetWord("MapMode_1100"));
            return;
        }
        if (AppMap.HeroAi is { } ai)
        {
            ai.ResetAutoTaskTime(0);
            ai.TargetDisplay?.HideMonsterNickName();
        }
        if (IsChangingScene)
        {
            Log.Error("正在切换场景");
            return;
        }
        if (BaseDataMgr.instance.GetMapVo(mapId) is not { } map)
        {
            Log.Error($"There is no map {mapId} to go to");
            return;
        }
        Moments.Run<LeavingScene>();
        DamageCheck.Instance.ShowOtherHead = false;
        if (MeVo.instance.Level < map.lvl)
        {
            TellLevelOf(map);
            return;
        }
        if (ConvoyMode.Instance.IsConvoying && !ConvoyMode.Instance.LeadsTo(mapId)) ConvoyControl.Instance.GiveUp();
        MonAdaptRatioList.Clear();
        AppNet.gameNet.send(Module_4.write_4_1(mapId, (ushort)(int)toX, (ushort)(int)toY, npcId));
        changeMapFunc = func;
        IsChangingScene = true;
        LingBaoGroupMode.Instance.clearTempVO();
    }

    /// <summary>From which level on a map is open.</summary>
    internal static void TellLevelOf(SysMapVo map) => MessageManager.Show(LanguageManager.GetWord("MapMode_400", $"{map.lvl}"));

    /// <summary>
    /// Nobody will answer the one whose link is lost: the sign-in's panels may have to open, and to be pressed. The server may place the player
    /// elsewhere, and tells anew how strong the monsters are.
    /// </summary>
    [At(LinkLost.SceneChange)]
    private static void GiveUp()
    {
        IsChangingScene = false;
        UIEvents.Enabled = true;
        Instance.MonAdaptRatioList = [];
    }

    /// <summary>The server has placed the player on a map; it loads now.</summary>
    public void OnChangeMap()
    {
        Moments.Run<MapChanged>();
        DataUpdate(CHANGE_MAP);
    }

    /// <summary>The player stands in the new scene.</summary>
    public void OnChangeMapOver()
    {
        Lifetimes.Map.After(ArrivalTextDelay, Greet);
        PutUpMonuments();
        DataUpdate(CHANGE_MAP_OVER);
        var next = changeMapFunc;
        changeMapFunc = null;
        next?.Invoke();
    }

    /// <summary>
    /// Says where the player is now, after the story that begins there, and what to do in a dungeon. Whom a lost link has brought back to the same
    /// place knows it, and across a window it would only be in the way.
    /// </summary>
    private void Greet()
    {
        if (InStory)
        {
            Lifetimes.Map.After(ArrivalTextDelay, Greet);
            return;
        }
        if (WelcomeView.Existing is { IsOpened: true } || MapParser.Instance.MapVo is not { } map || greetedOn == map) return;
        greetedOn = map;
        if (map.mirror_mapid != 0 || ViewManager.IsReading && !MapParser.Instance.IsShowQuitTips) return;
        greeting = map.through_desc is { Length: > 0 } own ? own : LanguageManager.GetWord("MapMode_500") + map.name;
        MessageManager.Show(greeting);
    }

    /// <summary>Whoever goes on at once has not arrived.</summary>
    [At(LoadingShown.EndGreeting)]
    private void EndGreeting() => MessageManager.Withdraw(greeting);
}
