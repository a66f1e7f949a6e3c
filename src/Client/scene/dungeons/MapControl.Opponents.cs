namespace com.world.bases;

// Opponents and mates that the server does not send: the client plays them. The features that prepare such a fight place them when the
// scene is entered.
public sealed partial class MapControl
{
    private const int OpponentSlot = 3, PetSlots = 2;

    /// <summary>The list after a fight: the player and its two pets, the opponent and its two.</summary>
    public static CacheDamageVo[] DamageVos { get; } = [new(), new(), new(), new(), new(), new()];

    /// <summary>The opponents of the ladders.</summary>
    public void CreateChallenger(PlayerVo vs) => PlaceListed(vs, 19, 19);
    public void CreateShenMoDianChallenger(PlayerVo vs) => PlaceListed(vs, 22, 32);
    public void CreateAdventurer(PlayerVo vs) => Place(vs, 12, 12);

    /// <summary>The player's own shadow.</summary>
    public void CreateDevilMe(PlayerVo shadow) => Place(shadow, 15, 16);

    /// <summary>Stands where its feature has put it.</summary>
    public void CreateGuildRiftChallenger(PlayerVo vs)
    {
        List(vs);
        Place(vs);
    }

    /// <summary>Always of the other side.</summary>
    public void CreatePVPDuelEnemy(PlayerVo enemy)
    {
        enemy.fightCamp = (byte)(MeVo.instance.fightCamp == 1 ? 2 : 1);
        PlayerMgr.Instance.addPlayer(enemy);
    }

    /// <summary>Mates of a team whose members are all played here: the server need not follow their steps.</summary>
    public void createTeammateRobot(IEnumerable<PlayerVo> mates)
    {
        MapParser.Instance.NeedSyn = false;
        DamageVos[0].Clear();
        foreach (var mate in mates)
        {
            mate.fightCamp = MeVo.instance.fightCamp;
            PlayerMgr.Instance.addPlayer(mate);
        }
    }

    /// <summary>Their places are told in tiles.</summary>
    public void CreateGuardTeammates(IEnumerable<PlayerVo> mates)
    {
        foreach (var mate in mates) Place(mate, (int)mate.X, (int)mate.Y);
    }

    private static void PlaceListed(PlayerVo vs, int tileX, int tileY)
    {
        List(vs);
        Place(vs, tileX, tileY);
    }

    private static void Place(PlayerVo vs, int tileX, int tileY)
    {
        (vs.X, vs.Y) = (TileConstant.ToWorld(tileX), TileConstant.ToWorld(tileY));
        Place(vs);
    }

    private static void Place(PlayerVo vs)
    {
        (vs.mapId, vs.isMachine) = (MeVo.instance.mapId, true);
        PlayerMgr.Instance.addPlayer(vs);
    }

    /// <summary>What the opponent and its first pets deal is listed after the fight.</summary>
    private static void List(PlayerVo vs)
    {
        Take(vs, OpponentSlot);
        for (var i = 0; i < Math.Min(vs.lingBaoList.Count, PetSlots); i++) Take(vs.lingBaoList[i], OpponentSlot + 1 + i);

        static void Take(BaseRoleVo actor, int slot)
        {
            actor.CacheDamageVo = DamageVos[slot];
            actor.CacheDamageVo.Name = actor.Name ?? "";
        }
    }
}
