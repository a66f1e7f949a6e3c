using System.Numerics;
using com.game.module.Guide;
using com.game.module.Role;

namespace com.world.bases;

// Monsters in sight.
public sealed partial class MapControl
{
    public const int TYPE_CONST_4_41_ADD_HP = 1;

    private void Fun_4_7(INetData data) => AddMonList(data.Read<MapMonEnterMsg_4_7>().mons);

    /// <summary>Before the fight begins monsters wait, each once.</summary>
    public void AddMonList(List<PMapMon> monList)
    {
        if (monList.Count == 0) return;
        if (!MapMode.WaitRefreshMonster && !GuideModel.IsFirstGuideMap(MeVo.instance.mapId))
        {
            MapMode.Instance.AddMonInMap(monList);
            return;
        }
        var waiting = MapMode.Instance.waitMonList;
        foreach (var monster in monList)
            if (!waiting.Exists(other => other.id == monster.id)) waiting.Add(monster);
    }

    private void Fun_4_8(INetData data)
    {
        foreach (var id in data.Read<MapMonLeaveMsg_4_8>().ids) MonsterMgr.Instance.RemoveMonster(Text(id));
    }

    private void Fun_4_9(INetData data)
    {
        var message = data.Read<MapMonMoveMsg_4_9>();
        if (Monster(message.id)?.Controller is not ActionControler walker) return;
        walker.ChangeSpeed(message.speed);
        AutoRoad.moveTo(walker, new Vector3(message.x, 0, message.y), isTile: true);
        walker.SetAutoRunEndPosition(TileConstant.ToWorld(message.x), TileConstant.ToWorld(message.y));
    }

    /// <summary>Health only falls here; what a monster gains is told by a message of its own.</summary>
    private void Fun_4_11(INetData data)
    {
        const byte health = 2, fullHealth = 3, buffs = 4;
        var message = data.Read<MapMonUpdateMsg_4_11>();
        if (Monster(message.id) is not { Monster: { } vo } display) return;
        var now = vo.CurHp;
        foreach (var change in message.changeList)
        {
            if (change.key == health) now = At(change.value, 0);
            else if (change.key == fullHealth) vo.Hp = At(change.value, 0);
            else if (change.key == buffs) BuffMode.Instance.BuffListChange(display, BuffsOf(change.value));
        }
        DamageCheck.Instance.OtherReduceHp(vo, display, null, vo.CurHp - Math.Min(now, vo.CurHp), vo.CurHp, null, false, false);
    }

    private void Fun_4_41(INetData data)
    {
        var message = data.Read<MapMonHpChangeMsg_4_41>();
        if (message.type != TYPE_CONST_4_41_ADD_HP || Monster(message.id) is not { Controller: not null } display) return;
        HeadInfoItemManager.Instance.ShowHeadInfoByTarget(display, HeadInfoItemType.HP, $"+{message.value}", 1, 4, 1, 1, 32, isMe: false);
    }

    /// <summary>Deaths come with another message, and what falls with a third.</summary>
    private void Fun_4_12(INetData data) => data.Read<MapMonDeadMsg_4_12>();

    private void Fun_4_16(INetData data) => MapMode.Instance.MonAdaptRatioList = data.Read<MapMonAdpatRatioMsg_4_16>().list;

    private void Fun_4_20(INetData data)
    {
        var message = data.Read<MapMultiBattleMonDeadMsg_4_20>();
        if (Monster(message.id) is { Monster: { } vo } display)
        {
            DamageCheck.Instance.OtherDead(vo, display, ownerTransForm: null, 0, _attackVo: null, message.killer != 0);
            if (message.killer == MeVo.instance.Id && display is { BoxCollider: { } box, GoCloth: { IsDestroyed: false } body })
            {
                var over = display.GoBase.Transform.Position with { Y = (box.Center.Y + box.Size.Y * 0.5f) * body.Transform.LocalScale.Y };
                RoleMode.Instance.DataUpdateWithParam(RoleMode.UPDATE_MONSTER_ANGER, over);
            }
        }
        else MonsterMgr.Instance.RemoveMonster(Text(message.id));
        RoleMode.Instance.DataUpdateWithParam(RoleMode.UPDATE_MONSTER_DIE, message.id);
    }

    /// <summary>A shield only grows when it is whole again.</summary>
    private void Fun_4_51(INetData data)
    {
        foreach (var shield in data.Read<MapMonShieldMsg_4_51>().list)
        {
            if (Monster(shield.id)?.Monster is not { } vo) continue;
            vo.MaxShielDef = (int)shield.shieldFull;
            if (shield.shield == shield.shieldFull || shield.shield < vo.CurSheldDef) vo.CurSheldDef = (int)shield.shield;
        }
    }

    private static MonsterDisplay? Monster(uint id) => AppMap.Instance.GetMonster(Text(id));
}
