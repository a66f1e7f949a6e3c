namespace com.game.account;

// From the chosen role into the world, and out again.
public sealed partial class LoginControl
{
    /// <summary>The role that enters has only just been created.</summary>
    public bool IsNewRole => _isCreateRole;

    private void Fun_1_2(INetData data)
    {
        var message = Awaited<LoginSelectRoleMsg_1_2>(data);
        if (message.code == 0 && message.role is [var role, ..])
        {
            TakeRole(role);
            AppStart.StepLog(null, GameConst.START_STEP_LOGIN_SUCCESS);
            LoginSuccess();
            return;
        }
        _isCreateRole = false;
        ErrorCodeManager.ShowError(message.code == 0 ? NoRole : message.code);
        RoleCreateView.Instance.ChooseAgain();
    }

    private static void TakeRole(PRole role)
    {
        const float tile = 0.62225395f;
        var me = MeVo.instance;
        me.Id = role.id;
        me.Name = role.name;
        me.sex = role.sex;
        me.Level = role.level;
        me.job = role.job;
        me.mapId = role.mapId;
        me.X = (role.x + 0.5f) * tile;
        me.Y = (role.y + 0.5f) * tile;
        if (me.regTime != 0) return;
        me.regTime = (uint)ServerTime.Instance.Timestamp;
        if (AppStart.IsDebug()) return;
        Main.MySDKManager.SDKRoleCreate(new Json
        {
            ["roleId"] = $"{me.Id}", ["serverId"] = me.serverId, ["serverName"] = LoginMode.Instance.serverName, ["roleName"] = me.Name,
            ["level"] = me.Level, ["diamond"] = (double)me.diamond, ["guildName"] = me.guildName, ["vipLevel"] = (int)me.vip, ["regTime"] = me.regTime,
        }.ToString());
    }

    /// <summary>
    /// The role is in. Every feature asks for its first data; then the scene is asked for, unless the creation panel is still to close:
    /// it asks itself.
    /// </summary>
    public void LoginSuccess()
    {
        Moments.Run<RoleEntered>();
        if (_isCreateRole) _isCreateRole = false; else MapMode.Instance.ApplySceneInfo();
        StartLoadingView.Instance.OpenView();
        WaitingView.Instance.CloseView();
        RoleCreateView.Instance.CloseView();
        LoginMode.Instance.loginSuc = true;
        var visits = LocalVarManager.GetString(LocalVarConst.LOGIN_NUMONDATE);
        LocalVarManager.SetString(LocalVarConst.LOGIN_NUMONDATE, LoginMode.Instance.GetLoginNumOnDate(visits));
        LoginView.Existing?.CloseView();
        SelectServerView.Instance.CloseView();
        AppFacde.instance.ReConnect();
    }

    /// <summary>Asks for the first scene behind the loading screen.</summary>
    public void ChangeToFirstScene()
    {
        StartLoadingView.Instance.OpenView();
        MapMode.Instance.ApplySceneInfo();
    }

    public void SendNewbieStep(ushort step)
    {
        Log.Info($"发送新手步骤:{step}");
        AppNet.gameNet.send(Module_1.write_1_7(step));
    }

    // ---- what the server has to say to the player -------------------------------------------------------------------

    private void Fun_1_4(INetData data)
    {
        var message = data.Read<LoginRejectMsg_1_4>();
        IsKicked = true;
        var text = Math.Min((int)message.code, 4) * 200 + 100;
        Lifetimes.Player.Tell(LanguageManager.GetWord($"LoginControl_{text}"), AppNet.main.QuitGame, LanguageManager.GetWord($"LoginControl_{text + 100}"));
    }

    /// <summary>Reminds a young player of the time; not while the first scene is still loading.</summary>
    private void Fun_1_8(INetData data)
    {
        var message = data.Read<LoginCmAlarmMsg_1_8>();
        if (message.code <= 3) Routines.Start(null, Remind(message.code));
    }

    private static System.Collections.IEnumerator Remind(byte code)
    {
        while (MapMode.Instance.IsFirstInToScene) yield return Wait.Seconds(3);
        Lifetimes.Player.Tell(LanguageManager.GetWord($"LoginControl_{1100 + code * 100}"), RealNameRegister);
    }

    public static void RealNameRegister()
    {
        if (SDKType.Is("000011")) Main.MySDKManager.SDKRealNameRegister();
    }
}
