namespace com.world.bases;

// Opponents and mates that the server does not send: the client plays them. The features that prepare such a fight keep their records.
public sealed partial class MapControl
{
    private const int OpponentSlot = 3, PetSlots = 2;

    /// <summary>After a lost link they go on counting what each has dealt.</summary>
    private static bool IsBackAmongRobots => TeamCopyMode.Existing is { ListDamages.Count: > 0 };

    [At(EnterScene.Opponents)]
    private static void MeetOpponents() => Moments.RunFirstMatch<Opponents>();

    [At(Opponents.Duel)]
    private bool MeetDuelEnemy()
    {
        if (!MapParser.Instance.IsPVPMap) return false;
        CreatePVPDuelEnemy();
        return true;
    }

    /// <summary>The server need not follow the steps of a team whose members are all played here.</summary>
    [At(Opponents.TeamRobots)]
    private bool MeetTeam()
    {
        if (TeamCopyMode.Instance is { IsTeamCopyMap: false, IsXiaoLingShi: false }) return false;
        if (!TeamCopyMode.Instance.IsTeammateRobot) return true;
        MapParser.Instance.NeedSyn = false;
        createTeammateRobot();
        return true;
    }

    [At(Opponents.Nobody)]
    private static void DismissChallengers()
    {
        GuildRiftMode.Existing?.setChallenger(null);
        ArenaMode.Existing?.setChallenger(null);
        ShenMoDianMode.Existing?.setChallenger(null);
    }

    public void CreateChallenger() => PlaceListed(ArenaMode.Instance.vsPlayerAttr, 19, 19);

    public void CreateShenMoDianChallenger() => PlaceListed(ShenMoDianMode.Instance.vsPlayerAttr, 22, 32);

    public void CreateAdventurer() => Place(AdventureMode.Instance.vsPlayerAttr, 12, 12);

    /// <summary>The player's own shadow.</summary>
    public void CreateDevilMe() => Place(StateLevelModel.Instance.createDevilMeVo(), 15, 16);

    /// <summary>Stands where its feature has put it, and comes only once.</summary>
    public void CreateGuildRiftChallenger()
    {
        if (GuildRiftMode.Instance.vsPlayerAttr is not { } vs) return;
        GuildRiftMode.Instance.vsPlayerAttr = null;
        List(vs);
        Place(vs);
    }

    /// <summary>Always of the other side.</summary>
    public void CreatePVPDuelEnemy()
    {
        if (PVPDuelMode.Instance.Enemy is not { } enemy) return;
        enemy.fightCamp = (byte)(MeVo.instance.fightCamp == 1 ? 2 : 1);
        PlayerMgr.Instance.addPlayer(enemy);
    }

    public void createTeammateRobot()
    {
        if (!IsBackAmongRobots) DamageInfoView.DamageVos[0].Clear();
        foreach (var mate in TeamCopyMode.Instance.ListTeammate)
        {
            mate.fightCamp = MeVo.instance.fightCamp;
            PlayerMgr.Instance.addPlayer(mate);
        }
    }

    public void CreateGuardTeammates()
    {
        var guard = GuardMode.Instance;
        foreach (var (mate, post) in guard.teammateAttrs.Zip(guard.baseTeammateAttrs)) Place(mate, (int)post.X, (int)post.Y);
    }

    private static void PlaceListed(PlayerVo? vs, int tileX, int tileY)
    {
        if (vs == null) return;
        List(vs);
        Place(vs, tileX, tileY);
    }

    private static void Place(PlayerVo? vs, int tileX, int tileY)
    {
        if (vs == null) return;
        vs.X = TileConstant.ToWorld(tileX);
        vs.Y = TileConstant.ToWorld(tileY);
        Place(vs);
    }

    private static void Place(PlayerVo vs)
    {
        vs.mapId = MeVo.instance.mapId;
        vs.isMachine = true;
        PlayerMgr.Instance.addPlayer(vs);
    }

    /// <summary>What the opponent and its first pets deal is listed after the fight.</summary>
    private static void List(PlayerVo vs)
    {
        Take(vs, OpponentSlot);
        for (var i = 0; i < Math.Min(vs.lingBaoList.Count, PetSlots); i++) Take(vs.lingBaoList[i], OpponentSlot + 1 + i);

        static void Take(BaseRoleVo actor, int slot)
        {
            actor.CacheDamageVo = DamageInfoView.DamageVos[slot];
            actor.CacheDamageVo.Name = actor.Name ?? "";
        }
    }
}
