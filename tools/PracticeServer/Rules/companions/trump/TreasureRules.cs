namespace Lanternvale.PracticeServer.Rules;

/// <summary>Treasures are made from their soul stones, and grow on more of them.</summary>
public static class TreasureRules
{
    public const uint Pipkin = 201, Kettleby = 202, Hootlamp = 203, LampOil = 500181;

    private const uint CompanionsHealth = 1000, ShareOfTheMaster = 4, OneInTheCast = 7;

    public static object On(Hero hero, Request_38_1 _) => new TrumpInfoMsg_38_1 { list = hero.Record<Treasures>().Owned };

    public static object On(Hero hero, Request_38_2 request)
    {
        var row = FindRow<SysTrumpVo>(request.trumpId) ?? throw No.SuchThing;
        Need(!Owns(hero, row.id), No.AlreadyYours);
        hero.Pay(Item(row.soul_id, row.compound_soul));
        Treasures.Give(hero, row.id);
        return new TrumpGenerateMsg_38_2 { trumpId = (ushort)row.id };
    }

    [Paced]
    public static object On(Hero hero, Request_38_3 request)
    {
        hero.NeedGate(UIGuideConst.UI_TRUMP_EVOLVE);
        var trump = Treasures.Of(hero, request.trumpId);
        var step = Treasures.StarOf(trump);
        if (Raising.Evolve(hero, step.goods, step.pro, request.autoBuy == 1, request.useReplace == 1 ? GoodsConst.TRUMP_REPLACE : 0)) trump.star++;
        Treasures.Tell(hero, trump);
        return new TrumpEvolveMsg_38_3 { trumpId = trump.trumpId, star = trump.star };
    }

    public static object On(Hero hero, Request_38_5 request)
    {
        hero.NeedGate(UIGuideConst.UI_TRUMP_TRAIN);
        var (trump, row) = (Treasures.Of(hero, request.trumpId), Row<SysTrumpVo>(request.trumpId));
        var rolled = Raising.Roll(hero, row.soul_id, trump.train, CapsOf(trump, row), request.isAuto);
        if (request.isAuto) Keep(hero, trump, rolled);
        else trump.trainTmp = rolled;
        return new TrumpTrainMsg_38_5 { trumpId = trump.trumpId, isAuto = request.isAuto, value = rolled, talent = trump.train };
    }

    public static object On(Hero hero, Request_38_6 request)
    {
        var trump = Treasures.Of(hero, request.trumpId);
        Need(trump.trainTmp is not [], Track.TooEarly);
        var rolled = trump.trainTmp;
        trump.trainTmp = [];
        Keep(hero, trump, rolled);
        return new TrumpTrainSaveMsg_38_6 { trumpId = trump.trumpId, value = trump.train };
    }

    public static object On(Hero hero, Request_38_7 request)
    {
        var (trump, row) = (Treasures.Of(hero, request.trumpId), Row<SysTrumpVo>(request.trumpId));
        Raising.PayRebirth(hero, row.soul_id, row.rebirth_cost, trump.transLvl, trump.train, CapsOf(trump, row));
        trump.transLvl++;
        return new TrumpTransMsg_38_7 { trumpId = trump.trumpId, transLvl = trump.transLvl, talent = trump.train };
    }

    public static object On(Hero hero, Request_38_9 request)
    {
        Need(request.trumpId <= TreasureTrack.One.Of(hero).Stage || Owns(hero, request.trumpId), Track.TooEarly);
        if (Owns(hero, request.trumpId)) Need(request.grade <= Treasures.StarOf(Treasures.Of(hero, request.trumpId)).grade, Track.TooEarly);
        return SendOut(hero, request.trumpId, request.grade);
    }

    public static object On(Hero hero, Request_38_21 request)
    {
        var trump = Treasures.Of(hero, request.trumpId);
        return hero.TellOthers(hero.Audience(request.chatType), hero.Sign(new TrumpShowMsg_38_21
        {
            chatType = request.chatType, trumpId = trump.trumpId, star = trump.star, fightPoint = trump.fightPoint,
        }));
    }

    public static object On(Hero hero, Request_38_22 request) =>
        new TrumpGetShowMsg_38_22 { trumpInfo = Treasures.Of(hero.World.Find(request.roleId) ?? throw No.SuchThing, request.trumpId) };

    /// <summary>One that the hero has already comes as its stones.</summary>
    public static void On(Hero hero, Obtained gain)
    {
        if (gain.Kind != Obtained.Pet || FindRow<SysTrumpVo>(gain.Id) is not { } row) return;
        if (Owns(hero, row.id)) hero.Give(Item(row.soul_id, row.resolve_soul));
        else Treasures.Give(hero, row.id);
    }

    /// <summary>Also that there are none: a lost link may have ended a raid, in which others stood in.</summary>
    public static void On(Hero hero, Entered _) => hero.Send(Fielded(hero));

    /// <summary>The client keeps its strength as it was told. On each new map it has grown with its master.</summary>
    public static void On(Hero hero, Departed _)
    {
        if (!hero.HasLeft && hero.Record<Treasures>().Out != 0) hero.Send(Fielded(hero));
    }

    public static void On(Hero hero, PMapRole portrait)
    {
        if (hero.Record<Treasures>().Out != 0) portrait.petList = Seen(hero);
    }

    public static void On(Hero hero, Attributes sum)
    {
        foreach (var (attribute, value) in hero.Record<Treasures>().Owned.SelectMany(Treasures.Gives)) sum.Add(attribute, value);
    }

    public static void On(Hero hero, NewVeteran _)
    {
        foreach (var id in (uint[])[Kettleby, Hootlamp]) Treasures.Give(hero, id);
    }

    public static void On(Hero hero, NewInvented _)
    {
        var kinds = Rows<SysTrumpVo>().ToList();
        if (hero.Level < Row<SysGuideLimitVo>(UIGuideConst.UI_TRUMP_LIST_VIEW).lvl) return;
        var trump = Treasures.Give(hero, kinds[hero.Level % kinds.Count].id);
        if (hero.Id % OneInTheCast == 0) hero.Record<Treasures>().Out = trump.trumpId;
    }

    /// <summary>One of the cast shows everybody a treasure in the chat.</summary>
    public static void ShowOff(Hero hero)
    {
        if (hero.Record<Treasures>().Owned is [var first, ..]) hero.Try(new Request_38_21 { trumpId = first.trumpId, chatType = ChatRules.ToWorld });
    }

    /// <summary>Saved worlds may have weighed them otherwise.</summary>
    public static void On(World world, Started _)
    {
        foreach (var hero in world.Everybody)
            world.Guard(() => hero.Record<Treasures>().Owned.ForEach(trump => trump.fightPoint = Raising.Worth(hero, Treasures.Gives(trump))));
    }

    public static void On(World _, Shelves shelves)
    {
        foreach (var row in Rows<SysTrumpVo>()) shelves.Sell(row.soul_id, 30, Shelves.Companions);
        shelves.Sell(GoodsConst.TRUMP_REPLACE, 120, Shelves.Companions);
    }

    /// <summary>Who is challenged on a ladder brings the treasure that is out, or else the first.</summary>
    internal static PRobot Defender(this Hero hero)
    {
        var (robot, treasures) = (hero.Robot(), hero.Record<Treasures>());
        robot.trumpList = Companions(hero, treasures.Out != 0 ? treasures.Out : treasures.Owned.FirstOrDefault()?.trumpId ?? 0);
        return robot;
    }

    internal static object SendOut(Hero hero, uint id, byte look = 1)
    {
        hero.Record<Treasures>().Out = id;
        hero.Record<Treasures>().Look = Math.Max(look, (byte)1);
        hero.Place?.Tell(new MapPetActiveUpdateMsg_4_24 { rid = hero.Id, list = Seen(hero) }, except: hero);
        return Fielded(hero);
    }

    private static bool Owns(Hero hero, uint id) => hero.Record<Treasures>().Owned.Exists(trump => trump.trumpId == id);

    private static uint[] CapsOf(PTrump trump, SysTrumpVo row) => Raising.Caps(row.att, row.rebirth_limit, trump.transLvl);

    /// <summary>Clients dress a treasure by its star, so one that is out in an earlier look goes by that look's last star.</summary>
    private static byte StarShown(Hero hero, uint id) => (byte)Rows<SysTrumpStar>()
        .Where(row => row.id == id && row.grade <= hero.Record<Treasures>().Look && row.lvl <= Treasures.Of(hero, id).star).Max(static row => row.lvl);

    private static void Keep(Hero hero, PTrump trump, List<PKeyValue> rolled)
    {
        trump.train = Raising.Apply(trump.train, rolled, CapsOf(trump, Row<SysTrumpVo>(trump.trumpId)));
        Treasures.Tell(hero, trump);
    }

    private static List<PMapPet> Seen(Hero hero) =>
        hero.Record<Treasures>().Out is not 0 and var id ? [new() { roleId = hero.Id, trumpId = id, grade = 1, hp = CompanionsHealth, hpFull = CompanionsHealth }] : [];

    private static TrumpActiveMsg_38_9 Fielded(Hero hero) => new() { trumpList = Companions(hero, hero.Record<Treasures>().Out) };

    /// <summary>A companion strikes with a part of its master's strength.</summary>
    private static List<PTrumpActive> Companions(Hero hero, uint id)
    {
        if (id == 0) return [];
        var master = hero.Sheet().attr;
        var (row, figure) = (FindRow<SysTrumpVo>(id), FindRow<SysTrumpAdvance>(id));
        var attr = new PBaseAttr
        {
            hpFull = CompanionsHealth, hpCur = CompanionsHealth, hit = master.hit, speed = master.speed, fightPoint = hero.Power / ShareOfTheMaster,
            attType = master.attType, attPMin = master.attPMin / ShareOfTheMaster, attPMax = master.attPMax / ShareOfTheMaster,
            attMMin = master.attMMin / ShareOfTheMaster, attMMax = master.attMMax / ShareOfTheMaster,
        };
        var active = new PTrumpActive
        {
            trumpId = id, grade = hero.Record<Treasures>().Look, attr = attr, fightPoint = attr.fightPoint, star = row == null ? (byte)0 : StarShown(hero, id),
            talentSkills = [row?.talent_skill ?? figure!.talent_skill], normalSkills = [.. row?.normal_skill ?? figure!.normal_skill],
        };
        return [active];
    }
}
