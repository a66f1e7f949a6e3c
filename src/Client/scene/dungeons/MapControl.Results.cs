using System.Collections;

namespace com.world.bases;

// A dungeon is won or lost, or a goal in it is reached. Features settle their own fights by the rules in orders/Results.cs.
public sealed partial class MapControl
{
    private const string LostSound = "1006";
    private const int Lost = 1, Fallen = 2;

    /// <summary>How the last fight ended, as the server says: 0 is a win.</summary>
    public ushort ResultCode { get; private set; }

    private void Fun_4_15(INetData data)
    {
        ResultCode = data.Read<MapFinishMsg_4_15>().code;
        Moments.Run<Finished>();
        if (ResultCode == 0) Win(); else Lose();
    }

    private static void Win()
    {
        MeVo.instance.IsUnbeatable = true;
        Moments.RunFirstMatch<Victory>();
    }

    private void Lose()
    {
        ViewManager.CloseAllView(force: false);
        SoundMgr.Instance.PlaySceneAudio(LostSound, false);
        Moments.RunFirstMatch<Defeat>();
        if (ResultCode == Lost && MapParser.Instance.IsShenMoDian) ShenMoDianMode.Instance.SendChallengeResult(Lost);
        if (ResultCode is Lost or Fallen && MapParser.Instance.MapVo?.type == MapTypeConst.COPY_MAP) Moments.RunFirstMatch<DungeonDefeat>();
    }

    [At(Defeat.WorldBoss)]
    private static bool LoseToWorldBoss()
    {
        if (!MapParser.Instance.IsWorldBoss) return false;
        MessageManager.Show(Word("MapControl_600"));
        return true;
    }

    /// <summary>Some dungeons have their own word for a defeat.</summary>
    [At(Defeat.Dungeon)]
    private void LoseDungeon()
    {
        if (MapParser.Instance is { isClimbTower: false, IsGuildRift: false, IsJobDuel: false } && !FiveRefineMode.Instance.IsStrenStoneMap(curMapId))
            CopyControl.Instance.OpenCopyFailView(Lost, 0);
    }

    [At(DungeonDefeat.ToldElsewhere)]
    private bool IsToldElsewhere() =>
        GoldHitMode.IsAtTheTree || MapParser.Instance.IsGuardMap || ResultCode == Fallen && (MapParser.Instance.IsGuildRift || TeamCopyMode.Instance.IsTeamCopyMap);

    [At(DungeonDefeat.Failure)]
    private void ShowFailure() => CopyControl.Instance.OpenCopyFailView(ResultCode, 0);

    /// <summary>A goal of a chapter is reached.</summary>
    private void Fun_8_61(INetData data)
    {
        RestHero();
        Lifetimes.Player.Run(ShowGoal(data.Read<DungeonChapterPassMsg_8_61>()));
    }

    /// <summary>After the story of the task that has reached it, which would sweep the card away. In a dungeon the card ends the stay.</summary>
    private IEnumerator ShowGoal(DungeonChapterPassMsg_8_61 passed)
    {
        var here = CurMapVo;
        while (MapMode.InStory || MapMode.IsChangingScene) yield return null;
        if (BaseDataMgr.instance.GetDataById<SysChapterGatherVo>(passed.goalId) is not { } goal) yield break;
        var alert = CommonNewItemsAlertView.Instance;
        if (CurMapVo == here && here is { mirror_mapid: 0, type: not MapTypeConst.WILD_BOSS_MAP }) alert.CallBack = AwardControl.Instance.AwardEnd;
        if (goal.att is [var kind, _, var value, ..])
            alert.SetDesc(VoUtils.PlainAttribute((int)kind, value, "+"));
        alert.addOneGoods(goal.icon, 1);
        foreach (var item in passed.reward) alert.addOneGoods(item.id, item.count, item.bind);
        alert.addComplete();
    }

    /// <summary>The player stops fighting by itself.</summary>
    [At(Finished.RestHero)]
    private static void RestHero()
    {
        if (AppMap.HeroAi is not { } ai) return;
        if (ai.IsAi)
        {
            ai.SetAi(false);
            BattleMode.Instance.IsAutoSystem = false;
        }
        else if (BattleMode.Instance.IsHalfAutoSystem) ai.SetHalfAi2(value: false, updateValue: false);
    }

    /// <summary>Out of the image of a map into the map itself, at the same place. A fight spirit stays behind, so the body is built anew first.</summary>
    [At(Victory.Mirror)]
    private static void LeaveToMirror()
    {
        if (!MapParser.Instance.IsMirrorCopy) return;
        var (me, map) = (MeVo.instance, MapParser.Instance.MapVo);
        var at = AppMap.Hero?.Transform.Position ?? default;
        var (x, y) = ((ushort)TileConstant.ToTile(at.X), (ushort)TileConstant.ToTile(at.Z));
        if (me.FightSpirit == null || AppMap.Instance.me is not { } display)
        {
            Leave();
            return;
        }
        me.FightSpirit = null;
        me.ModelLoadCallBack = _ =>
        {
            me.ModelLoadCallBack = null;
            Leave();
        };
        display.ReLoad();

        void Leave()
        {
            AppMap.HeroAi?.ResetAutoTaskTime(1);
            CopyMode.Instance.ApplyQuitCopy(true, map?.mirror_mapid ?? 0, x, y);
        }
    }
}
