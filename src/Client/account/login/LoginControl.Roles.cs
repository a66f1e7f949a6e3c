namespace com.game.account;

// The account's roles: the reply that lists them, choosing one, making one.
public sealed partial class LoginControl
{
    /// <summary>The player's heroes are in worlds of his own, and somebody else's answer. He is told once.</summary>
    public static bool HasWorldsElsewhere { get; set; }

    private const ushort NoRole = 12, SessionOver = 42, ServerFull = 43;

    /// <summary>A role was made on this connection, and the way into the world waits for its creation panel to close.</summary>
    private bool _isCreateRole;

    private void Fun_1_1(INetData data)
    {
        AppStart.StepLog(null, GameConst.START_STEP_GET_ROLELIST);
        var message = data.Read<LoginLoginMsg_1_1>();
        // One edition's account server answers for all game servers.
        if (GameConst.IsVantorTw) message.loginInfo.RemoveAll(role => role.serverId != LoginMode.Instance.serverId);
        TakeAccount(message);
        TellPlatform(message);

        LoginMode.Instance.LoginInfos = message.code == 0 ? [.. message.loginInfo] : [];
        if (message.code is not (0 or NoRole)) Refuse(message.code);
        else if (IsComingBack && MyRole < 0) TellOfAnotherWorld(AppNet.main.BackToLogin);
        else if (LoginMode.Instance.LoginInfos.Length == 0 && HasWorldsElsewhere) TellOfAnotherWorld(MakeFirstRole);
        else if (LoginMode.Instance.LoginInfos.Length == 0) MakeFirstRole();
        else ChooseRole();
    }

    private static void TakeAccount(LoginLoginMsg_1_1 message)
    {
        var (mode, me) = (LoginMode.Instance, MeVo.instance);
        mode.PaymentOpened = message.paymentOpened;
        Main.CheckHeartBeat = message.heartCheck;
        me.serverId = message.serverId;
        me.accountName = message.accname;
        me.qqZoneId = message.qqZoneid;
        if (message.channelInfo is { Count: > 0 } extras) mode.ChannelInfo = extras;
    }

    /// <summary>The platform knows the account without the channel before it.</summary>
    private static void TellPlatform(LoginLoginMsg_1_1 message)
    {
        if (AppStart.IsDebug()) return;
        if (message.accname.Split('_', StringSplitOptions.RemoveEmptyEntries) is [_, _, ..] parts)
            Main.MySDKManager.SDKSetUId(HostSDKManager.MergeArray(parts));
        if (!Main.isReConnect)
            Main.MySDKManager.SDKLoginStastic(new Json { ["serverId"] = $"{message.serverId}", ["serverName"] = LoginMode.Instance.serverName }.ToString());
    }

    /// <summary>A lost connection leads back to the same role.</summary>
    private static bool IsComingBack => Main.hasSelectRole && Main.isReConnect && MeVo.instance.Id != 0;

    private static int MyRole => Array.FindIndex(LoginMode.Instance.LoginInfos, static role => role.id == MeVo.instance.Id);

    /// <summary>The server that answers now has never heard of the role.</summary>
    private static void TellOfAnotherWorld(Action then)
    {
        WaitingView.Instance.CloseView();
        Lifetimes.Player.Tell(LanguageManager.GetWord("LoginControl_2000"), () =>
        {
            HasWorldsElsewhere = false;
            then();
        });
    }

    private void ChooseRole()
    {
        var mode = LoginMode.Instance;
        if (IsComingBack)
        {
            BattleView.Instance.ResetGuide();
            mode.selectIndex = MyRole;
            ChooseRoleLogin(mode.selectIndex);
            return;
        }
        mode.selectIndex = 0;
        WaitingView.Instance.CloseView();
        if (GameConst.IsVantorTw)
        {
            RoleRandomNameMode.Instance.LoadRandomNameData(null);
            ChooseRoleLogin(0);
        }
        else RoleCreateView.Instance.OpenView(hasRole: true, null);
    }

    private void MakeFirstRole()
    {
        WaitingView.Instance.CloseView();
        AppStart.StepLog(null, GameConst.START_STEP_CREATE_ROLE_START);
        OpenRoleCreateView();
        if (GameConst.IsKr) Main.MySDKManager.extFunc("EnterGame", "");
    }

    public void OpenRoleCreateView()
    {
        openCreateView = true;
        WaitingView.Instance.CloseView();
        SoundMgr.Instance.StopAll();
        SoundMgr.Instance.PlaySceneAudio("1001", isLoop: true);
        CartoonView.Instance.OpenView();
    }

    private static void Refuse(ushort code)
    {
        WaitingView.Instance.CloseView();
        if (code is SessionOver or ServerFull)
        {
            Lifetimes.Player.Tell(ErrorCodeManager.GetErrorDesc(code), AppNet.main.QuitGame, LanguageManager.GetWord("LoginControl_1800"));
            return;
        }
        var reason = BaseDataMgr.instance.GetErrorCodeVo(code)?.desc ?? $"Errorcode {code} is not defined";
        Lifetimes.Player.Tell(reason + LanguageManager.GetWord("LoginControl_1900"), App.Quit);
    }

    /// <summary>Goes into the world with a role of the list.</summary>
    public void ChooseRoleLogin(int index)
    {
        var (role, me) = (LoginMode.Instance.LoginInfos[index], MeVo.instance);
        me.Id = role.id;
        me.Name = role.name;
        me.job = role.job;
        me.Level = role.level;
        me.sex = role.sex;
        me.lastLoginTime = role.lastLoginTime;
        me.regTime = role.regTime;
        AppNet.gameNet.send(Module_1.write_1_2(role.id));
    }

    private void Fun_1_3(INetData data)
    {
        var message = data.Read<LoginCreateRoleMsg_1_3>();
        if (message.code != 0)
        {
            WaitingView.Instance.CloseView();
            ErrorCodeManager.ShowError(message.code);
            return;
        }
        _isCreateRole = true;
        MeVo.instance.Id = message.id;
        LoginMode.Instance.AddCreatedRole(message.id);
        LocalVarManager.ResetData();
        Moments.Run<RoleCreated>();
    }

    /// <summary>The new role's way in was lost with the connection; it is entered as any other now.</summary>
    [At(LinkLost.ForgetCreation)]
    private static void ForgetCreation() => Existing?._isCreateRole = false;
}
