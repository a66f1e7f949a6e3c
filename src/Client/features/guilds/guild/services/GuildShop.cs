namespace com.game.module.Guild;

public sealed partial class GuildShopMode : BaseMode<GuildShopMode>
{
    public const int UPDATE_GUILDSHOP = 68, UPDATE_BUYITEM = 69;

    /// <summary>How often each row has been bought in its period.</summary>
    public List<PKeyValue> list { get; private set; } = [];

    public void UpdateGuildShop(GuildShopInfoMsg_31_68 msg)
    {
        list = msg.buyList;
        DataUpdate(UPDATE_GUILDSHOP);
    }

    public uint BoughtOf(uint id) => list.Find(count => count.key == id)?.val ?? 0;

    public void UpdateGuildShopBuy(GuildShopBuyItemMsg_31_69 msg) => DataUpdateWithParam(UPDATE_BUYITEM, msg);
}

public sealed partial class GuildShopControl : BaseControl<GuildShopControl>
{
    [At(RoleEntered.GuildShop)]
    public void Sen_31_68() => Send(Module_31.write_31_68());

    public void Sen_31_69(uint id) => SendAndWait(Module_31.write_31_69(id));

    private void Fun_31_68(INetData data) => GuildShopMode.Instance.UpdateGuildShop(data.Read<GuildShopInfoMsg_31_68>());

    private void Fun_31_69(INetData data)
    {
        var purchase = data.Read<GuildShopBuyItemMsg_31_69>();
        if (Refused(purchase.code)) return;
        MessageManager.Show(Word("GuildShopView_500"));
        Sen_31_68();
        GuildMode.Instance.GetGuildBaseInfo(MeVo.instance.guildId);
        GuildShopMode.Instance.UpdateGuildShopBuy(purchase);
    }
}
