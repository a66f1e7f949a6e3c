namespace com.game.module.Identify;

/// <summary>Unbinding keeps nothing; scripts know its mode by name.</summary>
public sealed class SmeltUnbindMode : BaseMode<SmeltUnbindMode>;

public sealed partial class SmeltUnbindControl : BaseControl<SmeltUnbindControl>
{
    public void Send_14_50(byte repos, uint id) => SendOnce(Module_14.write_14_50(repos, id));

    private void Fun_14_50(INetData data)
    {
        if (Refused(data.Read<SmeltUnbindMsg_14_50>().code)) return;
        SmeltUnbindView.Existing?.CloseView();
        MessageManager.Show(Word("SmeltUnbindControl_100"));
    }
}
