using static com.game.consts.MapTypeConst;

namespace com.world.bases;

// A phase between the player's coming in and its end: stories, and the fight that waits for them.
public sealed partial class MapControl
{
    private enum SceneStory { None, Enter, StartStage, FightStage, EndStage }

    /// <summary>The story that holds the scene.</summary>
    private SceneStory story;

    public void StartBattle()
    {
        if (Release(SceneStory.Enter)) GuideSkillOpen.Instance.CheckStartStage();
        PlayStartStageStory();
    }

    public void PlayStartStageStory()
    {
        var plays = CanPlayCopyStory(curMapId) && StoryControl.Instance.PlayStartStageStory(curMapId, MapParser.Instance.MapResouceId, StartStage);
        if (!Hold(SceneStory.StartStage, plays)) StartStage();
    }

    /// <summary>The fight begins.</summary>
    public void StartStage()
    {
        Release(SceneStory.StartStage);
        if (!FiveRefineMode.Instance.IsStrenStoneMap(curMapId)) CopyMode.Instance.ResumeCopy();
        if (MapParser.Instance.MapVo?.type == COPY_MAP) MapElemsMgr.Instance.DoBarriersLogic();
        RefreshMonster();
        OpenMainView();
    }

    /// <summary>Lets the monsters come that have waited for the fight.</summary>
    public void RefreshMonster()
    {
        if (!BattleSkillsView.Instance.CanRefreshMonster()) return;
        MapMode.WaitRefreshMonster = false;
        if (MapMode.Instance.waitMonList is not { Count: > 0 } waiting) return;
        MapMode.Instance.AddMonInMap(waiting);
        waiting.Clear();
    }

    private bool Hold(SceneStory by, bool plays)
    {
        if (!plays) return false;
        story = by;
        PreSortStoryPlay();
        return true;
    }

    private bool Release(SceneStory by)
    {
        if (story != by) return false;
        story = SceneStory.None;
        PostSortStoryStop();
        return true;
    }

    public void PreSortStoryPlay()
    {
        MapMode.InStory = true;
        CopyMode.Instance.PauseCopy();
    }

    public void PostSortStoryStop()
    {
        MapMode.InStory = false;
        CopyMode.Instance.ResumeCopy();
        OpenMainView();
    }

    /// <summary>While this story plays no monster does anything.</summary>
    public void PlayFightStageStory(uint monsterId)
    {
        var plays = CanPlayCopyStory(MapParser.Instance.MapId)
            && StoryControl.Instance.PlayFightStageStory(curMapId, MapParser.Instance.MapResouceId, monsterId, FightStage);
        if (Hold(SceneStory.FightStage, plays)) MonsterMgr.CanSetAi = false;
    }

    public void FightStage()
    {
        if (Release(SceneStory.FightStage)) MonsterMgr.CanSetAi = true;
    }

    public void PlayMonsterBornStory(int monsterId, ClosedCallback? callBack)
    {
        if (CanPlayCopyStory(curMapId)) BattleView.Instance.PlayMonsterBornStory(monsterId, callBack);
        else callBack?.Invoke();
    }

    /// <summary>Stories play one at a time, in beginners' dungeons and in that of the present task.</summary>
    public bool CanPlayCopyStory(uint mapId) => !MapMode.InStory && (isBeginnersCopy(mapId) || CurTaskCopyMapId != 0 && mapId == CurTaskCopyMapId);

    public static bool isBeginnersCopy(uint mapId) => mapId is ANMO_FOREST or 20000 or 99999 || IsMirrorCopy(mapId);

    public static bool IsMirrorCopy(uint mapId) => BaseDataMgr.instance.GetMapVo(mapId) is { mirror_mapid: not 0 };
}
