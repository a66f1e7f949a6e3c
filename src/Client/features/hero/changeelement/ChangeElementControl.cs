namespace com.game.module.ChangeElement;

/// <summary>The server chooses the element; the piece comes back with the goods.</summary>
public sealed partial class ChangeElementControl : BaseControl<ChangeElementControl>
{
    public void ChangeElemen(byte repos, uint id, byte isAutoBuy) => SendOnce(Module_14.write_14_48(repos, id, isAutoBuy));

    private void Fun_14_48(INetData data)
    {
        if (!Refused(data.Read<SmeltTransElemMsg_14_48>().code)) MessageManager.Show(Word("ChangeElementControl_100"));
    }
}
