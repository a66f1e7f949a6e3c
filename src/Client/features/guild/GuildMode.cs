namespace com.game.module.Guild;

public sealed partial class GuildMode : BaseMode<GuildMode>
{
    /// <summary>The name of a post in the guild.</summary>
    public string GetPositionStr(byte position) => LanguageManager.GetWord($"GuildMode_Position{position}");

    [Unbuilt]
    public void GetGuildAnimalInfo() { }
}
