namespace com.game.module.Story;

/// <summary>Runs the actions of a story one after the other, driven by the story's view.</summary>
public sealed partial class StoryActionMgr : Singleton<StoryActionMgr>
{
    private int talkIndex = -1;

    public Action? EndStoryCallBack { get; set; }

    public BaseAction? CurAction => Actions.ElementAtOrDefault(talkIndex);
    public BaseAction? curAction => CurAction;
    public BaseAction? NextAction => Actions.ElementAtOrDefault(talkIndex + 1);

    private static List<BaseAction> Actions => StoryMode.Instance.ActionList;

    public void Init() => talkIndex = -1;

    public void Start() => Step();

    public void Step()
    {
        CurAction?.AfterPlayed();
        if (NextAction != null) RunNextAction();
        else
        {
            EndStoryCallBack?.Invoke();
            StatisLog.FirstCopyStoryEnd();
        }
        CheckGuideShow();
    }

    /// <summary>An action that fails is passed over: most stories have no other way out.</summary>
    public void RunNextAction()
    {
        if (NextAction is not { } action) return;
        talkIndex++;
        try { action.Run(); }
        catch (Exception error)
        {
            Log.Exception(error, $"story action {action.GetType().Name}");
            action.skip();
        }
    }

    public void AutoStep()
    {
        if (CurAction is not { } action) return;
        action.Update();
        if (action.CanInterrupt || action.IsSkiped) Step();
    }

    public void FullOnClick()
    {
        if (CurAction is { MannualSwitch: true, CanMannualSwitch: true }) Step();
    }

    public void Skip() => CurAction?.Stop();

    public void SkipAllActionScript()
    {
        CurAction?.skip();
        MyCamera.Instance?.ZoomCamera(1, 0);
        StoryMode.Instance.ClearActions();
    }

    public void Stop()
    {
        CurAction?.AfterPlayed();
        StoryMode.Instance.ClearActions();
    }

    public void CheckGuideShow() => StoryView.Existing?.CheckGuideShow();
}
