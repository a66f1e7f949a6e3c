namespace com.game.module.Guild;

// Devotion, skills, prayers, gifts, dice and the depot.
public sealed partial class GuildControl
{
    private void Fun_31_30(INetData data) => Mode.UpdateContribution(data.Read<GuildContributionMsg_31_30>().contribution);
    private void Fun_31_38(INetData data) => Mode.UpdateGuildDevotionInfo(data.Read<GuildDevotionInfoMsg_31_38>());
    private void Fun_31_36(INetData data) => Mode.UpdateGuildSkill(data.Read<GuildSkillInfoMsg_31_36>().list);

    private void Fun_31_37(INetData data)
    {
        var learned = data.Read<GuildLearnSkillMsg_31_37>();
        if (!Refused(learned.code)) Mode.UpdateLearnSkill(learned.skillId, learned.nextId);
    }

    private void Fun_31_39(INetData data)
    {
        var prayers = data.Read<GuildPrayInfoMsg_31_39>();
        Mode.UpdatePrayInfo(prayers.prayTimes, prayers.maxPrayTimes, prayers.pos);
    }

    private void Fun_31_40(INetData data)
    {
        var prayer = data.Read<GuildPrayMsg_31_40>();
        if (Refused(prayer.code)) return;
        if (prayer.goods.Count > 0) CommonNewItemsAlertView.Instance.Show(prayer.goods);
        Mode.UpdateQifu();
    }

    private void Fun_31_45(INetData data) => Mode.UpdateGiftInfo(data.Read<GuildWelfareMsg_31_45>());
    private void Fun_31_46(INetData data) => IfGranted(data.Read<GuildGetGiftMsg_31_46>(), Mode.UpdateGetGift);

    private void Fun_31_50(INetData data)
    {
        var box = data.Read<GuildPresentBoxMsg_31_50>();
        if (Refused(box.code)) return;
        MessageManager.Show(Word("GuildControl_1700"));
        Mode.UpdatePresentBox(box);
    }

    private void Fun_31_47(INetData data) => Mode.UpdateLuckDice(data.Read<GuildShakeInfoMsg_31_47>());

    private void Fun_31_48(INetData data)
    {
        var dice = data.Read<GuildShakeMsg_31_48>();
        if (Refused(dice.code)) return;
        MessageManager.Show(Word("GuildControl_1100", dice.roll, dice.gold));
        Mode.UpdateGetLuckDice(dice);
    }

    private void Fun_31_51(INetData data) => Mode.UpdateDepotItems(data.Read<GuildStorageMsg_31_51>().list);
    private void Fun_31_52(INetData data) => IfGranted(data.Read<GuildAuctionMsg_31_52>(), bid => Mode.UpdateDepotAuction(bid.id));
    private void Fun_31_59(INetData data) => IfGranted(data.Read<GuildStorageDelMsg_31_59>(), deleted => Mode.UpdateDelDepotItem(deleted.id));
}
