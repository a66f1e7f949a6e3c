namespace com.game.module.Goods;

// What the server wants the player to see.
public sealed partial class GoodsControl
{
    private enum PopUp : ushort { GuildTask = 1, VipGift, OneLine, LineEach, LoveTask, Float }

    private enum Treasure : byte
    {
        Pet = 1, Mount, Wing, GuardSprite, Fashion, ShenBing, Elf, Holy, Dancer, Spellbook, Amulet, Title, PhotoFrame, ChatBubble,
    }

    private void Fun_5_21(INetData data)
    {
        var message = data.Read<GoodsRewardPopUpMsg_5_21>();
        var kind = (PopUp)message.type;
        if (kind != PopUp.Float) CommonNewItemsAlertView.islovetask = kind == PopUp.LoveTask;
        var named = message.reward.Where(static reward => GoodsConst.IsBaseGoods(reward.id));
        switch (kind)
        {
            case PopUp.Float: GetItemView.Instance.Float(message.reward); break;
            case PopUp.OneLine: MessageManager.Show(Word("GoodsControl_1200") + string.Join(",", named.Select(NameAndAmount))); break;
            case PopUp.LineEach:
                foreach (var reward in named) MessageManager.Show(GoodsNames.Plain(reward.id) + "X1");
                break;
            default: Alert(kind, message.reward); break;
        }
    }

    private static string NameAndAmount(PGoodsSimple reward) => $"{GoodsNames.Plain(reward.id)}×{ItemContainer.Amount(reward.id, reward.count)}";

    private static void Alert(PopUp kind, List<PGoodsSimple> rewards)
    {
        var alert = CommonNewItemsAlertView.Instance;
        if (kind == PopUp.GuildTask)
        {
            alert.setTitle(Word("GoodsControl_900", GuildMode.Instance.MTaskScore));
            alert.ShowEffect(false);
        }
        if (kind == PopUp.VipGift) alert.CallBack = OfferNextVipGift;
        alert.Show(rewards);
    }

    private static void OfferNextVipGift()
    {
        if (MallMode.Instance.nextipGiftVo != null) VIPView.Instance.OpenView(0);
    }

    /// <summary>The lucky draw and the roulette show by themselves what they bring.</summary>
    public static bool ShowsNewPets => LuckDrawView.Existing is not { IsOpened: true } && GiftLuckyRouletteView.Existing is not { IsOpened: true };

    private void Fun_5_28(INetData data)
    {
        if (LuckDrawView.Existing is { IsOpened: true }) return;
        var message = data.Read<GoodsTreasurePopUpMsg_5_28>();
        var (showcase, id) = (CommonGetTreasureView.Instance, message.id);
        switch ((Treasure)message.type)
        {
            case Treasure.Pet when ShowsNewPets: showcase.OpenGetTrump(id, null); break;
            case Treasure.Mount: showcase.ShowMount(id, 0); break;
            case Treasure.Wing: showcase.ShowWing(id); break;
            case Treasure.GuardSprite: showcase.ShowGuardSprite(id); break;
            case Treasure.Fashion: showcase.ShowFashion(id); break;
            case Treasure.ShenBing: showcase.ShowShenBing(id); break;
            case Treasure.Elf: showcase.ShowElfN(id); break;
            case Treasure.Holy: showcase.ShowHoly(id); break;
            case Treasure.Dancer: showcase.ShowDancer(id); break;
            case Treasure.Spellbook: showcase.ShowSpellbook(id); break;
            case Treasure.Amulet: showcase.ShowAmulet(id); break;
            case Treasure.Title: showcase.ShowTitle(id); break;
            case Treasure.PhotoFrame: showcase.ShowPhotoFrame(id); break;
            case Treasure.ChatBubble: showcase.ShowChatBubble(id); break;
        }
    }

    private void Fun_5_35(INetData data)
    {
        if (data.Read<GoodsExpireUseTipsMsg_5_35>().goodsId is [var goodsId, ..])
            Lifetimes.Player.Tell(Word("GoodsControl_1500", GoodsNames.Coloured(goodsId)));
    }
}
