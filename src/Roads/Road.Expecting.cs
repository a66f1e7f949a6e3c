using System.Runtime.CompilerServices;

namespace Lanternvale.Roads;

// What must come of it. Every check waits a moment for what it wants. Where words are asked for, a part of the text or its key will do.
public abstract partial class Road
{
    protected void Expect(Func<bool> holds, [CallerArgumentExpression(nameof(holds))] string said = "") => Until(holds, Soon, said);

    protected void Expect<T>(Func<T> value, T expected, [CallerArgumentExpression(nameof(value))] string said = "") =>
        Trip.Await(Soon, () => value() is var now && EqualityComparer<T>.Default.Equals(now, expected) ? null : $"{Bare(said)} is {now}, not {expected}");

    /// <summary>For what takes its time: a walk, a fight, a countdown.</summary>
    protected void Until(Func<bool> holds, float seconds = 60, [CallerArgumentExpression(nameof(holds))] string said = "") =>
        Trip.Await(seconds, () => holds() ? null : $"not so after {seconds} s: {Bare(said)}");

    protected void Rises<T>(Func<T> value, Action by, [CallerArgumentExpression(nameof(value))] string said = "") where T : IComparable<T> =>
        Changes(value, by, 1, $"{Bare(said)} has not risen");

    protected void Falls<T>(Func<T> value, Action by, [CallerArgumentExpression(nameof(value))] string said = "") where T : IComparable<T> =>
        Changes(value, by, -1, $"{Bare(said)} has not fallen");

    /// <summary>A refusal changes nothing.</summary>
    protected void Stays<T>(Func<T> value, Action despite, [CallerArgumentExpression(nameof(value))] string said = "")
    {
        var before = value();
        despite();
        Wait(0.5f);
        if (!EqualityComparer<T>.Default.Equals(before, value())) Fail($"{Bare(said)} has changed from {before} to {value()}");
    }

    /// <summary>Since the last deed the game has said this in passing.</summary>
    protected void Toast(string words) =>
        Trip.Await(Soon, () => Trip.Toasts.Exists(toast => Words.Holds(toast, words)) ? null : $"no toast says {Words.Quote(words)}");

    /// <summary>Since the last deed the server's refusal with this code has been shown.</summary>
    protected void Refused(int code) =>
        Toast(Words.Plain(BaseDataMgr.instance.GetErrorCodeVo((ushort)code)?.desc ?? throw new RoadFailure($"the error code {code} has no text")));

    /// <summary>Want of money is no toast: the game offers more of it, and the road declines.</summary>
    protected void Refused(Refusal refusal)
    {
        if (refusal == No.Diamonds)
        {
            See("ErrorCodeManager_100");
            Cancel();
        }
        else if (refusal == No.Gold)
        {
            Opened<GoodsGuideToGetView>();
            Click("GoodsGuideToGetView/btn_close");
        }
        else Refused(refusal.Code);
    }

    /// <summary>Since the last deed the server has had this request, such as "3_8".</summary>
    protected void Sent(string request) =>
        Trip.Await(Soon, () => Trip.Requests.Contains(request) ? null : $"{request} was not sent, but [{string.Join(' ', Trip.Requests)}]");

    protected void NotSent(string request)
    {
        Wait(0.5f);
        if (Trip.Requests.Contains(request)) Fail($"{request} was sent");
    }

    /// <summary>A widget of that name is shown, or a text with these words.</summary>
    protected void See(string what, string? beside = null, float seconds = Soon) => Trip.Find(new(what, beside), seconds);

    /// <summary>Neither a widget of that name nor a text with these words is shown.</summary>
    protected void Gone(string what, float seconds = Soon) =>
        Trip.Await(seconds, () => new Wanted(what).Find() is { } found ? $"{Words.Quote(what)} is still shown, as {Screen.PathOf(found)}" : null);

    /// <summary>The texts on and below a widget hold these words.</summary>
    protected void Reads(string what, string words, string? beside = null, int nth = 0) => Trip.Await(Soon, () =>
        new Wanted(what, beside, nth) is var wanted && wanted.Find() is not { } found ? wanted.WhyNotFound()
        : Words.Of(found) is var text && Words.Holds(text, words) ? null : $"{Screen.PathOf(found)} reads \"{text}\", without {Words.Quote(words)}");

    /// <summary>The button is shown, but switched off.</summary>
    protected void Dead(string what, string? beside = null, int nth = 0) => Trip.Await(Soon, () =>
        new Wanted(what, beside, nth) is var wanted && wanted.Find() is not { } found ? wanted.WhyNotFound()
        : Touchable.Of(found) is { Enabled: true } ? $"{Screen.PathOf(found)} can be pressed" : null);

    protected T Opened<T>(float seconds = Soon) where T : BaseView<T>, new()
    {
        Trip.Await(seconds, static () => IsOpen<T>() ? null : $"{typeof(T).Name} is not open");
        return BaseView<T>.Instance;
    }

    protected void Closed<T>(float seconds = Soon) where T : BaseView<T>, new() =>
        Trip.Await(seconds, static () => IsOpen<T>() ? $"{typeof(T).Name} is still open" : null);

    /// <summary>The hero stands on this map, and the loading screen has gone.</summary>
    protected void Arrive(uint map, float seconds = 60) => Trip.Arrive(map, seconds);

    // ---- asking ---------------------------------------------------------------------------------------------------

    protected static bool IsOpen<T>() where T : BaseView<T>, new() => BaseView<T>.Existing is { IsOpened: true, gameObject.ActiveInWorld: true };

    protected static bool IsShown(string what) => new Wanted(what).Find() != null;

    /// <summary>How many of that name the topmost panel with any shows.</summary>
    protected static int Count(string what) => new Wanted(what).All().Count;

    protected SceneObject Find(string what, string? beside = null, int nth = 0) => Trip.Find(new(what, beside, nth), Soon);

    protected T Find<T>(string what, string? beside = null, int nth = 0) where T : class =>
        Find(what, beside, nth) is var found && found.GetBelow<T>() is { } part ? part : throw new RoadFailure($"{Screen.PathOf(found)} has no {typeof(T).Name}");

    /// <summary>The texts on and below a widget, without their colours.</summary>
    protected string Text(string what, string? beside = null, int nth = 0) => Words.Of(Find(what, beside, nth));

    // ---- pictures -------------------------------------------------------------------------------------------------

    /// <summary>A place worth a picture.</summary>
    protected void Station(string name) => Trip.Album.Station(name);

    /// <summary>One picture made of several, of what happens in the next seconds.</summary>
    protected void Strip(string name, float seconds = 1, int pictures = 6) => Trip.Album.Strip(name, seconds, pictures);

    private void Changes<T>(Func<T> value, Action by, int way, string otherwise) where T : IComparable<T>
    {
        var before = value();
        by();
        Trip.Await(Soon, () => Math.Sign(value().CompareTo(before)) == way ? null : $"{otherwise}: it was {before} and is {value()}");
    }

    private static string Bare(string lambda) => lambda.StartsWith("() => ", StringComparison.Ordinal) ? lambda[6..] : lambda;
}
