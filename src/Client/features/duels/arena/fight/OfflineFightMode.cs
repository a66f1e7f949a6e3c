namespace com.game.module.Arena;

/// <summary>The mode of a fight against the copy of another player, which this client plays and judges.</summary>
public abstract class OfflineFightMode<T> : BaseMode<T> where T : OfflineFightMode<T>, new()
{
    private const ulong OpponentId = uint.MaxValue;
    private const int CampsApart = 2;

    /// <summary>The record that stands on the map.</summary>
    public PlayerVo vsPlayerAttr { get; private set; } = new();

    /// <summary>The same opponent without buffs.</summary>
    public PlayerVo? baseVsPlayerAttr { get; private set; }

    /// <param name="adjust">What the feature knows better than the robot.</param>
    protected void BuildOpponent(PRobot robot, Action<PlayerVo>? adjust = null)
    {
        vsPlayerAttr = Copy();
        baseVsPlayerAttr = Copy();

        PlayerVo Copy()
        {
            var copy = VoUtils.ToPlayerVo(robot)!;
            copy.Id = OpponentId;
            copy.fightCamp = (byte)(MeVo.instance.fightCamp + CampsApart);
            adjust?.Invoke(copy);
            return copy;
        }
    }
}

/// <summary>Such a fight that begins with a countdown, and can be given up.</summary>
public abstract class LadderMode<T> : OfflineFightMode<T> where T : LadderMode<T>, new()
{
    private const uint CountdownSeconds = 3;

    /// <summary>The server has settled the fight. Until then every decisive event is reported.</summary>
    public bool IsBattleEnd { get; set; }

    public PlayerDisplay? challenger { get; private set; }

    protected bool isStarted { get; private set; }

    public void CountdownArena()
    {
        isStarted = false;
        challenger = null;
        PkStartCountdownControl.StartCountdown(CountdownSeconds, () =>
        {
            isStarted = true;
            setChallenger(challenger);
        });
    }

    /// <summary>Whenever its model comes, the opponent waits for the countdown.</summary>
    public void setChallenger(PlayerDisplay? roleDisplay)
    {
        challenger = roleDisplay;
        roleDisplay?.Controller?.AiController?.SetAi(isStarted);
    }

    public void SendChallengeResult(byte result)
    {
        if (IsBattleEnd) return;
        Report(result);
        MapControl.Instance.CanChangeBody = false;
    }

    protected abstract void Report(byte result);
}
