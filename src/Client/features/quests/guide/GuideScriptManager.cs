namespace com.game.module.Guide;

/// <summary>Knows the scripts of the guides and runs one at a time. Which guides were seen is for the features to remember.</summary>
public sealed partial class GuideScriptManager : Singleton<GuideScriptManager>
{
    private const string Url = "Design/Guide.assetbundle", Flag = "Guide_Flag";
    private const float TimeToBegin = 2, BetweenTries = 0.2f;
    private const int OnLevel = 5;

    /// <summary>None before the first guide is begun.</summary>
    private static Dictionary<int, GuideScriptEntry>? scriptDict;

    private GuideScriptEntry? runEntry;

    /// <summary>A guide has just been begun: tasks wait, for it may be about to show.</summary>
    [OfPlayer] public static bool IsReadyRunScript { get; set; }

    /// <summary>The one that was begun last, also when it is over.</summary>
    public int curGuideType { get; private set; }

    /// <summary>Only what the guide points at can be pressed.</summary>
    public bool Isforce { get; set; }

    public SysGuideVo? CurrentTriggeredGuideVo { get; private set; }

    /// <summary>Called once, when the guide next leaves the screen.</summary>
    public Action? GuideCloseCallBack { get; set; }

    public bool GetGuideFlag(int guideType) => LocalVarManager.GetBool(Flag + guideType);

    public void SetGuideFlag(int guideType, bool value) => LocalVarManager.SetBool(Flag + guideType, value);

    /// <summary>Waits while the player is being shown a gift or a story. A type without a script leaves the running guide alone.</summary>
    public void BeginScript(int guideType)
    {
        curGuideType = guideType;
        IsReadyRunScript = true;
        Timers.After(TimeToBegin, static () => IsReadyRunScript = false);
        if (StoryMode.Instance.IsPlaying) Lifetimes.Player.After(TimeToBegin, BeginLast);
        else if (scriptDict == null) LoadScripts();
        else if (CommonGetTreasureView.Existing is { IsOpened: true } showcase) showcase.AddGuideCallBack(RunScript);
        else if (CommonNewItemsAlertView.Existing is { IsOpened: true } gifts) gifts.AddGuideCallBack(RunScript);
        else RunScript();
    }

    /// <summary>Clears the screen and begins the guide of the last row that names this event; false when none does.</summary>
    /// <param name="triggerType">1 a task accepted, 2 handed in, 5 a level reached, 7 the first task of a type.</param>
    public bool TriggerGuide(uint value, int triggerType) => TriggerGuide(value, triggerType, hasWaited: false);

    private bool TriggerGuide(uint value, int triggerType, bool hasWaited)
    {
        var row = BaseDataMgr.instance.GetGuideVoList().FindLast(row => row.trigger_type == triggerType && Names(row, value));
        if (row == null) return false;
        CurrentTriggeredGuideVo = row;
        if (CommonGetTreasureView.Existing is { IsOpened: true } showcase)
        {
            showcase.AfterCloseGuideDelegate = () => TriggerGuide(value, triggerType);
            return true;
        }
        if (Input.IsTyping || ViewManager.IsReading || MapMode.IsChangingScene // what the player has opened comes first, then this, then the next task
            || hasWaited && (IsReadyRunScript || GuideModel.Instance.IsShowGuide)) // and another lesson may end
        {
            Lifetimes.Player.After(BetweenTries, () => TriggerGuide(value, triggerType, hasWaited: true));
            return true;
        }
        GuideView.Existing?.CloseView();
        ViewManager.CloseAllView(force: false, StoryView.Existing is { IsOpened: true } story ? story : null);
        StopHero();
        BeginScript(row.guideID);
        return true;
    }

    /// <summary>Clears the screen and begins a guide, unless the player is talking to somebody.</summary>
    public static void TriggerGuideForTest(int guideType)
    {
        if (IsTalking) return;
        GuideView.Existing?.CloseView();
        ChatView.Existing?.CloseView();
        ViewManager.CloseAllView(force: false);
        Instance.BeginScript(guideType);
    }

    /// <summary>Takes these scripts for the known ones. Those before a faulty one count.</summary>
    public void ReadScripts(string text)
    {
        scriptDict = [];
        foreach (var node in XMLParser.Parse(text)?.GetNodeList("guide>0>script") ?? [])
        {
            var script = new GuideScriptEntry();
            script.ParseNode(node);
            scriptDict[node.Needed<int>("name")] = script;
        }
    }

    internal static void StopHero() => AppMap.Hero?.StopWalk(true);

    private static bool IsTalking => NpcDialogView.Existing is { gameObject.ActiveSelf: true };

    private static bool Names(SysGuideVo row, uint value) =>
        StringUtils.GetValueListFromString(row.condition.Replace("[", "").Replace("]", ""), ',').Contains($"{value}");

    [At(LevelGained.Guides)]
    private void GuideNewLevel() => TriggerGuide((uint)MeVo.instance.Level, OnLevel);

    private void LoadScripts()
    {
        scriptDict = [];
        AssetManager.Instance.LoadAsset<TextAsset>(Url, loaded =>
        {
            if (loaded == null) return;
            try { ReadScripts(loaded.Text); }
            catch (FormatException error)
            {
                Log.Error($"The guides end after {scriptDict.Count} scripts: {error.Message}");
                return;
            }
            BeginLast();
        }, isFast: true);
    }

    private void BeginLast() => BeginScript(curGuideType);

    private void RunScript()
    {
        if (scriptDict?.GetValueOrDefault(curGuideType) is not { } script) return;
        runEntry?.Stop();
        runEntry = script;
        Isforce = script.isforce;
        script.Run();
    }
}
