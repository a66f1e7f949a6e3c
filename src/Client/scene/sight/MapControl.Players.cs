using System.Globalization;
using com.game.module.marry;
using com.game.module.Role;

namespace com.world.bases;

// Players in sight: they come, walk, change, die and go.
public sealed partial class MapControl
{
    private const float LoverDelay = 0.05f;

    /// <summary>Ways are the most frequent messages: one object serves them all.</summary>
    private readonly MapSyncPathMsg_4_18 mapEnterReqMsg = new();

    private void Fun_4_4(INetData data)
    {
        var roles = data.Read<MapRoleEnterMsg_4_4>().roles;
        if (roles is [var only] && only.loveId == MeVo.instance.Id && only.loveId != 0) Timers.After(LoverDelay, () => MapMode.Instance.AddPlayerInMap(roles));
        else MapMode.Instance.AddPlayerInMap(roles);
        MapMode.Instance.DataUpdate(MapMode.ROLE_ENTER);
        MapMode.Instance.DataUpdateWithParam(MapMode.ROLE_ENTER, roles);
    }

    /// <summary>A duel keeps its players, and so does a wedding.</summary>
    private void Fun_4_5(INetData data)
    {
        if (MapParser.Instance.MapId == MapTypeConst.PVP_MAP) return;
        var gone = data.Read<MapRoleLeaveMsg_4_5>().roles;
        foreach (var id in gone)
            if (id != MeVo.instance.Id && !MarryMode.Instance.IsMarryPlayer(id)) PlayerMgr.Instance.removePlayer(id, true, false);
        MapMode.Instance.DataUpdateWithParam(MapMode.ROLE_LEAVE, gone);
    }

    private void Fun_4_18(INetData data)
    {
        mapEnterReqMsg.paths.Clear();
        mapEnterReqMsg.read(data.GetMemoryStream());
        if (PlayerMgr.IsRandomRun || MarryMode.IsOnMarryStroy) return;
        var (id, paths) = (mapEnterReqMsg.id, mapEnterReqMsg.paths);
        if (AppMap.Instance.GetPlayer(id)?.Controller is ActionControler walker) walker.SetMovePath(paths, null);
        else if (PlayerMgr.Instance.getPlayer(id) is { } waiting && paths is [.., var end])
        {
            waiting.X = end.x / 100f;
            waiting.Y = end.y / 100f;
        }
    }

    /// <summary>The way of a player's fight spirit.</summary>
    private void Fun_4_52(INetData data)
    {
        var message = data.Read<MapFightSpiritSyncPathMsg_4_52>();
        if (PlayerMgr.Instance.getFollowFromByMaster(message.id).Find(static follow => follow.FightSpirit != null) is not { } spirit) return;
        if (AppMap.Instance.GetFollow(Text(spirit.Id))?.Controller is ActionControler walker) walker.SetMovePath(message.paths, null);
    }

    private void Fun_4_40(INetData data)
    {
        var message = data.Read<MapLoveUpdateMsg_4_40>();
        Player(message.id)?.FollowLove = message.loveInfo is [var lover, ..] ? lover : null;
    }

    private void Fun_4_47(INetData data)
    {
        var message = data.Read<MapAttrUpdateMsg_4_47>();
        if (message.roleId == MeVo.instance.Id) GoodsMode.Instance.ClearUpdateEquipFight();
        if (Player(message.roleId) is not { Controller: not null } player) return;
        player.FightPoint = message.fightPoint;
        foreach (var piece in message.list) player.SetAttrById(piece.type, piece.val);
        if (player == MeVo.instance) RoleMode.Instance.UpdateAttr();
    }

    private void Fun_4_13(INetData data)
    {
        var message = data.Read<MapRoleDeadMsg_4_13>();
        if (AppMap.Instance.GetPlayer(message.id) is not { } display)
        {
            PlayerMgr.Instance.getPlayer(message.id)?.CurHp = 0;
            return;
        }
        RoleMode.Instance.DataUpdateWithParam(RoleMode.UPDATE_ROLE_DIE, message.id);
        if (message.id == MeVo.instance.Id)
        {
            MapMode.Instance.reviveNum = message.reviveCount;
            SkillMode.Instance.ClearMonHurtCache();
            MeVo.instance.CurHp = 0;
        }
        else MainTopLeftView.Instance.PlayerDeath(display.playerVo);
        display.Death();
        if (display == AppMap.Instance.me && MapParser.Instance.isMaterialCopy) CopyControl.Instance.OpenCopyFailView(Fallen, message.reviveCount);
    }

    /// <summary>The record of a player, shown or still waiting.</summary>
    private static PlayerVo? Player(ulong id) => id == MeVo.instance.Id ? MeVo.instance : PlayerMgr.Instance.getPlayer(id);

    private static string Text(ulong id) => id.ToString(CultureInfo.InvariantCulture);
}
