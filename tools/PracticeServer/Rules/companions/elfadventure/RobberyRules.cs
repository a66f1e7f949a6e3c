using static com.game.module.ElfAdventure.ElfAdventureMode;

namespace Lanternvale.PracticeServer.Rules;

/// <summary>The invented players always have errands on the road, one of each sort, and never mind being robbed.</summary>
public static class RobberyRules
{
    public static readonly Refusal HasRobbed = new(11033), RobbedAlready = new(11034);

    public sealed class Ambush
    {
        public List<PElfAdventureRob> Targets = [];

        /// <summary>The elves that have robbed today.</summary>
        public List<uint> Used = [];
    }

    public static object On(Hero hero, Request_110_36 _)
    {
        if (hero.Record<Ambush>().Targets is []) LookAround(hero);
        return new ElfAdventureRobTaskMsg_110_36 { count = (byte)Robberies(hero).Left, list = hero.Record<Ambush>().Targets };
    }

    public static object On(Hero hero, Request_110_37 request)
    {
        hero.NeedGate(UIGuideConst.UI_ELFADVENTURE);
        var ambush = hero.Record<Ambush>();
        var target = ambush.Targets.Find(target => (target.roleId, target.id) == (request.roleId, request.id)) ?? throw No.SuchThing;
        Need(target.beRob == 0, RobbedAlready);
        Need(!request.elfList.Exists(ambush.Used.Contains), HasRobbed);
        ErrandRules.PartyOf(hero, request.elfList, target.fightPoint);
        Robberies(hero).Use();
        target.beRob = 1;
        ambush.Used.AddRange(request.elfList);
        hero.LetFloat(hero.Give(target.reward.Select(static part => Item(part.key, part.val))));
        return new ElfAdventureRobMsg_110_37 { roleId = target.roleId, id = target.id };
    }

    public static object On(Hero hero, Request_110_38 _)
    {
        LookAround(hero);
        hero.Send(new ElfAdventureRobRefreshMsg_110_38());
        return On(hero, new Request_110_36());
    }

    public static object On(Hero hero, Request_110_40 _) => new ElfAdventureRobElfMsg_110_40 { list = hero.Record<Ambush>().Used };

    public static void On(Hero hero, NewDay _)
    {
        hero.Record<Ambush>().Targets = [];
        hero.Record<Ambush>().Used = [];
    }

    public static Allowance Robberies(Hero hero) => hero.Daily("elves.robbery", ErrandRules.Allowed(hero, RobCount));

    /// <summary>The last of them travels without a name.</summary>
    private static void LookAround(Hero hero)
    {
        var cast = hero.World.Everybody.Where(other => other.IsInvented && other != hero).ToList();
        var first = hero.Chance.Next(cast.Count);
        hero.Record<Ambush>().Targets = [.. Rows<SysAdventureRobVo>().Select((row, i) => Target(hero, cast[(first + i) % cast.Count], row))];
        hero.Record<Ambush>().Targets[^1].name = "";
    }

    private static PElfAdventureRob Target(Hero robber, Hero owner, SysAdventureRobVo row) => new()
    {
        roleId = owner.Id, id = (byte)row.id, name = owner.Name, job = owner.Job, fightPoint = (uint)robber.Chance.Next(row.request[0], row.request[1] + 1),
        reward = [.. row.reward.Select(static part => new PKeyValue { key = (uint)part[0], val = (uint)part[1] })],
    };
}
