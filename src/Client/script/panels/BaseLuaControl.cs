using com.game.module.Hotfix;

namespace com.game.module.test;

/// <summary>The network control of all messages that scripts describe. It is made first, so scripts hear a message before the game does.</summary>
[At(FirstConnect.BaseLuaControl)]
public sealed class BaseLuaControl : BaseControl<BaseLuaControl>
{
    protected override void NetListener()
    {
        DataUtil.InitProtoDescride();
        foreach (var name in DataUtil.MessageNames)
        {
            var (module, sub) = DataUtil.Split(name);
            AppNet.main.addCMD(Main.Code(module, sub), HandleMessage);
        }
    }

    public void SendMessage(string cmd, object? sendObj)
    {
        if (DataUtil.WriteSendMsg(cmd, sendObj) is { } request) AppNet.gameNet.send(request);
    }

    private void HandleMessage(INetData receiveData)
    {
        var code = receiveData.GetCMD();
        var name = $"{code / 256}_{code % 256}";
        var message = LuaRuntime.luaenv!.NewTable();
        DataUtil.ReadReceiveMsg(name, message, receiveData.GetMemoryStream());
        LuaRuntime.HandleProptoMsg(name, message);
    }
}
