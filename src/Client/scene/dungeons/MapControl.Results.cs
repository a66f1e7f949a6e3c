using com.game.module.Battle;
using com.game.module.Copy;

namespace com.world.bases;

// A dungeon is won or lost, or a goal in it is reached.
public sealed partial class MapControl
{
    private const string LostSound = "1006";
    private const int Lost = 1, Fallen = 2;

    /// <summary>
    /// Features settle their own fights here, by their kind of map: the answer tells that nothing more is to be done. The number is the
    /// server's: 0 for a win.
    /// </summary>
    public static List<Func<ushort, bool>> Settlers { get; } = [];

    /// <summary>Shows how a dungeon was lost: why, and how often the player has revived.</summary>
    public static Action<int, int> ShowDefeat { get; set; } = static (_, _) => { };

    /// <summary>A goal of a chapter is reached; its feature shows the reward.</summary>
    public static event Action<DungeonChapterPassMsg_8_61>? GoalReached;

    private void Fun_4_15(INetData data)
    {
        var code = data.Read<MapFinishMsg_4_15>().code;
        RestHero();
        if (code == 0) MeVo.instance.IsUnbeatable = true;
        else
        {
            ViewManager.CloseAllView(force: false);
            SoundMgr.Instance.PlaySceneAudio(LostSound, false);
            if (MapParser.Instance.IsWorldBoss) MessageManager.Show(LanguageManager.GetWord("MapControl_600"));
        }
        if (Settlers.Exists(settle => settle(code))) return;
        if (code == 0)
        {
            if (MapParser.Instance.IsMirrorCopy) LeaveToMirror();
            return;
        }
        if (MapParser.Instance is { IsWorldBoss: false, IsGuildRift: false, IsJobDuel: false, isClimbTower: false }) ShowDefeat(Lost, 0);
        if (MapParser.Instance.MapVo?.type == MapTypeConst.COPY_MAP && code is Lost or Fallen) ShowDefeat(code, 0);
    }

    private void Fun_8_61(INetData data)
    {
        RestHero();
        GoalReached?.Invoke(data.Read<DungeonChapterPassMsg_8_61>());
    }

    /// <summary>The player stops fighting by itself.</summary>
    private static void RestHero()
    {
        if (Hero?.AiController is not MeAiController ai) return;
        if (ai.IsAi)
        {
            ai.SetAi(false);
            BattleMode.Instance.IsAutoSystem = false;
        }
        else if (BattleMode.Instance.IsHalfAutoSystem) ai.SetHalfAi2(false, false);
    }

    /// <summary>Out of the image of a map into the map itself, at the same place. A fight spirit stays behind, so the body is built anew first.</summary>
    private static void LeaveToMirror()
    {
        var (me, map) = (MeVo.instance, MapParser.Instance.MapVo);
        var at = Hero?.Transform.Position ?? default;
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

        void Leave() => CopyMode.Instance.ApplyQuitCopy(true, map?.mirror_mapid ?? 0, x, y);
    }
}
