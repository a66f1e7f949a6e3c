namespace com.game.module.Guild;

/// <summary>The boxes that the president hands out, and the members who have had none.</summary>
[Guide(UIGuideConst.UI_GUILD_GIFT_BOX)]
public sealed partial class GuildGiftView : GuildWindow<GuildGiftView>
{
    [Child] private Label count;
    [Child("ScrolView/grid")] private RowList members;

    public override string url => "UI/Guild/GuildGiftBox.assetbundle";
    public override ViewLayer layerType => ViewLayer.TopUILabyer;
    public override int panelID => UIGuideConst.UI_GUILD_GIFT_BOX;

    protected override void AskServer()
    {
        Mode.GetGuildGiftInfo();
        if (Mode.GetGuildMembers(GuildConst.GUILD_MEMBER_TYPE_GIFT) == null) AskForMore();
    }

    protected override void Fill()
    {
        if (Mode.GiftInfo is { } gifts) count.Text = Word("GuildGiftView_100", gifts.boxCount, gifts.boxCountMax);
        if (Mode.GetGuildMembers(GuildConst.GUILD_MEMBER_TYPE_GIFT) is { } known)
            members.Show(known.list.Where(static member => !Mode.GrantRoles.Contains(member.id)),
                static (GuildBoxItem row, PGuildMember member) => row.SetMemberInfo(member), known.page < known.sum ? AskForMore : null);
    }

    private static void AskForMore() => Mode.GetMemberList(GuildConst.GUILD_MEMBER_TYPE_GIFT);
}
