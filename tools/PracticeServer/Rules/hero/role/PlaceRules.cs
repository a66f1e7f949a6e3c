namespace Lanternvale.PracticeServer.Rules;

/// <summary>The ten places of an outfit keep how far they have been developed, whatever is worn there.</summary>
public static class PlaceRules
{
    private const int Count = 10;

    public sealed class Places
    {
        public List<PEquipPos> All = [.. Enumerable.Range(1, Count).Select(static place => new PEquipPos { pos = (byte)place })];
    }

    public static object On(Hero hero, Request_14_2 request) =>
        new SmeltGetEquipInfoMsg_14_2 { info = hero.Record<Places>().All.FindAll(place => request.pos == 0 || place.pos == request.pos) };

    public static void On(Hero hero, NewVeteran _) => Develop(hero, strengthened: 8, refined: 4);

    public static void On(Hero hero, NewInvented _) => Develop(hero, strengthened: hero.Level / 14, refined: hero.Level / 30);

    /// <summary>The highest bonus that every place has reached.</summary>
    public static void On(Hero hero, Attributes sum)
    {
        var places = hero.Record<Places>().All;
        var strengthened = places.Min(static place => place.stren);
        var refined = places.Min(static place => place.refine);
        sum.Add(Rows<SysStrenthVo>().LastOrDefault(row => row.unikey <= strengthened && row.att.Length > 0)?.att ?? []);
        sum.Add(Rows<SysPurify>().LastOrDefault(row => row.unikey <= refined && row.target.Length > 0)?.target ?? []);
    }

    /// <summary>The first places are a little ahead, as with anybody who starts at the weapon.</summary>
    private static void Develop(Hero hero, int strengthened, int refined)
    {
        foreach (var place in hero.Record<Places>().All)
        {
            place.stren = (ushort)(strengthened + (place.pos <= 3 ? 2 : 0));
            place.refine = (ushort)refined;
        }
    }
}
