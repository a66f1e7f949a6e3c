using System.Numerics;

namespace com.game.module.Story;

/// <summary>
/// Where the game asks whether something that has happened has a story. True means that one will play, and that the callback comes when
/// it is over and <see cref="MapMode.InStory"/> is false again. After false nothing is called back.
/// </summary>
public sealed partial class StoryControl : BaseControl<StoryControl>
{
    /// <summary>Asked at every step of the hero, so it is filled anew and not made anew.</summary>
    private readonly ScriptHeroArriveAreaEntry shEntry = new();
    private uint? arrivalScene;

    private static StoryMode Mode => StoryMode.Instance;

    public bool PlayEnterSceneStory(uint sceneId, ClosedCallback? callBack) => Play(new ScriptEnterSceneEntry { SceneId = $"{sceneId}" }, callBack);

    public bool PlayExitSceneStory(uint sceneId, ClosedCallback? callBack) => Play(new ScriptExitSceneEntry { SceneId = $"{sceneId}" }, callBack);

    public bool PlayStartStageStory(uint mapId, uint mapResouceId, ClosedCallback? callBack) =>
        Play(new ScriptStartStageEntry { SceneId = $"{mapId}", StageId = $"{mapResouceId}" }, callBack);

    public bool PlayFightStageStory(uint mapId, uint mapResouceId, uint monsterId, ClosedCallback? callBack) =>
        Play(new ScriptFightStageEntry { SceneId = $"{mapId}", StageId = $"{mapResouceId}", MonsterId = $"{monsterId}" }, callBack);

    public bool PlayEndStageStory(uint mapId, uint mapResouceId, ClosedCallback? callBack) =>
        Play(new ScriptEndStageEntry { SceneId = $"{mapId}", StageId = $"{mapResouceId}" }, callBack);

    public bool PlayReceiveTaskStory(uint taskId, ClosedCallback? callBack) => Play(new ScriptReveiveTaskEntry { TaskId = $"{taskId}" }, callBack);

    public bool PlayFinishTaskStory(uint taskId, ClosedCallback? callBack) => Play(new ScriptFinishTaskEntry { TaskId = $"{taskId}" }, callBack);

    public bool PlayLevelUpStory(ClosedCallback? callBack) => Play(new ScriptLevelUpEntry(), callBack);

    public bool PlayHeroHpChangeStory(ClosedCallback? callBack) => Play(new ScriptHpChangeEntry { Id = StoryConst.SELF_ID }, callBack);

    public bool PlayMonsterHpChangeStory(string monsterId, ClosedCallback? callBack) =>
        Play(new ScriptHpChangeEntry { RoleType = StoryConst.MONSTER, Id = monsterId }, callBack);

    public bool PlayMonsterBornStory(uint sceneId, int monsterId, ClosedCallback? callBack) =>
        Play(new ScriptBorn { SceneId = $"{sceneId}", monsterId = $"{monsterId}" }, callBack);

    /// <summary>Counts as seen from the start, and never repeats: the hero still stands in the area afterwards.</summary>
    /// <param name="pos">In tiles.</param>
    public bool PlayHeroArriveStory(uint sceneId, Vector3 pos, ClosedCallback? callBack)
    {
        if (arrivalScene != sceneId)
        {
            arrivalScene = sceneId;
            shEntry.SceneId = $"{sceneId}";
        }
        shEntry.Position = pos;
        if (Mode.StoryExits(shEntry) is not { } trigger || LocalVarManager.GetBool(trigger.ScriptName)) return false;
        LocalVarManager.SetBool(trigger.ScriptName, true);
        App.Settings.Save();
        return Start(trigger, callBack);
    }

    /// <summary>Without both partners in sight there is no ceremony; then the callback comes at once, although the answer is false.</summary>
    public bool MarryStart(ClosedCallback? callBack)
    {
        var wedding = MarryMode.Instance;
        if (AppMap.Instance.GetPlayer(wedding.MarryIdA) != null && AppMap.Instance.GetPlayer(wedding.MarryIdB) != null)
            return StoryFactory.GetEntry(StoryConst.TRIG_MARRIAGE_START + wedding.MarryWeddingStateMsg?.orderType) is { } kind && Play(kind, callBack);
        MessageManager.Show(Word("StoryControl_100"));
        callBack?.Invoke();
        return false;
    }

    public bool PlayFirstPetStory()
    {
        if (Mode.StoryExits(new ScriptFirstPet()) is not { } trigger) return false;
        ViewManager.CloseAllView(force: false);
        MapMode.InStory = true;
        return Start(trigger, OpenMainView);
    }

    /// <summary>Plays a script of the table, whatever its conditions, seen or not.</summary>
    public bool PlayStory(string seName) => Start(Mode.StoryExits(seName), OpenMainView);

    /// <summary>A new role may have the number of one that has seen stories on this device.</summary>
    [At(RoleCreated.StoryFlags)]
    public void ClearPlayerPrefs()
    {
        foreach (var trigger in Mode.ScriptEntryList)
            if (LocalVarManager.GetBool(trigger.ScriptName)) LocalVarManager.SetBool(trigger.ScriptName, false);
        App.Settings.Save();
    }

    /// <summary>The script has been read, or has proved unreadable.</summary>
    public void LoadDataCallback(ScriptBaseEntry entry, ClosedCallback? closedCallback)
    {
        if (!Mode.LoadedOk)
        {
            MapMode.InStory = false;
            closedCallback?.Invoke();
            return;
        }
        AppMap.Hero?.StopWalk(true);
        ViewManager.CloseAllView(force: false);
        if (ChatView.Existing is { IsOpened: true } chat) chat.CloseView(); // it stays when others close, and would hide the stage
        StoryView.Instance.ViewClosedCallback = closedCallback;
        StoryView.Instance.OpenView(entry);
        StatisLog.PlayStory();
    }

    private static void OpenMainView() => MainView.Instance.OpenView();

    private bool Play(ScriptBaseEntry happened, ClosedCallback? callBack) => Start(Mode.StoryExits(happened), callBack);

    private bool Start(ScriptBaseEntry? trigger, ClosedCallback? callBack)
    {
        if (trigger != null) Mode.LoadActionData(trigger, () => LoadDataCallback(trigger, callBack));
        return trigger != null;
    }
}
