using static Lanternvale.PracticeServer.Rules.ChatRules;

namespace Lanternvale.PracticeServer.Rules;

/// <summary>The cast keeps the chat alive: a turn now and then, always in the same order, and one for each player who is there.</summary>
public static class SmallTalk
{
    public const int Pause = 40;
    private const uint LevelRumour = 5, FindRumour = 4;
    private const ushort BlushingBubble = 4201;

    private static readonly Action<Hero>[] Turns =
    [
        Says("Odette", "Good evening, Vale! Who has seen my ladder? /006"),
        Says("Corin", "The moths have it. They are building something."),
        static hero => hero.Send(Rumour(FindRumour, [Of(hero, "Maeve").Id, Of(hero, "Maeve").Name], [Loudspeaker])),
        Says("Maeve", "Hats! Fine hats by the fountain!", ByLoudspeaker),
        Says("Linnet", "Every colour of the lantern fair /002"),
        ForAll(static hero => Of(hero, "Corin").Try(new Request_10_21 { chatType = ToWorld })),
        ForAll(static hero => Of(hero, "Odette").Try(new Request_10_50 { chatType = ToWorld, id = Of(hero, "Odette").Goods.Worn.First().id })),
        Says("Tobias", "A long thought needs a moving line, I always say."),
        static hero => hero.Send(Of(hero, "Nan").Line(ToWorld, "......", hero.World.Voices?.Keep(Humming()) ?? "", 2)),
        Says("Corin", "Supper is ready: [url=findPath#0#10000#40#40][00D124][u]come to the square[/u][-][/url]"),
        MateSays(ToTeam, static hero => hero.Team()?.Members, "Right behind you. /001"),
        MateSays(ToGuild, static hero => hero.Guild()?.Heroes, "The kettle is on, if anybody is near the hearth."),
        MateSays(ToFaction, Comrades, "Lamps high, everybody. The others are watching."),
        ForAll(static hero => TreasureRules.ShowOff(Of(hero, "Odette"))),
    ];

    public static void On(Hero hero, Came _)
    {
        var turn = 0;
        hero.Every(Pause, () => Turns[turn++ % Turns.Length](hero));
    }

    public static void On(Hero hero, NewInvented _)
    {
        var (voice, name) = (hero.Record<Voice>(), hero.Name);
        voice.Decoration = name switch { "Tobias" => 1, "Linnet" => 2, _ => 0 };
        voice.Bubble = name == "Maeve" ? BlushingBubble : default;
    }

    public static void On(Hero hero, LevelGained _)
    {
        if (hero is { IsInvented: false, IsOnline: true } && hero.Level % 50 == 0) hero.World.Tell(Rumour(LevelRumour, [hero.Id, hero.Name], [hero.Level]));
    }

    private static Hero Of(Hero hero, string name) => hero.World.Cast[name];

    private static Action<Hero> Says(string name, string words, byte channel = ToWorld) => hero => hero.Send(Of(hero, name).Line(channel, words));

    /// <summary>What everybody hears is said in the turn of one player only.</summary>
    private static Action<Hero> ForAll(Action<Hero> says) => hero =>
    {
        if (hero.World.Online.FirstOrDefault() == hero) says(hero);
    };

    private static Action<Hero> MateSays(byte channel, Func<Hero, IEnumerable<Hero>?> mates, string words) => hero =>
    {
        if (mates(hero)?.FirstOrDefault(static mate => mate is { IsInvented: true, IsOnline: true }) is { } mate) hero.Send(mate.Line(channel, words));
    };

    private static IEnumerable<Hero>? Comrades(Hero hero) =>
        hero.Sheet().campGroup is > 0 and var faction ? hero.World.Cast.Where(other => other.Sheet().campGroup == faction) : null;

    /// <summary>Four notes, as 16-bit samples at 8000 a second.</summary>
    private static byte[] Humming()
    {
        const int rate = 8000, note = rate / 2;
        double[] pitches = [262, 330, 392, 330];
        return [.. Enumerable.Range(0, note * pitches.Length).SelectMany(at =>
            BitConverter.GetBytes((short)(6000 * Math.Sin(Math.PI * (at % note) / note) * Math.Sin(Math.Tau * pitches[at / note] * at / rate))))];
    }
}
