using com.world.bases.consts;
using com.world.path;

namespace com.world.bases;

/// <summary>
/// Makes what is seen of every actor from its record. What is made for the scene belongs to the registry; panels own what they have asked
/// for. The other parts of the class make companions and things, and know the looks.
/// </summary>
public static partial class DisplayCreater
{
    public static void CreateMe(MeVo? vo)
    {
        if (vo == null) return;
        vo.Type = DisplayType.ROLE;
        var me = AppMap.Instance.me = new();
        Enter(me, vo);
        me.GoBase.SurvivesSceneChange = true;
        me.SetEffectRun();
    }

    public static PlayerDisplay? CreatePlayer(PlayerVo? vo)
    {
        if (vo == null) return null;
        vo.Type = DisplayType.ROLE;
        DressRole(vo);
        var display = new PlayerDisplay();
        checkAndChangePlayerPos(display, vo);
        Enter(display, vo);
        if (vo.IsFollowLove) display.GoBase.GetOrAdd<FollowLovePlayer>().player = display;
        return display;
    }

    public static FollowDisplay? CreateFollow(PlayerVo? vo)
    {
        if (vo == null) return null;
        vo.Type = DisplayType.FOLLOW;
        vo.ModelID = vo.SysRoleBaseInfo?.Model;
        vo.ClothUrl = ModelUrl("Role", vo.ModelID ?? "");
        if (string.IsNullOrEmpty(vo.Mapping)) vo.Mapping = TextureUrl("Role", vo.ModelID ?? "", vo.ModelID + "01");
        return Enter(new FollowDisplay(), vo);
    }

    public static MonsterDisplay? CreateMonster(DisplayVo? vo) => CreateMonster(vo, MonsterDisplay.CreateMonster);

    public static MonsterDisplay? CreateNpcToMonster(DisplayVo? vo) => CreateMonster(vo, MonsterDisplay.CreateNpcToMonster);

    private static MonsterDisplay? CreateMonster(DisplayVo? vo, Func<MonsterVo, MonsterDisplay> create)
    {
        vo?.Type = DisplayType.MONSTER;
        if (vo is not MonsterVo monster) return null;
        var display = create(monster);
        AppMap.Instance.AddDisplay(display);
        return display;
    }

    public static NpcDisplay? CreateNpc(DisplayVo? vo)
    {
        vo?.Type = DisplayType.NPC;
        return vo == null ? null : CreateNpc(new NpcDisplay(), vo, BaseDataMgr.instance.GetNpcVoById(vo.Id));
    }

    public static ServerNpcDisplay? CreateServerNpc(NpcVo? vo) =>
        vo == null ? null : CreateNpc(new ServerNpcDisplay(), vo, BaseDataMgr.instance.GetNpcVoById(vo.NpcId));

    private static T? CreateNpc<T>(T display, DisplayVo vo, SysNpcVo? row) where T : NpcDisplay
    {
        if (row == null)
        {
            display.Dispose();
            return null;
        }
        DressNpc(vo, row);
        vo.NpcUseRoleMode = row.model_url == 2;
        vo.Name = row.name;
        return Enter(display, vo);
    }

    /// <summary>Shows the record and hands the display to the registry.</summary>
    private static T Enter<T>(T display, DisplayVo vo, bool isInScene = true) where T : BaseDisplay
    {
        display.SetVo(vo, true);
        if (isInScene) AppMap.Instance.AddDisplay(display);
        return display;
    }

    /// <summary>Two players who stand on the very same spot would be seen as one: the second one goes to a tile beside it.</summary>
    public static void checkAndChangePlayerPos(PlayerDisplay display, PlayerVo vo)
    {
        const float tilesPerUnit = 1.6070609f, tileSize = 0.62225395f, insideTile = 0.99f;
        var isTaken = AppMap.Instance.playerList.Exists(other =>
            other != display && other.Controller is { } standing && standing.Transform.Position is var at && at.X == vo.X && at.Z == vo.Y);
        if (!isTaken) return;
        var (x, y) = ((int)(vo.X * tilesPerUnit), (int)(vo.Y * tilesPerUnit));
        if (AutoRoad.GetAstar().getArround(x, y) is { } free)
        {
            x = free.x;
            y = free.y;
        }
        vo.X = (Randomizer.Range(0, insideTile) + x) * tileSize;
        vo.Y = (Randomizer.Range(0, insideTile) + y) * tileSize;
    }
}
