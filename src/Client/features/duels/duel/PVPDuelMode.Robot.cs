namespace com.game.module.Duel;

// The robot fights once both its model and the server's word have come, in either order.
public sealed partial class PVPDuelMode
{
    private PlayerDisplay? enemyDisplay;
    private bool StartAi;

    /// <summary>None when the opponent is a player.</summary>
    public PlayerVo? Enemy { get; private set; }

    public bool IsVSRobot() => Enemy != null;

    public void UpdateRobot(List<PRobot> robots)
    {
        ClearRobotInfo(); // the last fight may have been left before it began
        Enemy = VoUtils.ToPlayerVo(robots.FirstOrDefault());
        Enemy?.isMachine = true;
        if (Enemy is { Name: null or "" }) Enemy.Name = EnemyName;
    }

    public void SetEnemy(PlayerDisplay playerDisplay)
    {
        enemyDisplay = playerDisplay;
        SetRobotAi();
    }

    public void StartFight()
    {
        NeedWaiting = false;
        PkStartCountdownControl.SetGameControl(true);
        StartAi = IsVSRobot();
        SetRobotAi();
    }

    private void SetRobotAi()
    {
        if (!StartAi || !IsVSRobot() || enemyDisplay?.Controller?.AiController == null) return;
        DuelFight.Wake(enemyDisplay);
        ClearRobotInfo();
    }

    private void ClearRobotInfo()
    {
        enemyDisplay = null;
        StartAi = false;
    }
}
