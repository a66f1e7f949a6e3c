namespace com.world.bases;

// What the scene tells the server. Reports of places are made only where the server follows every step; whoever makes them looks at that.
public sealed partial class MapMode
{
    private readonly List<PPath> pathList = [], latePath = [];
    private double _curPathTime = double.NegativeInfinity;

    /// <summary>Asks who and what is in the new scene. A way that was still to be told belongs to the old one.</summary>
    public void ApplySceneInfo()
    {
        Lifetimes.Map.Stop(SendLatePath);
        AppNet.gameNet.send(Module_4.write_4_2());
        IsChangingScene = true;
    }

    public void changePhase(byte phase)
    {
        RoleControl.Instance.SendHpMpChange();
        AppNet.gameNet.send(Module_4.write_4_19(phase));
        IsChangingScene = true;
    }

    public void SendRolePoint(ushort x, ushort y)
    {
        if (!IsChangingScene) AppNet.gameNet.send(Module_4.write_4_6(x, y));
    }

    /// <summary>One or a few points: the player has stopped, or turns.</summary>
    public void SendRoleMovePath(PPath[] paths)
    {
        if (IsChangingScene) return;
        pathList.Clear();
        pathList.AddRange(paths);
        SendRoleMovePath(pathList);
    }

    /// <summary>
    /// A new way. Where one can ride they come thick and fast: of those that come too early only the last is sent, when its time has come.
    /// Without it the others would see the player stand where he is not.
    /// </summary>
    public void SendRoleMovePath(List<PPath> paths)
    {
        Lifetimes.Map.Stop(SendLatePath);
        var wait = MapParser.Instance.MapVo?.can_ride == true ? _curPathTime + CITY_MOVE_PATH_INTERVAL - Clock.Time : 0;
        if (wait > 0)
        {
            latePath.Clear();
            latePath.AddRange(paths);
            Lifetimes.Map.After((float)wait, SendLatePath);
        }
        else SendPath(paths);
    }

    private void SendLatePath()
    {
        if (!IsChangingScene) SendPath(latePath);
    }

    private void SendPath(List<PPath> paths)
    {
        _curPathTime = Clock.Time;
        AppNet.gameNet.send(Module_4.write_4_18(paths));
    }

    public void SendElfPoint(ushort x, ushort y)
    {
        if (!IsChangingScene) AppNet.gameNet.send(Module_4.write_4_45(x, y));
    }

    public void SendElfPath(List<PPath> paths) => AppNet.gameNet.send(Module_4.write_4_46(paths));

    public void SendFollowPath(List<PPath> paths) => AppNet.gameNet.send(Module_4.write_4_52(paths));

    public void SendPetPosition(ulong petId, ushort x, ushort y, bool isMoment) => AppNet.gameNet.send(Module_4.write_4_23(isMoment, x, y));

    public void MonsterDeath(uint id, byte dieType, uint posX, uint posY, List<PGoodsSimple> goods, List<PKeyValue64> petHp)
    {
        TeamCopyMode.Instance.SendDamageList();
        var me = MeVo.instance;
        var place = me.Controller?.Transform.Position ?? default;
        AppNet.gameNet.send(Module_4.write_4_12(
            id, dieType, 0, me.CurHp, me.CurMp, (ushort)posX, (ushort)posY,
            (ushort)TileConstant.ToTile(place.X), (ushort)TileConstant.ToTile(place.Z), goods, petHp));
    }

    public void RoleDeath(ulong id) => AppNet.gameNet.send(Module_4.write_4_13(id));

    /// <summary>Fights an NPC for a task: the player's own, or one with which somebody of the guild wants help.</summary>
    public void FightNpc(ulong roleId, uint taskId, bool help)
    {
        if (help)
        {
            if (MeVo.instance.guildId == 0)
            {
                MessageManager.Show(LanguageManager.GetWord("MapMode_600"));
                return;
            }
            MessageManager.Show(LanguageManager.GetWord("MapMode_800"));
            AppNet.gameNet.send(Module_6.write_6_23(taskId));
        }
        AppNet.gameNet.send(Module_6.write_6_22(roleId, taskId));
    }

    [Guide(UIGuideConst.UI_TIAO_ZHAN_NPC), Guide(UIGuideConst.UI_TIAO_ZHAN_NPC_HELP)]
    private static void FightNpcOf(int guide, object? task)
    {
        uint? id = task switch { int own => (uint)own, long ofScript => (uint)ofScript, _ => null };
        if (id is { } taskId) Instance.FightNpc(MeVo.instance.Id, taskId, help: guide == UIGuideConst.UI_TIAO_ZHAN_NPC_HELP);
    }
}
