using System.Collections;

namespace com.game.Public.core;

/// <summary>
/// What a view starts through this ends when the view closes: listeners, timers, routines, loads, countdowns. Starting the same
/// thing again replaces it, so a view that is opened twice does nothing twice. It is ready for the next opening at once.
/// </summary>
public sealed class Lifetime
{
    private readonly OrderedDictionary<object, Action> endings = [];
    private int ended;

    /// <summary>That of the view in which an object lies.</summary>
    public static Lifetime? Around(SceneObject inner) => inner.GetAbove<LifetimeRoot>()?.Life;

    public void Listen(IMode mode, DataUpateHandler handler)
    {
        AtEnd((mode, handler), () => mode.RemoveListener(handler));
        mode.AddListener(handler);
    }

    public void Listen(IMode mode, DataUpateHandlerWithParam handler)
    {
        AtEnd((mode, handler), () => mode.RemoveListenerWithParam(handler));
        mode.AddListenerWithParam(handler);
    }

    /// <summary>Hears the player's own record.</summary>
    public void Listen(MeVo me, MeDataUpateHandler handler)
    {
        AtEnd((me, handler), () => me.DataUpdated -= handler);
        me.DataUpdated += handler;
    }

    /// <summary>Hears what a mode hands over with this update code.</summary>
    public void Listen<T>(IMode mode, int code, Action<T> hear)
    {
        var isWanted = Ticket();
        DataUpateHandlerWithParam handler = (_, told, news) =>
        {
            if (isWanted() && told == code && news is T its) hear(its);
        };
        AtEnd((mode, code, hear), () => mode.RemoveListenerWithParam(handler));
        mode.AddListenerWithParam(handler);
    }

    /// <summary>Refreshes at these update codes, whether or not the mode hands anything over with them; at all of them when none is named.</summary>
    public void Listen(IMode mode, Action refresh, params int[] codes)
    {
        var isWanted = Ticket();
        DataUpateHandler handler = (_, code) =>
        {
            if (isWanted() && (codes.Length == 0 || codes.Contains(code))) refresh();
        };
        DataUpateHandlerWithParam withParam = (sender, code, _) => handler(sender, code);
        AtEnd((mode, refresh, string.Join(',', codes)), () =>
        {
            mode.RemoveListener(handler);
            mode.RemoveListenerWithParam(withParam);
        });
        mode.AddListener(handler);
        mode.AddListenerWithParam(withParam);
    }

    /// <summary>Asks the server now, on every new day, at every new level and when a lost link is back.</summary>
    public void AskServer(Action ask) => Upkeep.Ask(this, ask);

    /// <summary>
    /// Fills widgets from the modes: now, and again, at most once a tick, when one of those that it has read has spoken. It asks nothing of
    /// the server, and leaves the player's tab, place in a list, ticks and typing alone.
    /// </summary>
    public void Fill(Action fill) => Upkeep.Fill(this, fill);

    /// <summary>Stops a run, each step of which follows the reply to the last, whenever the link is lost: that reply will not come.</summary>
    public void StopWithLink(Action stop) => Upkeep.StopWithLink(this, stop);

    /// <summary>In game time; 0 is the next frame.</summary>
    public void After(float seconds, Action call) => Every(seconds, call, count: 1);

    /// <param name="first">Seconds until the first call, if not as long as between the others.</param>
    /// <param name="count">0 goes on to the end.</param>
    public void Every(float seconds, Action call, float? first = null, int count = 0) =>
        AtEnd(call, Timers.Repeat(first ?? seconds, seconds, count, call).Cancel);

    /// <summary>Its first step runs at once. A routine of the same method that still runs is stopped.</summary>
    public void Run(IEnumerator routine) => Run(routine.GetType(), routine);

    /// <summary>A routine that can be stopped by its key.</summary>
    public void Run(object what, IEnumerator steps)
    {
        var isStopped = false;
        AtEnd(what, () => isStopped = true); // before the first step, which may close the view or start the next one
        Routines.Start(null, Until());

        IEnumerator Until()
        {
            var stack = new Stack<IEnumerator>([steps]);
            while (!isStopped && stack.TryPeek(out var inner))
            {
                if (!inner.MoveNext()) stack.Pop();
                else if (inner.Current is IEnumerator nested) stack.Push(nested);
                else yield return inner.Current;
            }
        }
    }

    /// <summary>The game's time stands still, also if somebody else who has stopped it lets it go on before.</summary>
    public void StopTime()
    {
        AtEnd(typeof(Clock), () => Clock.GoOn(this));
        Clock.Stop(this);
    }

    /// <summary>Shows the time left, as hh:mm:ss unless there is a format, and tells once when it is over. One label has one countdown.</summary>
    public void CountDown(Label label, Deadline deadline, Func<int, string>? format = null, Action? over = null) =>
        Run(label, deadline.Count(left => label.Text = (format ?? TimeUtil.GetTimeHhmmss)(left), over));

    /// <summary>Tells the seconds left now and whenever they change, down to 0.</summary>
    public void CountDown(Action<int> show, Deadline deadline, Action? over = null) => Run(show, deadline.Count(show, over));

    /// <summary>What comes after the end is not handed over.</summary>
    public void Load<T>(string url, Action<T> take) where T : EngineObject
    {
        var isWanted = Ticket();
        AssetManager.Instance.LoadAsset<T>(url, loaded =>
        {
            if (loaded != null && isWanted()) take(loaded);
        });
    }

    /// <summary>
    /// Sends a request, and hands over its reply once the feature itself has heard it. While it waits, the same request is not sent again.
    /// </summary>
    /// <param name="failed">The request was refused, or its reply will not come.</param>
    /// <returns>Whether it was sent.</returns>
    public bool Ask<T>(ProtoStream request, Action<T>? granted = null, Action? failed = null) where T : class, IReadable, new()
    {
        var isWanted = Ticket();
        return AppNet.main.Replies.Ask(this, request, message =>
        {
            if (!isWanted()) return;
            if (message?.Read<T>() is not { } reply || reply is IReply { Code: not 0 }) failed?.Invoke();
            else granted?.Invoke(reply);
        });
    }

    /// <summary>
    /// Pays for something new in place of what is there, such as another offer. The button rests until that has come and has been seen: the
    /// second press of a double click would pay to lose it.
    /// </summary>
    public void Renew(Button button, Action ask)
    {
        ask();
        AtEnd(button, () => button.isEnabled = true);
        button.isEnabled = false;
        Run(button.Object, Rest());

        IEnumerator Rest()
        {
            while (AppNet.main.Replies.AreAwaited) yield return null;
            yield return Wait.Seconds(UIEvents.DoubleClickSeconds);
            Stop(button);
        }
    }

    /// <summary>Something that was asked through this still waits for its reply, perhaps since an earlier opening of the view.</summary>
    public bool IsAsking => AppNet.main.Replies.IsAwaitedBy(this);

    /// <summary>For any other late answer: tells whether the view has stayed open since now.</summary>
    public Func<bool> Ticket()
    {
        var mine = ended;
        return () => mine == ended;
    }

    /// <summary>Ends one thing early: a timer by its call, a countdown by its label.</summary>
    public void Stop(object what)
    {
        if (endings.Remove(what, out var end)) end();
    }

    /// <inheritdoc cref="Stop(object)"/>
    public void Stop(Action call) => Stop((object)call);

    /// <inheritdoc cref="Stop(object)"/>
    public void Stop(Action<int> countdown) => Stop((object)countdown);

    /// <summary>Has something undone at the end. What was kept for the same thing before is undone now.</summary>
    public void AtEnd(object what, Action end)
    {
        Stop(what);
        endings[what] = end;
    }

    /// <summary>The last thing started ends first. One that fails keeps none of the others.</summary>
    public void End()
    {
        ended++;
        while (endings.Count > 0)
        {
            var what = endings.GetAt(endings.Count - 1).Key;
            try { Stop(what); }
            catch (Exception error) { Log.Exception(error, $"the end of {what}"); }
        }
    }

    /// <summary>It also ends when this object is destroyed, and is found from the objects below it.</summary>
    public void BindTo(SceneObject root) => root.GetOrAdd<LifetimeRoot>().Life = this;
}

/// <summary>Marks the root of a view.</summary>
public sealed class LifetimeRoot : Component
{
    internal Lifetime? Life { get; set; }

    /// <summary>Told when the root is destroyed, while what lies below it is still there.</summary>
    internal Action? Lost { get; set; }

    protected override void OnDestroy()
    {
        Lost?.Invoke();
        Life?.End();
    }
}
