using System.Collections;

namespace com.game.account;

// The developers' servers, for who taps the logo often enough and knows the word.
public sealed partial class LoginView
{
    private const float _clickTotalTime = 5;
    private const int _clickTotalNum = 6;
    private const string VersionFile = "app_version.txt";

    [Child("denglu/inp_key")] private TextInput _keyInput;
    [Child("denglu/inp_test")] private TextInput _inp_test;
    [Child("denglu/btn_testMode")] private Button btn_testMode;
    [Child("denglu/updateMode")] private SceneObject _updateMode;
    [Child("denglu/updateMode/label")] private Label _labUpdate;
    [Child("denglu/updateMode/btn_chg")] private Button btnChgUpdate;

    private int _clickNum;
    private double _currentTime;

    private static string UpdateModeKey => LocalVarConst.IS_TEST_UPDATE_MODE + SDKType.GetValue();

    private void InitTestMode()
    {
        FindInChild<UIWidgetContainer>("denglu/logo")!.onClick = _ => TempOnClick();
        btn_testMode.onClick = _ => CoroutineManager.StartCoroutine(OnCheckTestMode());
        btnChgUpdate.onClick = _ => ChgUpdate();
        ShowTestInput(false);
        _keyInput.SetActive(false);
        _updateMode.SetActive(false);
    }

    private void ShowTestInput(bool isShown)
    {
        _inp_test.SetActive(isShown);
        btn_testMode.SetActive(isShown);
    }

    private void TempOnClick()
    {
        if (_clickNum == 0 || Clock.Time - _currentTime > _clickTotalTime)
        {
            _clickNum = 0;
            _currentTime = Clock.Time;
        }
        if (++_clickNum < _clickTotalNum) return;
        _clickNum = 0;
        ShowTestInput(true);
    }

    private IEnumerator OnCheckTestMode() => LoginControl.RequestCommonAuth(
        $"{GameConst.TEST_MODE_CHECK_URL}?key={WebAddress.Escape(_inp_test.Text)}&accname={WebAddress.Escape(LoginMode.Instance.Suid)}",
        answer =>
        {
            if (gameObject == null) return;
            if (answer != "ok")
            {
                MessageManager.Show(LanguageManager.GetWord("LoginView_2700") + answer);
                return;
            }
            DoTestMode();
            ShowTestInput(false);
        });

    public void DoTestMode()
    {
        ServerListInfo.IsTest = !ServerListInfo.IsTest;
        serverList.GetServerInfo(true);
        var message = LanguageManager.GetWord("LoginView_800") + LanguageManager.GetWord(ServerListInfo.IsTest ? "LoginView_900" : "LoginView_1000")
            + LanguageManager.GetWord("LoginView_1100");
        var file = Path.Combine(Files.PackagedFolder, VersionFile);
        if (Files.Exists(file)) message += $"（version：{Files.ReadText(file).Trim()}）";
        MessageManager.ShowError(message);
        ShowModeInfo();
        ShowUpdateMode();
    }

    private void ShowUpdateMode()
    {
        _updateMode.SetActive(true);
        var mode = LanguageManager.GetWord(App.Settings.GetInt(UpdateModeKey) == 1 ? "LoginView_2500" : "LoginView_2600");
        var channel = ApkUpdateManager.SubChannelId == "" ? "" : $"({ApkUpdateManager.SubChannelId})";
        _labUpdate.Text = StringUtils.Format(LanguageManager.GetWord("LoginView_2400"), mode, channel) + $"\n分包版本号:{Main.VersionStr}_{Main.SubPkgVer}";
    }

    private void ChgUpdate()
    {
        App.Settings.SetInt(UpdateModeKey, App.Settings.GetInt(UpdateModeKey) == 0 ? 1 : 0);
        ShowUpdateMode();
    }
}
