namespace com.game.module.DragonSpirit;

public sealed partial class DragonSpiritViewControl : BaseControl<DragonSpiritViewControl>
{
    private const ushort PlaceIsLocked = 525;

    public void requestDemountOrDress(byte actionType, uint id, byte pos) => Send(Module_5.write_5_34(actionType, id, pos));

    private void Fun_5_34(INetData data)
    {
        var reply = data.Read<GoodsDragonSpiritActionMsg_5_34>();
        if (reply.code == PlaceIsLocked) MessageManager.Show(Word("DragonSpiritView_100"));
        else if (!Refused(reply.code)) DragonSpiritMode.Instance.UpdateDemountOrDress(reply);
    }
}
