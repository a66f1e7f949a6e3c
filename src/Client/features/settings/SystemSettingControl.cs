/*
 * Links the server's messages on settings and map lines to SystemSettingMode and to what the
 * player sees. NetListener registers one handler for each message code, and each handler first
 * reads its message from the stream. The handlers then store the result in the mode, show a text,
 * or do both.
 */
namespace com.game.module.SystemSetting;

[MadeOnConnect(15)]
public sealed class SystemSettingControl : BaseControl<SystemSettingControl>
{
    private static SystemSettingMode Mode => SystemSettingMode.Instance;

    /// <summary>Told when the lines of the map have come.</summary>
    public static event Action? LinesKnown;

    /// <summary>Tells that a story begins (1) or ends (0) at this client.</summary>
    public void SyncStoryState(byte sn) => AppNet.gameNet.send(Module_3.write_3_58(sn));

    protected override void NetListener()
    {
        AppNet.main.addCMD(Main.Code(11, 1), Fun_11_1);
        AppNet.main.addCMD(Main.Code(11, 2), Fun_11_2);
        AppNet.main.addCMD(Main.Code(11, 3), Fun_11_3);
        AppNet.main.addCMD(Main.Code(4, 32), Fun_4_32);
        AppNet.main.addCMD(Main.Code(4, 33), Fun_4_33);
    }

    private void Fun_11_1(INetData data)
    {
        var message = new SettingGetAllMsg_11_1();
        message.read(data.GetMemoryStream());
        Mode.OnSettingAll(message.key, message.val);
    }

    /// <summary>The server has taken a setting. The client has held to it since it was sent.</summary>
    private void Fun_11_2(INetData data) => new SettingSetOneSettingMsg_11_2().read(data.GetMemoryStream());

    /// <summary>The server has closed a feature.</summary>
    private void Fun_11_3(INetData data)
    {
        var message = new SettingProtoForbidMsg_11_3();
        message.read(data.GetMemoryStream());
        // The text's placeholders are {1} and {2}, filled by plain replacement: with section 5 and
        // method 19, "{1}-{2}" becomes "5-19".
        MessageManager.Show(LanguageManager.GetWord("SystemSettingControl.ForbidMessage").Replace("{1}", $"{message.section}").Replace("{2}", $"{message.method}"));
    }

    private void Fun_4_32(INetData data)
    {
        var message = new MapInstanceInfoMsg_4_32();
        message.read(data.GetMemoryStream());
        (Mode.My_instance, Mode.MyMap_instance) = (message.myInstance, message.instanceList);
        // Raised after both values are stored, so a listener that reads the mode finds the new
        // lines.
        LinesKnown?.Invoke();
    }

    private void Fun_4_33(INetData data)
    {
        var message = new MapSwitchInstanceMsg_4_33();
        message.read(data.GetMemoryStream());
        // Any code but 0 is a refusal: the error is shown, and the stored line and the open
        // windows stay as they are.
        if (message.code != 0)
        {
            ErrorCodeManager.ShowError(message.code);
            return;
        }
        // The line changes only here, on the server's consent, and before the message below names
        // it through getListNum.
        Mode.My_instance = message.instance;
        ViewManager.CloseAllView(force: false);
        MessageManager.Show(LanguageManager.GetWord("SystemSettingControl_100") + Mode.getListNum(message.instance) + LanguageManager.GetWord("SystemSettingControl_200"));
    }
}
