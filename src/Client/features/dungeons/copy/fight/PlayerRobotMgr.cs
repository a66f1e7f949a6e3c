namespace com.game.module.Copy;

/// <summary>Keeps the opponents that the client is to play until their scene stands.</summary>
public sealed partial class PlayerRobotMgr : Singleton<PlayerRobotMgr>
{
    private List<PRobot>? robotlist;
    private Action<PlayerDisplay>? createCallBack;

    /// <summary>There are robots in this scene.</summary>
    public bool IsPVPRobot { get; set; }

    /// <param name="createCallBack">Gets each robot when its body is there, to give it its mind.</param>
    public void SetRobot(List<PRobot>? list, Action<PlayerDisplay>? createCallBack)
    {
        robotlist = list is { Count: > 0 } ? list : null;
        if (robotlist != null) this.createCallBack = createCallBack;
    }

    [At(EnterScene.Robots)]
    public void CreateRobot()
    {
        IsPVPRobot = robotlist != null;
        foreach (var record in robotlist ?? [])
        {
            if (VoUtils.ToPlayerVo(record) is not { } robot) continue;
            robot.isMachine = true;
            robot.CreateCallBack = createCallBack;
            if (string.IsNullOrEmpty(robot.Name)) robot.Name = RoleRandomNameMode.Instance.getRandomName(GameConst.SEX_MAN, 0);
            PlayerMgr.Instance.addPlayer(robot);
        }
        robotlist = null;
    }
}
