/*
 * Holds a checked state that changes through Set, whether the change comes from a click, from
 * isChecked or from another box of the group. Set first unchecks the others under the same
 * radioButtonRoot, then shows the mark, reports to listeners and plays the animation. Until
 * OnStart has run, Set only records the state to start with, and OnStart then applies it as a real
 * change, so listeners hear of the initial state too.
 */
namespace Lanternvale.Engine.UI;

public delegate void OnStateChange(bool state);

/// <summary>
/// A check box whose mark fades in and out. By default the check boxes under one parent form a radio group: checking one
/// unchecks the others, and the checked one cannot be unchecked by itself.
/// </summary>
public sealed class UICheckboxX : Component, IInputEvents
{
    private const float FadeSeconds = 0.15f;
    private static readonly Color UncheckedLabel = Color.Bytes(0xEA, 0xAE, 0x8F);
    private bool mChecked = true, mStarted;

    /// <summary>The check box whose change is being reported.</summary>
    public static UICheckboxX? current { get; private set; }

    public Sprite? checkSprite;
    public ClipAnimation? checkAnimation;
    public bool instantTween;
    public bool startsChecked = true;
    public Transform? radioButtonRoot;
    public bool optionCanBeNone;
    public SceneObject? eventReceiver;
    public string functionName = "OnActivate";
    public OnStateChange? onStateChange;
    public Label? label;

    /// <summary>Older templates mark radio buttons with it.</summary>
    public bool option;

    public bool isChecked
    {
        get => mChecked;
        set
        {
            // Once started, a grouped box drops a false given here unless optionCanBeNone is set.
            // Set skips this rule, which is how UncheckOthers can clear a box.
            if (radioButtonRoot == null || value || optionCanBeNone || !mStarted) Set(value);
        }
    }

    protected override void OnCreate()
    {
        radioButtonRoot ??= Transform.Parent;
        option = false;
        label ??= Object.Get<Label>("label");
        checkSprite ??= Object.Get<Sprite>("light");
        checkSprite?.Alpha = startsChecked ? 1 : 0;
    }

    protected override void OnStart()
    {
        eventReceiver ??= Object;
        mStarted = true;
        // The opposite state gets Set past its check for no change, so the first state is shown
        // and reported.
        mChecked = !startsChecked;
        Set(startsChecked);
    }

    public void OnClick()
    {
        if (Enabled) isChecked = !isChecked;
    }

    public void Set(bool state)
    {
        if (!mStarted)
        {
            // Changing startsChecked as well lets a group member that starts earlier switch this
            // one off before its own start.
            mChecked = startsChecked = state;
            checkSprite?.Alpha = state ? 1 : 0;
            return;
        }
        if (state == mChecked) return;
        // The others report their false before this box reports its true.
        if (state && radioButtonRoot != null) UncheckOthers(radioButtonRoot);
        mChecked = state;
        ShowState();
        Report();
        if (checkAnimation?.States is [var first, ..])
        {
            // Reads mChecked, not state, because a listener may have changed it during Report. A
            // negative speed plays the same clip backwards for unchecking.
            first.Speed = mChecked ? 1 : -1;
            checkAnimation.Stop();
            checkAnimation.Play(first.Name);
        }
    }

    private void UncheckOthers(Transform root)
    {
        foreach (var other in root.Object.GetAllBelow<UICheckboxX>(includeInactive: true))
            if (other != this && other.radioButtonRoot == root) other.Set(false);
    }

    private void ShowState()
    {
        if (checkSprite != null && instantTween) checkSprite.Alpha = mChecked ? 1 : 0;
        else if (checkSprite != null) AlphaTween.Begin(checkSprite.Object, FadeSeconds, mChecked ? 1 : 0);
        label?.Color = mChecked ? Color.White : UncheckedLabel;
    }

    private void Report()
    {
        current = this;
        onStateChange?.Invoke(mChecked);
        if (eventReceiver.Exists && functionName != "") eventReceiver.Send(functionName, mChecked);
        current = null;
    }
}
