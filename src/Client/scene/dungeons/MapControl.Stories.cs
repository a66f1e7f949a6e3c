using com.game.module.Copy;
using static com.game.consts.MapTypeConst;

namespace com.world.bases;

// A phase between the player's coming in and its end: stories, and the fight that waits for them.
public sealed partial class MapControl
{
    /// <summary>Which story holds the scene.</summary>
    private bool enterSceneStoryPlaying, startStageStoryPlaying, fightStageStoryPlaying, endStageStoryPlaying;

    /// <summary>The stories of dungeons; none plays until the story feature has put itself in.</summary>
    public static IStageStories Stories { get; set; } = new NoStories();

    /// <summary>Whether waiting monsters may come; a guide may hold them back and calls <see cref="RefreshMonster"/> when it is over.</summary>
    public static Func<bool> CanRefreshMonster { get; set; } = static () => true;

    public void StartBattle()
    {
        if (enterSceneStoryPlaying)
        {
            enterSceneStoryPlaying = false;
            PostSortStoryStop();
        }
        PlayStartStageStory();
    }

    public void PlayStartStageStory()
    {
        startStageStoryPlaying = CanPlayCopyStory(curMapId) && Stories.StartStage(curMapId, MapParser.Instance.MapResouceId, StartStage);
        if (startStageStoryPlaying) PreSortStoryPlay();
        else StartStage();
    }

    /// <summary>The fight begins.</summary>
    public void StartStage()
    {
        if (startStageStoryPlaying)
        {
            startStageStoryPlaying = false;
            PostSortStoryStop();
        }
        CopyMode.Instance.ResumeCopy();
        if (MapParser.Instance.MapVo?.type == COPY_MAP) MapElemsMgr.Instance.DoBarriersLogic();
        RefreshMonster();
        OpenMainView();
    }

    /// <summary>Lets the monsters come that have waited for the fight.</summary>
    public void RefreshMonster()
    {
        if (!CanRefreshMonster()) return;
        MapMode.WaitRefreshMonster = false;
        if (MapMode.Instance.waitMonList is not { Count: > 0 } waiting) return;
        MapMode.Instance.AddMonInMap(waiting);
        waiting.Clear();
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
        if (!CanPlayCopyStory(MapParser.Instance.MapId) || !Stories.FightStage(curMapId, MapParser.Instance.MapResouceId, monsterId, FightStage)) return;
        fightStageStoryPlaying = true;
        MonsterMgr.CanSetAi = false;
        PreSortStoryPlay();
    }

    public void FightStage()
    {
        if (!fightStageStoryPlaying) return;
        fightStageStoryPlaying = false;
        MonsterMgr.CanSetAi = true;
        PostSortStoryStop();
    }

    public void PlayMonsterBornStory(int monsterId, ClosedCallback? callBack)
    {
        if (!CanPlayCopyStory(curMapId) || !Stories.MonsterBorn(monsterId, callBack)) callBack?.Invoke();
    }

    /// <summary>Stories play one at a time, in beginners' dungeons and in that of the present task.</summary>
    public bool CanPlayCopyStory(uint mapId) => !MapMode.InStory && (isBeginnersCopy(mapId) || mapId == CurTaskCopyMapId);

    public static bool isBeginnersCopy(uint mapId) => mapId is ANMO_FOREST or 20000 or 99999 || IsMirrorCopy(mapId);

    public static bool IsMirrorCopy(uint mapId) => BaseDataMgr.instance.GetMapVo(mapId) is { mirror_mapid: not 0 };
}
