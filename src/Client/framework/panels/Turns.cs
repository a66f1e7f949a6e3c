namespace com.game.Public.core;

/// <summary>Marks the small panels that wait for an answer beside the hero. What a guide says keeps clear of them.</summary>
public interface ICard;

/// <summary>
/// What comes up by itself comes one at a time: cards, offers and achievements wait for each other, until the player has read what is open, for
/// the end of a talk, a story or a lesson, until nothing is being typed, until the hero is out of a dungeon and his player has stopped fighting,
/// and until the stars of a new level have fallen. After an offer, and during a proposal, the player is left in peace for a while.
/// </summary>
public static class Turns
{
    private const float
        StarsFall = 3,
        Calm = 1,
        Breath = 3,
        Peace = 60,
        TimeToNotice = 0.5f;

    [OfPlayer] private static List<(Action Open, bool IsOffer, bool Anywhere)> Waiting { get; } = [];
    [OfPlayer] private static double nextTurn;
    [OfPlayer] private static double lastBlow;
    [OfPlayer] private static double nextOffer;

    /// <summary>What is called now has its turn.</summary>
    private static bool isCalling;

    /// <summary>The player has something before him that a card would cover.</summary>
    internal static bool IsTaken => IsWatching || MainActiveThingView.Existing is { IsOpened: true };

    /// <summary>What runs across the top of the screen waits.</summary>
    internal static bool IsWatching => ViewManager.IsReading || IsCoupleShown;

    /// <summary>The game is dark, and a new couple is being shown.</summary>
    private static bool IsCoupleShown => !ViewTree.uiCamera.Enabled;

    private static bool IsSpokenTo => MapMode.InStory || Questions.Current != null || IsCoupleShown
        || ViewManager.openViewList.Exists(static view => view is NpcDialogView or MarryProposeView);

    /// <summary>A loading screen hides what would come.</summary>
    internal static bool IsBetweenMaps => MapMode.IsChangingScene || StartLoadingView.Existing is { IsOpened: true };

    private static bool IsAmongGifts => MainTopRightView.Existing is { IsTrayLookedAt: true };

    private static bool IsQuiet => !IsBetweenMaps && !IsAmongGifts && !Input.IsTyping && !IsTaken && !ViewManager.IsLoading
        && !GuideModel.Instance.IsShowGuide && !GuideScriptManager.IsReadyRunScript
        && !ViewManager.openViewList.Exists(static view => view is ICard or AchievementMessageView && view.gameObject is { ActiveSelf: true });

    /// <summary>The player is in the middle of a fight, and strikes himself.</summary>
    internal static bool IsFighting => Clock.RealTime <= lastBlow + Breath;

    /// <summary>The hero is about to have a new level.</summary>
    public static void LetStarsFall() => nextTurn = Clock.RealTime + StarsFall;

    /// <summary>No offer comes for a while: there has just been one, or somebody's hand is being asked.</summary>
    internal static void LeaveInPeace() => nextOffer = Clock.RealTime + Peace;

    /// <summary>The hero strikes, or is struck.</summary>
    internal static void NoteBlow()
    {
        if (!HalfAuto.IsOn) lastBlow = Clock.RealTime;
    }

    /// <summary>Whether a panel that opens now does so by itself. A part of another panel goes with that one, and a mask is there to take all touches.</summary>
    internal static bool Brings(IPanel panel) =>
        isCalling && (panel.layerType != ViewLayer.NoneLayer || panel is OffHookTip) && panel is not (TopMaskView or WaitingView);

    /// <summary>A panel has come up by itself, perhaps under the pointer: for a moment presses go past it, to what they were meant for.</summary>
    internal static void LetCome(SceneObject panel) => UIEvents.PassBy(panel, TimeToNotice);

    /// <summary>A panel that came by itself closes. Unless the player does it, what lies below takes for a moment no presses that were meant for it.</summary>
    internal static void LetGo(SceneObject panel)
    {
        if (!ViewManager.IsActing) Afterimage.Leave(panel, TimeToNotice);
    }

    /// <summary>Opens something when its turn comes, not before the end of this tick: a lesson may come with it. Asking twice is asking once.</summary>
    /// <param name="isOffer">It is a window that the player has not asked for.</param>
    public static void Await(Action open, bool isOffer = false)
    {
        if (!Waiting.Exists(one => one.Open == open)) Waiting.Add((open, isOffer, Anywhere: false));
    }

    /// <summary>
    /// Opens at once what the player has not asked for. Only a story, a talk, a question or a proposal, a change of map and the small gifts have it
    /// wait for its turn.
    /// </summary>
    /// <param name="anywhere">It does not wait for the end of a fight or a dungeon, too.</param>
    public static void Bring(Action open, bool anywhere = false)
    {
        if (IsSpokenTo || IsBetweenMaps || IsAmongGifts) Waiting.Add((open, IsOffer: false, anywhere)); else Call(open);
    }

    /// <summary>Whether it has to wait for its turn; then it is opened later.</summary>
    internal static bool Holds(Action open)
    {
        if (!isCalling) Await(open);
        return !isCalling;
    }

    /// <summary>Once it has been quiet for a moment: who has just arrived may be about to talk, and that would close a card unread.</summary>
    internal static void CallNext()
    {
        if (AppMap.Hero?.ACTControler is { } body && ActionState.IsAttack(body.State)) NoteBlow();
        if (Waiting.Count == 0 || !IsQuiet) nextTurn = Math.Max(nextTurn, Clock.RealTime + Calm);
        if (Clock.RealTime < nextTurn || Waiting.FindIndex(MayCome) is not (>= 0 and var place)) return;
        var next = Waiting[place];
        Waiting.RemoveAt(place);
        if (next.IsOffer) LeaveInPeace();
        Call(next.Open);
    }

    private static void Call(Action open)
    {
        isCalling = true;
        try { open(); }
        finally { isCalling = false; }
    }

    /// <summary>In a fight or a dungeon the hero needs nothing but better gear, and news of what has just happened there.</summary>
    private static bool MayCome((Action Open, bool IsOffer, bool Anywhere) one) => one.Anywhere || one.Open.Target is EquipPutOnView
        || !MapParser.Instance.IsShowQuitTips && !IsFighting && (!one.IsOffer || Clock.RealTime >= nextOffer);
}
