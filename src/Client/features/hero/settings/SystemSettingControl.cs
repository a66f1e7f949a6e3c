using com.game.module.Map;

namespace com.game.module.SystemSetting;

public sealed partial class SystemSettingControl : BaseControl<SystemSettingControl>
{
    private static SystemSettingMode Mode => SystemSettingMode.Instance;

    /// <summary>Tells that a story begins (1) or ends (0) at this client.</summary>
    public void SyncStoryState(byte sn) => Send(Module_3.write_3_58(sn));

    private void Fun_11_1(INetData data)
    {
        var message = data.Read<SettingGetAllMsg_11_1>();
        Mode.OnSettingAll(message.key, message.val);
    }

    /// <summary>The server has taken a setting. The client has held to it since it was sent.</summary>
    private void Fun_11_2(INetData data) => data.Read<SettingSetOneSettingMsg_11_2>();

    /// <summary>The server has closed a feature.</summary>
    private void Fun_11_3(INetData data)
    {
        var message = data.Read<SettingProtoForbidMsg_11_3>();
        MessageManager.Show(LanguageManager.GetWord("SystemSettingControl.ForbidMessage").Replace("{1}", $"{message.section}").Replace("{2}", $"{message.method}"));
    }

    private void Fun_4_32(INetData data)
    {
        var message = data.Read<MapInstanceInfoMsg_4_32>();
        Mode.My_instance = message.myInstance;
        Mode.MyMap_instance = message.instanceList;
        if (MapView.Existing is { IsOpened: true } map) map.UpdateMyInstance();
    }

    private void Fun_4_33(INetData data)
    {
        var message = data.Read<MapSwitchInstanceMsg_4_33>();
        if (Refused(message.code)) return;
        Mode.My_instance = message.instance;
        ViewManager.CloseAllView(force: false);
        MessageManager.Show(LanguageManager.GetWord("SystemSettingControl_100")
            + Mode.getListNum(message.instance) + LanguageManager.GetWord("SystemSettingControl_200"));
    }
}
