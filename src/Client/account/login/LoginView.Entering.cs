namespace com.game.account;

// The way in: what has to be so before the game connects.
public sealed partial class LoginView
{
    private void LoginOnClick()
    {
        Report("LoginView_3400");
        if (Info == null)
        {
            MessageManager.Show(LanguageManager.GetWord("LoginView_1700"));
            return;
        }
        if (StringUtils.isEmpty(_nameInput.Text))
        {
            _nameInput.Caption = LanguageManager.GetWord("LoginView_1800");
            MessageManager.Show(LanguageManager.GetWord("LoginView_1900"));
            GoOnTyping();
            return;
        }
        if (!ServerListInfo.IsTest && Info.WhyClosed is { } reason)
        {
            Lifetimes.Player.Tell(reason);
            return;
        }
        SaveSetting();
        if (_keyInput.Object.ActiveSelf && _nameInput.Text != LanguageManager.GetWord("LoginView_2200"))
            LoginMode.Instance.SetCommonAuthInfo(_nameInput.Text, 1, _keyInput.Text, null);
        ConnectServer();
    }

    /// <summary>Enters under an invented name. The panel has no button for it; scripts may.</summary>
    public void OnVisitorModeClick()
    {
        if (Info == null) return;
        _nameInput.Text = $"{(char)Randomizer.Range('A', 'Z' + 1)}{Randomizer.Range(0, 99999)}";
        ConnectServer();
    }

    /// <summary>Connects to the chosen server. What follows is the login control's.</summary>
    public void ConnectServer()
    {
        var mode = LoginMode.Instance;
        mode.PrepareTestLogin();
        AppStart.StepLog(GameConst.LOAD_STEP_URL, GameConst.START_STEP_CONNECT_SERVER_START);
        mode.userName = _nameInput.Text.Trim();
        AppNet.ip = Info!.IP;
        AppNet.port = Info.Port;
        AppNet.main.isHeartBeatError = false;
        AppNet.gameNet.connect(Info.IP, Info.Port);
        mode.serverId = Info.Id;
        mode.serverName = Info.Name;
    }
}
