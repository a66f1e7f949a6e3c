namespace Lanternvale.PracticeServer.Rules;

/// <summary>A veteran has kept a few pieces of another calling, which are good for nothing but taking apart.</summary>
public static class SpareGear
{
    private const uint FirstBoots = 37008, PerCalling = 100, PerQuality = 10;

    [Late]
    public static void On(Hero hero, NewVeteran _)
    {
        var boots = FirstBoots + PerCalling * (uint)(hero.Job % 3 + 1);
        hero.Give(Item(boots), Item(boots + PerQuality));
    }
}
