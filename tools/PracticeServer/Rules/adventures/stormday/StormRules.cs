using static com.game.module.StormDay.StormDayMode;

namespace Lanternvale.PracticeServer.Rules;

/// <summary>On six days of the week one track has the wind behind it: some attempts on it are paid back by the next morning's post.</summary>
public static class StormRules
{
    private const int Chance = 2000;

    private sealed record Storm(uint Id, string Name, int Guide, Type Track);

    public sealed class Owed
    {
        public List<PGoodsSimple> Goods = [];
    }

    private static Storm? Today(Hero hero) => hero.Clock.Date.DayOfWeek switch
    {
        DayOfWeek.Monday => new(WindID, "Wings", UIGuideConst.UI_GUIDE_WING, typeof(WingTrack)),
        DayOfWeek.Wednesday => new(MountID, "Mounts", UIGuideConst.UI_GUIDE_MOUNT_ADVANCE, typeof(MountTrack)),
        DayOfWeek.Thursday => new(SpectralID, "Spirits", UIGuideConst.UI_HUANLING, typeof(SpiritTrack)),
        DayOfWeek.Friday => new(MagicID, "Weapons", UIGuideConst.UI_ShenBing, typeof(WeaponTrack)),
        DayOfWeek.Saturday => new(GodWaitsID, "Dancers", UIGuideConst.UI_DANCER, typeof(DancerTrack)),
        DayOfWeek.Sunday => new(MagicBookID, "Books", UIGuideConst.UI_SPELLBOOK, typeof(SpellbookTrack)),
        _ => null,
    };

    public static void On(Hero hero, Advanced advanced)
    {
        if (advanced.Track.GetType() != Today(hero)?.Track || !hero.Chance.Hits(Chance)) return;
        if (advanced.Track.StageAt(advanced.Track.Of(hero).Stage) is { } stage) hero.Record<Owed>().Goods.Add(Item(stage.Item, stage.Need, bound: true));
    }

    public static void On(Hero hero, NewDay _)
    {
        var owed = hero.Record<Owed>();
        if (owed.Goods.Count > 0) hero.Mail("After the storm", "The wind has blown some of your materials back to your door.",
            [.. from one in owed.Goods group one by one.id into same select Item(same.Key, same.Sum(static one => one.count), bound: true)]);
        owed.Goods = [];
    }

    [State]
    public static GiftStormDayMsg_29_103 Describe(Hero hero) => new()
    {
        list = Today(hero) is not { } storm ? []
            : [new() { id = storm.Id, name = storm.Name, value = Chance, skipId = (uint)storm.Guide, time = hero.Clock.Until(hero.Clock.Midnight + WorldClock.Day) }],
    };
}
