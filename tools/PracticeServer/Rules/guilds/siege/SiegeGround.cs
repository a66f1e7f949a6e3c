using System.Numerics;
using com.game.module.Siege;

namespace Lanternvale.PracticeServer.Rules;

/// <summary>The field or the keep, with a few of the other side, who go for the player when they are near and get up again.</summary>
public sealed class SiegeGround : Instance
{
    /// <summary>The flag is of the second camp, and so are those who defend it.</summary>
    private const byte Outside = 1, WithTheFlag = 2;

    /// <summary>Who storms alone stands no chance against as many as come to storm.</summary>
    private const int Stormers = 3, Defenders = 1;

    private const int
        Ahead = 9,
        RisesAfter = 10,
        Sight = 12,
        Pace = 2,
        Wear = 750;

    private readonly Hero _player;
    private readonly byte _side;
    private Beast? _flag;

    public SiegeGround(Hero player, uint map) : base(player.World, map)
    {
        _player = player;
        _side = Castle.SideOf(player);
        Waves = [];
        Seconds = (int)player.Clock.Until(SiegeRules.Hours.In(World).Closes);
    }

    public static Vector2 FlagSpot => GameContent.Map(MapTypeConst.SIEGE_BATTLE)!.elements.First(static mark => mark.id == SiegeMode.FlagMonster) is var mark
        ? new(mark.tx, mark.ty) : default;

    private bool Defends => _side == SiegeMode.Defenders;
    private List<Hero> Standing => [.. Folk.Where(static one => one is { IsHere: true, Hero.IsFallen: false }).Select(static one => one.Hero)];

    /// <summary>Those of the other side who wait for the hero.</summary>
    internal static List<Hero> Rivals(Hero hero)
    {
        var defends = Castle.SideOf(hero) == SiegeMode.Defenders;
        var foes = (defends ? Castle.Stormer(hero.World) : Castle.Holder(hero.World))?.Heroes ?? [];
        return [.. foes.Where(static one => one is { IsInvented: true, Place: not Instance }).OrderBy(static one => one.Level).Take(defends ? Stormers : Defenders)];
    }

    public static void On(Hero hero, PMapRole portrait)
    {
        if (hero.Place is SiegeGround) portrait.camp = CampOf(hero);
    }

    public static void On(Hero hero, Fallen fall)
    {
        if (hero.Place is not SiegeGround { Result: null } ground) return;
        var tally = ground._player.Record<SiegeRules.Tally>();
        if (hero == ground._player) tally.Falls++;
        else
        {
            if (fall.Killer == ground._player) tally.Kills++;
            ground.After(RisesAfter, () => HealthRules.Raise(hero));
        }
        if (ground is { Map: MapTypeConst.SIEGE_KING, _side: SiegeMode.Attackers, Standing: [] }) Castle.In(hero.World).HasFallen = true;
        ground.Show();
    }

    /// <summary>The client has to know the sides first. Who signs in here has not read them at the gate.</summary>
    public override MapSightMsg_4_2 Receive(Hero hero)
    {
        hero.Send(SiegeRules.On(hero, new Request_116_7()));
        var sight = base.Receive(hero);
        sight.camp = CampOf(hero);
        return sight;
    }

    protected override void OnEntered(Hero hero)
    {
        if (!hero.Record<SiegeRules.Tally>().WasThere) hero.Did(new TookPart(UIGuideConst.UI_GUILD_SIEGEVIEW));
        hero.Record<SiegeRules.Tally>().WasThere = true;
        if (hero.Once("siege.stood") is { Left: > 0 } first) first.Use();
        Show();
    }

    /// <summary>Who comes back after a lost link finds it as it was.</summary>
    protected override void OnBegun()
    {
        foreach (var rival in Rivals(_player))
            rival.SendTo(this, Arrival().X, (ushort)(Arrival().Y + Ahead));
        foreach (var rival in Folk) rival.Foes = () => Sees(rival.Hero) ? [_player] : [];
        if (Map == MapTypeConst.SIEGE_BATTLE && Castle.In(World).FlagHp > 0)
            _flag = Spawn(SiegeMode.FlagMonster, FlagSpot, (Castle.Holder(World)?.Id ?? 0, _player.Server), Castle.In(World));
        Every(Pace, WearTheFlag);
        Show();
    }

    protected override void OnSlain(Beast beast, Hero killer) => Show();

    protected override void OnLost(Hero hero) => hero.SendBack();

    protected override void OnLeft(Hero hero)
    {
        foreach (var rival in Folk) rival.Hero.Recover();
    }

    private static byte CampOf(Hero hero) => Castle.SideOf(hero) == SiegeMode.Defenders ? WithTheFlag : Outside;

    private bool Sees(Hero rival) => !_player.IsFallen && Math.Abs(rival.X - _player.X) <= Sight && Math.Abs(rival.Y - _player.Y) <= Sight;

    /// <summary>Stormers whom the player does not keep busy tear at it; with several defenders, all of theirs together no faster.</summary>
    private void WearTheFlag()
    {
        var grounds = World.Online.Count(static one => one.Place is SiegeGround { Defends: true, _flag: not null });
        if (Defends) _flag?.Wane((ulong)(Wear * Standing.Count(rival => !Sees(rival)) / grounds));
        Show();
    }

    private void Show()
    {
        var tally = _player.Record<SiegeRules.Tally>();
        _player.Send(new GuildSiegeKillDeadMsg_116_10 { killNum = tally.Kills, deadNum = tally.Falls });
        _player.Send(new GuildSiegeInnerNumMsg_116_8
        {
            campDef = SiegeRules.Count(World, SiegeMode.Defenders, MapTypeConst.SIEGE_KING),
            campAtt = SiegeRules.Count(World, SiegeMode.Attackers, MapTypeConst.SIEGE_KING),
            siegeGuild = (Castle.In(World).HasFallen ? Castle.Stormer(World) : Castle.Holder(World))?.Id ?? 0,
        });
    }
}
