using System.Collections;

namespace com.game.Public.UICommon;

/// <summary>Plays, waits and calls, one after the other. After a call the list waits for <see cref="Continue"/>.</summary>
public sealed class PlaytList
{
    private readonly List<IPlay> playList = [];
    private int index;

    /// <summary>Inserts a step; -1 appends it, a place that does not exist drops it.</summary>
    public void AddPlay(IPlay? play, int index = -1)
    {
        if (play == null || index < -1 || index > playList.Count) return;
        playList.Insert(index == -1 ? playList.Count : index, play);
    }

    public void AddTimeInterval(float seconds, int index = -1) => AddPlay(WaitForSeconds(seconds), index);

    public void AddTimeInterval(float seconds, Action callback)
    {
        var wait = WaitForSeconds(seconds);
        wait.OnEnd.Add(callback);
        AddPlay(wait, index);
    }

    public void AddCoroutine(IEnumerator routine, int index = -1) => AddPlay(new CoroutineTask(routine, false), index);

    public void AddDelegate(Action callback, int index = -1) => AddPlay(new DelegatePlay(callback), index);

    public void Start()
    {
        ContatPlay();
        index = 0;
        if (playList.Count > 0) playList[0].Begin();
    }

    /// <summary>Has each step start the next one.</summary>
    public void ContatPlay()
    {
        foreach (var play in playList.SkipLast(1)) play.OnEnd.Add(PlayNext);
    }

    public void PlayNext()
    {
        index++;
        if (index < playList.Count) playList[index].Begin();
    }

    public void Continue() => PlayNext();

    public void ClearPlay() => playList.Clear();

    public static CoroutineTask WaitForSeconds(float seconds) => new(Waiting(seconds), false);

    private static IEnumerator Waiting(float seconds) { yield return Wait.Seconds(seconds); }

    private sealed class DelegatePlay(Action callBack) : IPlay
    {
        public CallbackList OnEnd => new(); // nobody hears the end of a call
        public void Begin() => callBack();
    }
}
