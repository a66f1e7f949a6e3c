using com.game.Public.core;

namespace com.net;

/// <summary>
/// The requests that wait for their replies, which have the request's own number. When a reply is slow the waiting view comes up.
/// Ask through a <see cref="Lifetime"/>.
/// </summary>
public sealed class Replies
{
    private const float QuietSeconds = 0.5f, Patience = 10;
    private readonly List<Question> open = [];
    private bool isAskingUnbidden;

    private sealed class Question(byte[] request)
    {
        public byte[] Request => request;
        public OrderedDictionary<object, Action<INetData?>> Askers { get; } = [];
        public Timer? Next { get; set; }

        public void Answer(INetData? reply)
        {
            foreach (var hear in Askers.Values) hear(reply);
        }
    }

    public bool AreAwaited => open.Count > 0;

    public bool IsAwaitedBy(object asker) => open.Exists(question => question.Askers.ContainsKey(asker));

    /// <summary>Sends a request, unless the same one still waits: its reply is then for this asker too.</summary>
    /// <param name="answer">Hears the reply, or nothing when the link is lost or the server stays silent.</param>
    /// <returns>Whether it was sent.</returns>
    public bool Ask(object asker, ProtoStream request, Action<INetData?> answer)
    {
        var words = request.ToArray();
        if (open.Find(question => question.Request.AsSpan().SequenceEqual(words)) is { } same)
        {
            same.Askers[asker] = answer;
            return false;
        }
        Send(request, new(words) { Askers = { [asker] = answer } }, QuietSeconds);
        return true;
    }

    /// <summary>Sends a request in any case. Nothing else can be pressed until its reply has come.</summary>
    public void Await(ProtoStream request)
    {
        if (isAskingUnbidden) AppNet.gameNet.send(request);
        else Send(request, new(request.ToArray()), 0);
    }

    /// <summary>Nobody has pressed for what is asked here, so nobody is held up until the replies have come.</summary>
    public void AskUnbidden(Action ask)
    {
        isAskingUnbidden = true;
        ask();
        isAskingUnbidden = false;
    }

    /// <summary>What a message answers. Whoever asked hears it after all others, who may ask the same again at once.</summary>
    internal Action<INetData?>? To(INetData message)
    {
        var question = open.Find(question => Main.Code(question.Request[0], question.Request[1]) == message.GetCMD());
        if (question == null || !Close(question)) return null;
        WaitingView.Existing?.Answered();
        return question.Answer;
    }

    private void Send(ProtoStream request, Question question, float quietSeconds)
    {
        open.Add(question);
        Lifetimes.Link.AtEnd(question, GiveUp);
        if (isAskingUnbidden) question.Next = Timers.After(Patience, GiveUp);
        else if (quietSeconds > 0) question.Next = Timers.After(quietSeconds, () => HoldUp(0));
        else HoldUp(QuietSeconds);
        AppNet.gameNet.send(request);
        if (!AppNet.gameNet.connected()) GiveUp();

        void HoldUp(float quiet)
        {
            question.Next = Timers.After(Patience, GiveUp);
            WaitingView.Instance.Hold(question, quiet: quiet);
        }

        void GiveUp()
        {
            if (Close(question)) question.Answer(null);
        }
    }

    private bool Close(Question question)
    {
        if (!open.Remove(question)) return false;
        Lifetimes.Link.Stop(question);
        question.Next?.Cancel();
        WaitingView.Existing?.Release(question);
        return true;
    }
}
