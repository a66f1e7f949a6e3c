namespace com.world.bases;

// What the scene tells the server.
public sealed partial class MapMode
{
    public const int DIE_TYPE_NORMAL = 1, DIE_TYPE_RUN_END = 2;
    private const double CITY_MOVE_PATH_INTERVAL = 0.6;

    private double _curPathTime = double.NegativeInfinity;

    public int reviveNum { get; set; }

    public void SendRolePoint(ushort x, ushort y)
    {
        if (!IsChangingScene) AppNet.gameNet.send(Module_4.write_4_6(x, y));
    }

    /// <summary>One or a few points: the player has stopped, or turns.</summary>
    public void SendRoleMovePath(PPath[] paths)
    {
        if (!IsChangingScene) SendRoleMovePath(new List<PPath>(paths));
    }

    /// <summary>A new way. Where one can ride they come thick and fast: what comes too early is dropped.</summary>
    public void SendRoleMovePath(List<PPath> paths)
    {
        if (MapParser.Instance.MapVo?.can_ride == true)
        {
            if (Clock.Time - _curPathTime < CITY_MOVE_PATH_INTERVAL) return;
            _curPathTime = Clock.Time;
        }
        AppNet.gameNet.send(Module_4.write_4_18(paths));
    }

    public void SendElfPath(List<PPath> paths) => AppNet.gameNet.send(Module_4.write_4_46(paths));

    public void SendFollowPath(List<PPath> paths) => AppNet.gameNet.send(Module_4.write_4_52(paths));

    public void MonsterDeath(uint id, byte dieType, uint posX, uint posY, List<PGoodsSimple> goods, List<PKeyValue64> petHp)
    {
        var me = MeVo.instance;
        var place = me.Controller?.Transform.Position ?? default;
        AppNet.gameNet.send(Module_4.write_4_12(
            id, dieType, 0, me.CurHp, me.CurMp, (ushort)posX, (ushort)posY,
            (ushort)TileConstant.ToTile(place.X), (ushort)TileConstant.ToTile(place.Z), goods, petHp));
    }

    public void RoleDeath(ulong id) => AppNet.gameNet.send(Module_4.write_4_13(id));
}
