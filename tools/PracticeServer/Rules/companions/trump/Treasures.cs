namespace Lanternvale.PracticeServer.Rules;

/// <summary>The treasures of a hero.</summary>
public sealed class Treasures
{
    public List<PTrump> Owned = [];

    /// <summary>The treasure, or the stage of the track, that is out; 0 for none.</summary>
    public uint Out;

    /// <summary>The look in which it is out, from 1.</summary>
    public byte Look = 1;

    public static PTrump Of(Hero hero, uint id) => hero.Record<Treasures>().Owned.Find(trump => trump.trumpId == id) ?? throw No.SuchThing;

    public static PTrump Give(Hero hero, uint id)
    {
        var row = Row<SysTrumpVo>(id);
        var trump = new PTrump
        {
            trumpId = id, grade = 1, talentSkill = row.talent_skill, normalSkills = [.. row.normal_skill], trainTmp = [],
            train = [.. row.att.Select(static one => new PKeyValue { key = one[0], val = one[1] })],
        };
        hero.Record<Treasures>().Owned.Add(trump);
        Tell(hero, trump);
        return trump;
    }

    public static SysTrumpStar StarOf(PTrump trump) => FindStar(trump) ?? throw No.SuchThing;

    /// <summary>What is trained, raised by the treasure's stars. One that the tables do not know gives nothing: all rankings ask for it.</summary>
    public static IEnumerable<(PropertyConst Attribute, long Value)> Gives(PTrump trump) =>
        FindStar(trump) is { } star ? trump.train.Select(trained => Raising.Gift(trained, star.plus)) : [];

    /// <summary>After any change: its power is worked out anew, and the client hears of it.</summary>
    public static void Tell(Hero hero, PTrump trump)
    {
        trump.fightPoint = Raising.Worth(hero, Gives(trump));
        hero.Send(new TrumpInfoMsg_38_1 { isUpdate = true, list = [trump] });
    }

    private static SysTrumpStar? FindStar(PTrump trump) => Rows<SysTrumpStar>().FirstOrDefault(row => row.id == trump.trumpId && row.lvl == trump.star);
}
