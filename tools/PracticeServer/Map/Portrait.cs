namespace Lanternvale.PracticeServer.Map;

/// <summary>What others see of a player.</summary>
public static class Portrait
{
    public static PMapRole Of(Character player)
    {
        var health = player.Health;
        return new()
        {
            id = player.Id, name = player.Name, sex = player.Sex, level = player.Level, job = player.Job, mapId = player.Map, x = player.X, y = player.Y,
            hp = health, hpFull = health, fightPoint = player.Level * 120u, camp = 1,
        };
    }
}
