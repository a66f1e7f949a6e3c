using Lanternvale.PracticeServer;
using Lanternvale.PracticeServer.Map;

namespace Lanternvale.Roads;

/// <summary>What the practice world tells arrives in the client as it was meant.</summary>
public sealed class PracticeRoads : Road
{
    private const uint Meadow = 10001, TwoCellars = 29001, Rat = 1008, Whetstone = 100001;

    public void The_client_follows_its_hero_and_the_clock()
    {
        AsVeteran(level: 100);
        Expect(() => Me.Level == Hero.Level && Me.FightPoint == Hero.Power && (long)Me.gold == Hero.Count(Currency.Gold));

        var level = Hero.Level;
        Hero.Give(Verbs.Exp((long)Hero.ExpFull + 5), Verbs.Gold(77), Verbs.Item(Whetstone, 3));
        Expect(() => Me.Level == level + 1 && Me.exp == Hero.Exp && Me.Hp == Hero.Health && (long)Me.gold == Hero.Count(Currency.Gold));
        Expect(() => GoodsMode.Instance.getGoodsCountInBag(Whetstone, -1) == Hero.Count(Whetstone));

        Server.World.Advance(TimeSpan.FromDays(3));
        Expect(() => Math.Abs(ServerTime.Instance.Timestamp - Hero.Clock.Now) <= 1);
    }

    public void Through_two_phases_of_an_instance_and_back()
    {
        AsVeteran(map: Meadow);
        var outside = Here;
        var cellars = new Instance(Server.World, TwoCellars) { Waves = [new(new Pack(Rat, 3))] };
        Hero.SendTo(cellars);
        Arrive(TwoCellars);
        Until(() => AppMap.Instance.MonsterNumber == 3);
        Station("first-wave");

        foreach (var rat in cellars.Beasts.ToArray()) cellars.Fell(rat, Hero);
        Until(() => cellars is { Phase: 2, WaveNumber: 1 }, 30);
        Arrive(TwoCellars);
        Until(() => AppMap.Instance.MonsterNumber == cellars.Waves[0].Packs.Length);

        Open(() => CopyMode.Instance.ApplyQuitCopy());
        Arrive(Meadow);
        Expect(() => Vector3.Distance(Here, outside) < 1);
    }
}
