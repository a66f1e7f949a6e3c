namespace com.game.module.Chat;

/// <summary>Who is to see what the player shows.</summary>
public static class Audience
{
    /// <param name="question">The key of its text; then those of the two answers.</param>
    public static void Ask(string question, Action<ChatType> show, string everybody = "TrumpInfoView_1900", string guild = "TrumpInfoView_1800") =>
        Lifetimes.Map.Ask(new(Word(question))
        {
            Yes = () => show(ChatType.World), YesWord = Word(everybody), Other = () => show(ChatType.Guild), NoWord = Word(guild),
        });

    /// <summary>Who has no guild shows it to everybody.</summary>
    public static void AskGuildMember(string question, Action<ChatType> show)
    {
        if (MeVo.instance.guildId == 0) show(ChatType.World); else Ask(question, show);
    }
}
