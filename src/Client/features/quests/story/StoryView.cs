using com.world.bases.consts;

namespace com.game.module.Story;

/// <summary>
/// Hosts a story: takes the hero and the camera from the player, drives the actions, and gives all back however the story ends.
/// The other part of the class has the windows that the actions fill.
/// </summary>
public sealed partial class StoryView : BaseView<StoryView>
{
    /// <summary>For the bars to slide in or out.</summary>
    private const float maskEffectTime = 0;

    /// <summary>Whoever clicks on from line to line clicks once more when there is none.</summary>
    private const float UntilNoticed = 0.5f;

    [Child("bottom/btn_skip")] private Button btnSkip;
    [Child("btn_full")] private Button btnFull;

    /// <summary>The story of this opening; none once it is over.</summary>
    private ScriptBaseEntry? curScriptEntry;

    /// <summary>The actions are running; and hero and camera have been taken.</summary>
    private bool isOpen, holdsStage;

    /// <summary>Who does not play is not to be seen.</summary>
    public static bool HoldsStage => Existing is { holdsStage: true };

    /// <summary>The roots of the main screen and of the fight's, as far as they were shown.</summary>
    private SceneObject[] hiddenScreens = [];

    public override string url => "UI/Story/StoryView.assetbundle";
    public override ViewLayer layerType => ViewLayer.HighLayer;
    public override ViewTraits traits => ViewTraits.NeverInTheWay;

    /// <summary>Called once, when the story is over.</summary>
    public ClosedCallback? ViewClosedCallback { get; set; }

    private static StoryActionMgr Actions => StoryActionMgr.Instance;

    public void OpenView(ScriptBaseEntry entry)
    {
        curScriptEntry = entry;
        isOpen = false;
        OpenView();
        if (!IsOpened) CloseView(); // refused: whoever asked must not wait for it
    }

    protected override void LoadViewCallBack(SceneObject? template)
    {
        base.LoadViewCallBack(template);
        if (template == null) CloseView();
    }

    protected override void Init()
    {
        _storyGuide.SetLayer(Layers.TopUI);
        btnSkip.onClick = SkipOnClick;
        btnFull.onClick = FullOnClick;
        btnSkip.NotNotifyClickStatic = btnFull.NotNotifyClickStatic = true;
    }

    public override void RegisterUpdateHandler() => WhileOpen.Listen(StoryMode.Instance, CloseView, StoryMode.FORCE_STOP_STORY);

    protected override void HandleAfterOpenView()
    {
        InitStorySystem();
        btnSkip.SetActive(StoryMode.Instance.isSkip());
        HideAllSubWindows();
        ShowMask();
        WhileOpen.After(maskEffectTime, StartStory);
    }

    public void InitStorySystem()
    {
        holdsStage = true;
        hiddenScreens = Array.FindAll([ViewTree.city, ViewTree.battle], static root => root.ActiveSelf);
        foreach (var root in hiddenScreens) root.SetActive(false);
        ClearStage();
        SystemSettingControl.Instance.SyncStoryState(1);
        MyCamera.Instance?.Enabled = false;
        AppMap.Instance.me?.StopAI();
        Actions.EndStoryCallBack = EndStory;
        Actions.Init();
    }

    /// <summary>Other players, the hero's own copies and all names make room. Guests stay at a wedding.</summary>
    private void ClearStage()
    {
        HudView.Instance?.PutAway(WhileOpen);
        var copies = AppMap.Instance.followList.FindAll(static copy => copy.GoBase is { IsDestroyed: false, ActiveSelf: true });
        ShowCopies(false);
        WhileOpen.AtEnd(copies, () => ShowCopies(true));
        if (!SystemSettingMode.Instance.HidePlayerInMap) return;
        ShowPlayers();
        WhileOpen.AtEnd(AppMap.Instance, ShowPlayers);

        void ShowCopies(bool isShown) => copies.ForEach(copy => { if (copy.GoBase.Exists) copy.GoBase.SetActive(isShown); });
        static void ShowPlayers() => AppMap.Instance.ShowOtherPlayer(!SystemSettingMode.Instance.HidePlayerInMap);
    }

    public void StartStory()
    {
        isOpen = true; // first, for the very first action may end the story
        Actions.Start();
    }

    public override void Update()
    {
        if (!isOpen) return;
        Actions.AutoStep();
        ChatView.Existing?.Update();
    }

    public void FullOnClick(SceneObject? go)
    {
        if (isOpen) Actions.FullOnClick();
    }

    public void SkipOnClick(SceneObject? go)
    {
        Actions.SkipAllActionScript();
        CloseView();
    }

    public void EndStory()
    {
        isOpen = false;
        HideAllSubWindows();
        HideMask();
        WhileOpen.After(maskEffectTime, CloseView);
    }

    public override void OnReConnect()
    {
        ViewClosedCallback = null;
        CloseView();
    }

    /// <summary>A story that never came on the screen does not count as seen.</summary>
    public override void CloseView()
    {
        var story = curScriptEntry;
        var wasShown = holdsStage;
        var callback = ViewClosedCallback;
        curScriptEntry = null;
        holdsStage = false;
        ViewClosedCallback = null;
        isOpen = false;
        try
        {
            base.CloseView();
            if (wasShown) GiveStageBack();
            else if (story != null) StoryMode.Instance.ClearActions();
        }
        finally
        {
            if (story != null)
            {
                if (wasShown) LocalVarManager.SetBool(story.ScriptName, true);
                MapMode.InStory = false;
                callback?.Invoke();
            }
        }
    }

    private void GiveStageBack()
    {
        SystemSettingControl.Instance.SyncStoryState(0);
        MapMode.InStoryMove = false;
        foreach (var root in hiddenScreens) root.SetActive(true);
        ViewManager.LetAppear(UntilNoticed);
        TaskNavigator.Instance.OpenView();
        MyCamera.Instance?.Enabled = true;
        Actions.Stop();
        if (AppMap.Hero is { } hero)
        {
            if (HalfAuto.IsOn) hero.AiController?.SetHalfAi(true);
            hero.ChangeSpeed(Global.ROLE_RUN_SPEED);
        }
        NPCBustMgr.Instance.Clear();
    }
}
