namespace com.game.module.Arena;

// From the challenge to the return.
public sealed partial class ArenaMode
{
    private const string SkipKey = "ArenaFight_isSkip";

    /// <summary>The place in the list of the challenger that was pressed last.</summary>
    public int selectHeroSub { get; set; }

    /// <summary>Kept from the request on, for the list is renewed every few seconds.</summary>
    private ChallengerVo? challenged;

    /// <summary>The server settles the fights alone.</summary>
    public static bool SkipsFights
    {
        get => LocalVarManager.GetBool(SkipKey);
        set => LocalVarManager.SetBool(SkipKey, value);
    }

    /// <summary>The last challenge was settled by the server, whatever the switch says by now.</summary>
    public bool IsSkipping { get; set; }

    /// <summary>The window opens again in the next town.</summary>
    public bool showArenaView { get; set; }

    public void ApplyStartChallenge(ulong challengerId, ushort challengerRank, bool isSkip)
    {
        IsSkipping = isSkip;
        challenged = challengerList.Find(offered => offered.roleId == challengerId && offered.rank == challengerRank);
        SendOnce(Module_19.write_19_10(challengerId, challengerRank, (byte)(isSkip ? 1 : 0)));
    }

    public void UpdateVserAttr(PRobot robot)
    {
        BuildOpponent(robot, copy =>
        {
            if (challenged != null)
            {
                copy.FightPoint = challenged.fightNum;
                copy.Name = GetChallengerName(challenged);
            }
        });
        showArenaView = true;
    }

    [At(EnterWild.Arena)]
    public void OnEnterCity()
    {
        var reopens = showArenaView && !showCharge;
        showCharge = false;
        showArenaView = false;
        if (reopens && OpenLevelLimitManager.CheckOpenState(UIGuideConst.UI_GUIDE_ARENA, true)) UIGuideConst.openByUIGuideID2(UIGuideConst.UI_GUIDE_ARENA);
    }

    protected override void Report(byte result) => Send(Module_19.write_19_5(result));

    [At(Opponents.Arena)]
    private static bool MeetChallenger()
    {
        if (MapParser.Instance.MapId != MapTypeConst.ARENA_MAP) return false;
        GuildRiftMode.Existing?.setChallenger(null);
        ShenMoDianMode.Existing?.setChallenger(null);
        Instance.CountdownArena();
        MapControl.Instance.CreateChallenger();
        return true;
    }
}
