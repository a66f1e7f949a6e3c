namespace com.game.module;

/// <summary>What features say most often, in few words. All of the client sees these without the class's name.</summary>
public static class Shorthand
{
    /// <summary>The player's own hero, as far as it is known.</summary>
    public static MeVo Me => MeVo.instance;

    /// <summary>The text of a key of the language.</summary>
    public static string Word(string key) => LanguageManager.GetWord(key);

    /// <summary>The text with values for {0}, {1} and so on.</summary>
    public static string Word(string key, params ReadOnlySpan<object?> values) => StringUtils.Format(LanguageManager.GetWord(key), values);

    /// <summary>A player's or guild's own words for a marked-up text: brackets in them do not act.</summary>
    public static string Verbatim(string? words) => Label.Verbatim(words);

    public static void Send(ProtoStream request) => AppNet.gameNet.send(request);

    /// <summary>For what costs something: the same request is not sent again while it waits for its reply.</summary>
    public static void SendOnce(ProtoStream request) => AppNet.main.Replies.Ask(Lifetimes.Link, request, static _ => { });

    /// <summary>For a purchase beside others, and for what a window cannot do without: nothing else can be pressed until the reply has come.</summary>
    public static void SendAndWait(ProtoStream request) => AppNet.main.Replies.Await(request);

    /// <summary>Reads a reply for which a script may have put up the waiting view, and takes that away.</summary>
    public static T Awaited<T>(INetData data) where T : IReadable, new()
    {
        WaitingView.Instance.CloseView();
        return data.Read<T>();
    }

    /// <summary>Whether a reply's code is a refusal; the player is then told why.</summary>
    public static bool Refused(uint code)
    {
        if (code != 0) ErrorCodeManager.ShowError((ushort)code);
        return code != 0;
    }

    /// <summary>Hands a reply on, unless it is a refusal; the player is then told why.</summary>
    public static void IfGranted<T>(T reply, Action<T> then) where T : IReply
    {
        if (!Refused(reply.Code)) then(reply);
    }
}
