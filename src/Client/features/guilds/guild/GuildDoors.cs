/*
 * Connects three guild buttons to the game: the robber and mine task buttons are wanted only while
 * GuildMode says so, and the guild button opens its window by guide id.
 */
namespace com.game.module.Guild;

internal sealed class GuildButton() : MenuButton(MenuEntry.btn_zongpai)
{
    protected override void Open()
    {
        GuildMode.Instance.NewApply(false);
        UIGuideConst.openByUIGuideID(UIGuideConst.UI_GUIDE_GUILD);
    }

    [Guide(UIGuideConst.UI_GUIDE_GUILD)]
    private static void OpenGuild()
    {
        // A guildId of 0 means no guild, so the player gets the list to join from.
        if (MeVo.instance.guildId == 0) GuildJoinView.Instance.OpenView();
        else GuildView.Instance.OpenView();
    }
}

internal sealed class RobberButton() : FeatureButton(BarButton.btn_robber)
{
    protected override bool IsWanted => GuildMode.Instance.RobberIsOpen;
}

internal sealed class MineTaskButton() : FeatureButton(BarButton.btn_mTask)
{
    protected override bool IsWanted => GuildMode.Instance.IsMTaskMatch;
}
