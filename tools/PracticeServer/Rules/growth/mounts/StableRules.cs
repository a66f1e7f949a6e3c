namespace Lanternvale.PracticeServer.Rules;

/// <summary>Mounts are made from their souls, trained on more of them, and gain stars on carrots.</summary>
public static class StableRules
{
    public const uint Mossback = 70001, BargeRat = 70003, Parsnip = 70004, Carrot = 500601;

    private const uint LuckAFailure = 250;

    public static object On(Hero hero, Request_66_1 _) => new MountInfoMsg_66_1 { list = hero.Record<Stable>().Owned };

    public static object On(Hero hero, Request_66_9 _) =>
        new MountEvolveAddRateMsg_66_9 { list = [.. hero.Record<Stable>().Luck.Select(static luck => new PKeyValue { key = luck.Key, val = luck.Value })] };

    public static object On(Hero hero, Request_66_2 request)
    {
        var (stable, row) = (hero.Record<Stable>(), Row<SysMount>(request.mountId));
        Need(!row.isDouble, No.SuchThing);
        Need(stable.Find(row.id) == null, No.AlreadyYours);
        hero.Pay(Item(row.soul_id, row.compound_soul));
        return new MountGetMsg_66_2 { mount = [stable.Add(row.id)] };
    }

    /// <summary>Grade 0 gets off. Whoever gets on has left the mount of the track.</summary>
    public static object On(Hero hero, Request_66_3 request)
    {
        var stable = hero.Record<Stable>();
        Need(request.grade <= LooksOf(hero, request.id), Track.TooEarly);
        var before = stable.Riding == request.id ? 0 : stable.Riding;
        stable.Saddle(request.grade == 0 ? 0 : request.id, request.grade);
        MountTrack.One.Of(hero).Look = 0;
        hero.Show(MapTypeConst.ROLE_UPDATE_MOUNT, stable.Riding, stable.Look, stable.Speed(), 0);
        hero.SeatPartner();
        return new MountRideMsg_66_3 { id = request.id, grade = request.grade, oldId = before };
    }

    public static object On(Hero hero, Request_66_5 request)
    {
        hero.NeedGate(UIGuideConst.UI_MOUNT_TRAIN);
        var mount = Owned(hero, request.id);
        var roll = mount.talentTmp = Raising.Roll(hero, Row<SysMount>(mount.mountId).soul_id, mount.talent, Stable.CapsOf(mount), request.isAuto);
        if (request.isAuto) KeepRoll(hero, mount);
        return new MountTrainMsg_66_5 { id = mount.mountId, isAuto = request.isAuto, value = roll, talent = mount.talent };
    }

    public static object On(Hero hero, Request_66_6 request)
    {
        var mount = Owned(hero, request.id);
        Need(mount.talentTmp is not [], Track.TooEarly);
        KeepRoll(hero, mount);
        return new MountTrainSaveMsg_66_6 { id = mount.mountId, value = mount.talent };
    }

    [Paced]
    public static object On(Hero hero, Request_66_7 request)
    {
        hero.NeedGate(UIGuideConst.UI_MOUNT_EVOLVE);
        var (mount, luck) = (Owned(hero, request.id), hero.Record<Stable>().Luck);
        var (step, saved) = (Stable.StarOf(mount), luck.GetValueOrDefault(mount.mountId));
        var chance = step.pro + (int)saved + hero.Buffs.BonusTo(step.pro, BuffConst.BUFF_TYPE_MOUNT_STEP, mount.star);
        var hasGrown = Raising.Evolve(hero, step.goods, chance, request.autoBuy == 1, request.useReplace == 1 ? GoodsConst.MOUNT_REPLACE : 0);
        luck[mount.mountId] = hasGrown ? 0 : saved + LuckAFailure;
        if (hasGrown) mount.star++;
        TellPower(hero, mount);
        return new MountEvolveMsg_66_7 { id = mount.mountId, star = mount.star, addRate = luck[mount.mountId] };
    }

    public static object On(Hero hero, Request_66_10 request)
    {
        var (mount, row) = (Owned(hero, request.id), Row<SysMount>(request.id));
        Raising.PayRebirth(hero, row.soul_id, row.rebirth_cost, mount.transLvl, mount.talent, Stable.CapsOf(mount));
        return new MountTransMsg_66_10 { id = mount.mountId, transLvl = ++mount.transLvl, talent = mount.talent };
    }

    /// <summary>One that the hero has already comes as its souls.</summary>
    public static void On(Hero hero, Obtained gain)
    {
        if (gain.Kind != Obtained.Mount || FindRow<SysMount>(gain.Id) is not { isDouble: false } row) return;
        if (hero.Record<Stable>().Find(row.id) != null) hero.Give(Item(row.soul_id, row.resolve_soul));
        else hero.Send(new MountGetMsg_66_2 { mount = [hero.Record<Stable>().Add(row.id)] });
    }

    /// <summary>Whoever sits on a hired mount as its time runs out gets off. Where nobody may ride, the client would not listen.</summary>
    public static void On(Hero hero, Entered _) => hero.Every(WorldClock.Minute, () =>
    {
        var stable = hero.Record<Stable>();
        if (stable.Riding == 0 || LooksOf(hero, stable.Riding) > 0 || hero.Place is not { Row.can_ride: true }) return;
        stable.Saddle(0, 0);
        hero.Show(MapTypeConst.ROLE_UPDATE_MOUNT, 0, 0, 0, 0);
        hero.SeatPartner();
    });

    /// <summary>A hired mount has gone home when its time is up.</summary>
    public static void On(Hero hero, PRoleAttr sheet)
    {
        if (hero.Record<Stable>() is { Riding: not 0 } stable && LooksOf(hero, stable.Riding) > 0)
        {
            sheet.mountId = stable.Riding;
            sheet.mountGrade = stable.Look;
            sheet.mountSpeed = stable.Speed();
        }
    }

    /// <summary>A mount for two helps as long as it is hired, ridden or not.</summary>
    public static void On(Hero hero, Attributes sum)
    {
        foreach (var (attribute, value) in hero.Record<Stable>().Owned.SelectMany(Stable.Gives)) sum.Add(attribute, value);
        foreach (var hired in hero.Record<LoveHomeRules.Household>().Mounts.Where(mount => mount.Value > hero.Clock.Now)) sum.Add(Row<SysMount>(hired.Key).fixed_att);
    }

    public static void On(Hero hero, NewVeteran _)
    {
        hero.Record<Stable>().Add(Mossback, star: 4);
        hero.Give(Item(Carrot, 60), Item(Row<SysMount>(Mossback).soul_id, 30));
    }

    /// <summary>Some of those who have come far are in the saddle.</summary>
    public static void On(Hero hero, NewInvented _)
    {
        const int fromLevel = 30, oneIn = 3, starsALook = 6;
        if (hero.Level < fromLevel || hero.Level % oneIn != 0) return;
        var (stable, kinds) = (hero.Record<Stable>(), Singles());
        var mount = stable.Add(kinds[hero.Level / oneIn % kinds.Count].id, (byte)(hero.Level / 10 % 3 * starsALook));
        stable.Saddle(mount.mountId, (byte)Stable.StarOf(mount).grade);
    }

    public static void On(World _, Shelves shelves)
    {
        shelves.Sell(Carrot, 10, Shelves.Companions);
        shelves.Sell(GoodsConst.MOUNT_REPLACE, 120, Shelves.Companions);
        foreach (var row in Singles()) shelves.Sell(row.soul_id, 10u * row.qlty, Shelves.Companions);
    }

    private static List<SysMount> Singles() => [.. Rows<SysMount>().Where(static row => !row.isDouble)];

    private static PMount Owned(Hero hero, uint id) => hero.Record<Stable>().Find(id) ?? throw No.SuchThing;

    /// <summary>How many looks of a mount the hero may ride.</summary>
    private static int LooksOf(Hero hero, uint id) => hero.Record<Stable>().Find(id) is { } mount ? Stable.StarOf(mount).grade
        : hero.Record<LoveHomeRules.Household>().Mounts.GetValueOrDefault(id) > hero.Clock.Now ? 1 : 0;

    private static void KeepRoll(Hero hero, PMount mount)
    {
        mount.talent = Raising.Apply(mount.talent, mount.talentTmp, Stable.CapsOf(mount));
        mount.talentTmp = [];
        TellPower(hero, mount);
    }

    private static void TellPower(Hero hero, PMount mount)
    {
        mount.fightPoint = Raising.Worth(hero, Stable.Gives(mount));
        hero.Send(new MountAttrUpdateMsg_66_8 { id = mount.mountId, fightPoint = mount.fightPoint, attr = mount.attr });
    }
}
