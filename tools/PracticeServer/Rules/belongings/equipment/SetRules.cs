namespace Lanternvale.PracticeServer.Rules;

/// <summary>Everybody has the first set on. The veteran owns a second, with a few old things in it.</summary>
public static class SetRules
{
    public const uint FeltHat = 21002, PaddedCoat = 21003, OldBoots = 21008;

    public sealed class Sets { public List<byte> Owned = [Belongings.FirstSet]; }

    public static void On(Hero hero, PRoleAttr sheet)
    {
        sheet.equipSet = Belongings.FirstSet;
        sheet.equipSetList = [.. hero.Record<Sets>().Owned];
    }

    /// <summary>Heroes who were saved before there were sets.</summary>
    public static void On(Hero hero, Entered _) => hero.Goods.Worn.ForEach(static piece => piece.set = Belongings.FirstSet);

    public static void On(Hero hero, NewVeteran _)
    {
        hero.Record<Sets>().Owned.Add(2);
        foreach (var kind in (uint[])[FeltHat, PaddedCoat, OldBoots]) hero.Goods.Wear(hero.Goods.Make(kind, bound: true), set: 2);
    }
}
