namespace com.game.module.Guild;

/// <summary>A window for the members of a guild. It closes when the player is no longer one.</summary>
public abstract class GuildWindow<T> : WindowView<T> where T : GuildWindow<T>, new()
{
    protected static GuildMode Mode => GuildMode.Instance;

    public override void RegisterUpdateHandler() => WhileOpen.Listen(Mode, CloseWithoutGuild, GuildMode.UPDATE_GUILD_ID_CHANGED);

    /// <summary>A price turns red when it cannot be met.</summary>
    protected static void ShowPrice(Label label, object text, bool isMet)
    {
        label.Text = $"{text}";
        label.Color = isMet ? Color.White : ColorConst.red;
    }

    private void CloseWithoutGuild()
    {
        if (Me.guildId == 0) CloseView();
    }
}
