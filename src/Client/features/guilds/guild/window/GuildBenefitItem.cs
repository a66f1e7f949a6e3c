namespace com.game.module.Guild;

public sealed class GuildBenefitItem : GuildOfferRow
{
    protected override void Fill(SysGuildListVo offer)
    {
        var (id, gifts) = ((ActivityId)offer.id, Mode.GiftInfo);
        switch (id)
        {
            case ActivityId.ID_WEEK_BENEFIT when gifts is { giftCount: 0 }: ShowButton(Open, "GuildBenefitItem_300", false); break;
            case ActivityId.ID_WEEK_BENEFIT when gifts is { canGetGift: false }: ShowButton(Open, "GuildBenefitItem_200", false); break;
            case ActivityId.ID_WEEK_BENEFIT: ShowButton(Open, "GuildBenefitItem_100"); break;
            case ActivityId.ID_SKILL: ShowButton(Open, "GuildBenefitItem_400"); break;
            case ActivityId.ID_TASK: ShowButton(Open, "Guild.Open"); break;
            default: ShowButton(See, "GuildBenefitItem_500"); break;
        }
        Show("icon", id == ActivityId.ID_SALARY);
        Text("ext", gifts == null ? "" : id switch
        {
            ActivityId.ID_WEEK_BENEFIT => $"{Caption}{Word("GuildView_2700")}{Figure}{gifts.giftCount}/{gifts.giftCountMax}[-]",
            ActivityId.ID_DEPOT => Caption + Word("GuildBenefitItem_700", Figure + gifts.stockCount, $"{gifts.stockCountMax}[-]"),
            ActivityId.ID_SALARY => Caption + Word("GuildBenefitItem_800", $"{Figure}{gifts.salary}[-]"),
            _ => "",
        });
    }

    protected override void Act(ActivityId id)
    {
        if (id == ActivityId.ID_WEEK_BENEFIT) Lifetimes.Map.Choose(Word("GuildView_2400"), Mode.GetGuildGift, Word("GuildView_2500"), null, Word("GuildView_2600"));
    }
}
