using com.world.bases;

namespace Lanternvale.PracticeServer.Rules;

/// <summary>Buffs that the client's fight has given and taken, and what they do to a hero.</summary>
public static class BuffRules
{
    private const byte Monster = GameConst.OBJ_TYPE_MONSTER, Player = GameConst.OBJ_TYPE_ROLE;

    public static object On(Hero hero, Request_3_2 _)
    {
        hero.ShowState();
        return hero.BuffInfo();
    }

    public static void On(Hero hero, Entered _)
    {
        hero.Buffs.Expire(hero.Clock.Seconds);
        foreach (var buff in hero.Buffs.All) hero.WatchBuff(buff);
    }

    /// <summary>A client gives only the buffs of fights: nothing that helps at the workbench.</summary>
    public static void On(Hero hero, Request_35_2 request)
    {
        if (FindRow<SysBuffVo>(request.buffId * 100L + request.lvl) is not { } row || com.game.utils.VoUtils.IsGlobalBuff(row)) return;
        if (request.type == Monster) FightRules.Living(hero, request.objectId)?.GiveBuff(hero, row);
        else if (request.type == Player && hero.World.Find(request.objectId) is { IsFallen: false } bearer && bearer.Place == hero.Place)
        {
            bearer.GiveBuff(request.buffId, request.lvl, by: hero);
            if (bearer.IsInvented) Gnaw(bearer, hero, row);
        }
    }

    /// <summary>Players tell what a poison or a fire takes from them. For the cast nobody does.</summary>
    private static void Gnaw(Hero bearer, Hero giver, SysBuffVo row)
    {
        if (row is not { is_debuff: true, last_interval: > 0, valueArray: [(int)PropertyConst.hp, var mode, var value, ..] }) return;
        var buff = bearer.Buffs.All.Find(one => one.Id == row.id);
        var amount = mode == BuffMode.AS_SHARE ? bearer.Health * (ulong)value / 10_000 : (ulong)value;
        GoOn();

        void GoOn() => bearer.After(row.last_interval / 1000.0, () =>
        {
            if (buff == null || !bearer.Buffs.All.Contains(buff) || giver.Place != bearer.Place) return;
            bearer.Hurt(amount, by: giver, reporter: giver);
            GoOn();
        });
    }

    /// <summary>A client takes all buffs off when its hero falls or comes to town. Those that are not of the fight are given back.</summary>
    public static void On(Hero hero, Request_35_4 request)
    {
        if (request.objectId != hero.Id || hero.Buffs.Rows().FirstOrDefault(row => row.id == request.buffId) is not { } row) return;
        if (row.dead_remove) hero.TakeBuff(request.buffId);
        else hero.Send(hero.BuffInfo());
    }

    public static void On(Hero hero, Request_35_7 request)
    {
        if (request.type != Player) return;
        if (request.opt == BuffControl.UPDATE_ADD_HP) hero.Heal(request.diff, reporter: hero);
        else hero.Hurt(request.diff, reporter: hero);
    }

    public static void On(Hero hero, Request_13_14 buff) => hero.Place?.Tell(new SkillPetBuffMsg_13_14
    {
        rid = buff.rid, buffId = buff.buffId, level = buff.level, actorType = buff.actorType, actorId = buff.actorId,
    }, except: hero);

    /// <summary>Speed is left to the client, which lays a buff's share on the walk itself.</summary>
    public static void On(Hero hero, Attributes sum)
    {
        foreach (var row in hero.Buffs.Rows())
        {
            if (row is not { type: BuffConst.BUFF_TYPE_ATTR, valueArray: [var id, var mode, var amount, ..] }) continue;
            if (id is >= BuffMode.FIRST_STATE or (int)PropertyConst.speed) continue;
            if (mode == BuffMode.AS_SHARE) sum.AddShare((PropertyConst)id, row.is_debuff ? -amount : amount);
            else sum.Add((PropertyConst)id, row.is_debuff ? -amount : amount);
        }
    }

    public static void On(Hero hero, PRoleAttr sheet) => sheet.buffList = hero.Buffs.Pairs();
}
