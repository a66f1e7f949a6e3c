namespace Lanternvale.Roads;

/// <summary>What the roads of lovers share.</summary>
public abstract class LoveRoad : Road
{
    protected static LoveMode Love => LoveMode.Instance;

    protected Hero Linnet => Cast["Linnet"];

    protected void AsSingle(int level = 0) => AsVeteran(level: level, stage: static hero => hero.Part());

    protected void AsLover(uint closeness, uint map = 10000, Action<Hero>? stage = null)
    {
        AsVeteran(map: map, stage: hero =>
        {
            hero.Befriend(hero.World.Cast["Linnet"], closeness);
            hero.Couple(hero.World.Cast["Linnet"], LoveState.Love);
            stage?.Invoke(hero);
        });
        Expect(() => LoveMode.Lover?.intimate == closeness);
    }

    protected void OpenTab(string tab)
    {
        Open(LoveView.Instance.OpenView);
        Click($"tabs/{tab}");
    }
}
