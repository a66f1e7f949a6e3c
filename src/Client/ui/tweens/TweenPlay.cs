/*
 * Play collects the tweens, sorts them by group and starts the first group in the chosen
 * direction. Each tween calls PlayNext when it finishes, and the last of its group to do so starts
 * the next group. Past the end of the list, the style decides whether to stop, start over or turn
 * back. All this rests on the index into the sorted list and on the count of unfinished tweens.
 */
namespace com.game.Public.UICommon;

/// <summary>Plays the tweens of an object in groups, one group after another. Tweens with a negative group are left alone.</summary>
public sealed class TweenPlay : Component, IPlay
{
    public SceneObject? tweenTarget;
    public PlayDirection playDirection = PlayDirection.Forward;
    public bool includeChildren;

    private readonly List<TweenComponent> mTweens = [];
    private int index;

    /// <summary>Tweens of the running group that have not finished yet.</summary>
    private int count;

    public PlayStyle style { get; set; }
    public CallbackList onFinished { get; } = new();
    public CallbackList OnEnd => onFinished;

    private int Last => mTweens.Count - 1;

    protected override void OnCreate() => UpdateTween();

    public void Begin() => Play(playDirection);
    public void PlayForward() => Play(PlayDirection.Forward);
    public void PlayReverse() => Play(PlayDirection.Reverse);

    public void Play(PlayDirection direction)
    {
        playDirection = direction;
        UpdateTween();
        ResetToBeginning();
        if (direction != PlayDirection.Toggle) StartGroup();
        else foreach (var tween in Group()) tween.Enabled = !tween.Enabled;
    }

    public void ResetToBeginning()
    {
        if (mTweens.Count == 0) return;
        // The list has been collected anew and may be shorter than when the index was set.
        index = Math.Clamp(index, 0, Last);
        foreach (var tween in Group()) tween.ResetToBeginning();
        index = playDirection switch { PlayDirection.Reverse => Last, PlayDirection.Forward => 0, _ => index };
    }

    public void Pause()
    {
        foreach (var tween in Group()) tween.Enabled = false;
    }

    /// <summary>Plays the paused group again, from its beginning.</summary>
    public void Resume() => StartGroup();

    public void Toggle() => Play(PlayDirection.Toggle);

    /// <summary>Collects the tweens anew and holds them at their beginning.</summary>
    public void UpdateTween()
    {
        var target = tweenTarget ?? Object;
        mTweens.Clear();
        if (includeChildren) target.Collect(mTweens);
        else mTweens.AddRange(target.Components.OfType<TweenComponent>());
        mTweens.RemoveAll(static tween => tween.TweenGroup < 0);
        // StartGroup and PlayNext step over a group by its size, so its tweens must lie side by
        // side.
        StableSort.By(mTweens, static tween => tween.TweenGroup);
        foreach (var tween in mTweens) InitTween(tween);
    }

    public List<TweenComponent> GetTweenerByGroup(int group) => mTweens.FindAll(tween => tween.TweenGroup == group);

    public void AddTweenEvent(TweenComponent tween, Action callback)
    {
        if (mTweens.Contains(tween)) tween.OnFinished.Add(callback);
    }

    public void SetStartToCurrentValue() => mTweens.ForEach(static tween => tween.SetStartToCurrentValue());

    public void SetEndToCurrentValue() => mTweens.ForEach(static tween => tween.SetEndToCurrentValue());

    private void InitTween(TweenComponent tween)
    {
        tween.ResetToBeginning();
        // The group waits for each tween to finish, so repeating is left to the style of this
        // component.
        tween.Style = PlayStyle.Once;
        tween.Enabled = false;
        tween.OnFinished.Add(PlayNext);
    }

    private List<TweenComponent> Group() => mTweens.Count == 0 ? [] : GetTweenerByGroup(mTweens[Math.Clamp(index, 0, Last)].TweenGroup);

    /// <summary>Starts the group at the index and moves the index to the group's far end.</summary>
    private void StartGroup()
    {
        var group = Group();
        // Without tweens nothing starts, and onFinished does not run either.
        if (group.Count == 0) return;
        count = group.Count;
        var step = playDirection == PlayDirection.Reverse ? -1 : 1;
        // With groups 0, 0, 1 played forward, the index goes from 0 to 1 here; PlayNext then adds
        // 1 and lands on group 1 at index 2.
        index += step * (count - 1);
        foreach (var tween in group) tween.Restart((PlayDirection)step);
    }

    private void PlayNext()
    {
        if (--count > 0) return;
        index += playDirection == PlayDirection.Reverse ? -1 : 1;
        if (index >= 0 && index <= Last)
        {
            StartGroup();
            return;
        }
        var wasForward = index > Last;
        // Loop goes back to the side it started from. The other styles stay at the end just
        // reached, so PingPong plays that group again first, in the other direction.
        if (style == PlayStyle.Loop) index = wasForward ? 0 : Last;
        else index = wasForward ? Last : 0;
        // Only Once reports an end; Loop and PingPong go on without running onFinished.
        if (style == PlayStyle.Once)
        {
            onFinished.Run();
            return;
        }
        if (style == PlayStyle.PingPong) playDirection = wasForward ? PlayDirection.Reverse : PlayDirection.Forward;
        StartGroup();
    }
}
