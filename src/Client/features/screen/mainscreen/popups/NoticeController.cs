using System.Collections;
using System.Numerics;

namespace com.game.module.main;

/// <summary>The strip near the top that plays the queued notices and rumours, one after another. It is away while the player reads.</summary>
public sealed partial class NoticeController : BaseView<NoticeController>
{
    private const float NoticeHeight = 18, RiseSeconds = 0.5f, HoldSeconds = 3, LingerSeconds = 1;

    [Child] private Anchor anchor;
    [Child("anchor/content")] private SceneObject background;
    [Child("anchor/content/label")] private Label labNotice;

    /// <summary>In the quiz the question lies where the strip runs elsewhere, and the loudspeaker's has only the same place.</summary>
    private static readonly Vector2 AboveQuestion = new(20, -32);

    private Vector2 usualPlace;
    private float restY;

    public override string url => "UI/Main/NoticeView.assetbundle";
    public override ViewLayer layerType => ViewLayer.TopUILabyer;
    public override bool IsCloseCantrol => false;
    public override bool waiting => false;

    /// <summary>A text is coming or being held, or the strip moves: the queue has to wait.</summary>
    public bool isPlaying { get; private set; }
    public bool isBGMoveUp { get; private set; }

    internal bool IsShown => gameObject != null && background.ActiveSelf;

    /// <summary>Where many fight at once, rumours come faster than they can be read in peace.</summary>
    private static float SlideSeconds => MapParser.Instance is { IsLuanDou: true } or { IsKingWarFinals: true } or { IsGuildPreBattleMap: true }
        ? Math.Max(0.2f, 1 - 0.2f * NoticeMode.Instance.rumorList.Count)
        : 1;

    [At(EnterScene.OpenNotices)]
    private void OpenWithScene()
    {
        if (!IsOpened) OpenView();
    }

    protected override void Init()
    {
        restY = background.Transform.LocalPosition.Y;
        usualPlace = anchor.Offset;
    }

    public override void RegisterUpdateHandler() => WhileOpen.Listen(NoticeMode.Instance, UpdateNotice, NoticeMode.UPDATE_NOTICE);

    protected override void HandleBeforeCloseView()
    {
        isPlaying = isBGMoveUp = false;
        background.SetActive(false);
    }

    public override void Update()
    {
        anchor.Object.SetActive(!Turns.IsWatching);
        UpdateNotice();
    }

    public void UpdateNotice()
    {
        if (isPlaying || gameObject == null || Turns.IsWatching || LabaView.INSTANCE.isShowLaba) return;
        if (MainView.IsQuizMap && ChatLaBaView.Existing is { HasPlace: true }) return;
        if (NoticeMode.Instance.GetNotice() is not { } notice) return;
        labNotice.Text = notice.content;
        WhileOpen.Run(Play()); // in the place of one that lingers
    }

    private IEnumerator Play()
    {
        isPlaying = true;
        anchor.Offset = MainView.IsQuizMap ? AboveQuestion : usualPlace;
        labNotice.Transform.LocalPosition = labNotice.Transform.LocalPosition with { Y = -NoticeHeight };
        background.SetActive(true);
        if (!isBGMoveUp) yield return Move(background, restY, restY + NoticeHeight, RiseSeconds);
        isBGMoveUp = true;
        yield return Move(labNotice.Object, -NoticeHeight, 0, SlideSeconds);
        for (var seen = 0f; seen < HoldSeconds; seen += Turns.IsWatching ? 0 : Clock.Delta) yield return null;
        labNotice.Transform.LocalPosition = labNotice.Transform.LocalPosition with { Y = -NoticeHeight };
        isPlaying = false;
        while (NoticeMode.Instance.AllSize > 0) yield return null; // the next one comes, or gets too old before it can be read
        yield return Wait.Seconds(LingerSeconds);
        isPlaying = true;
        yield return Move(background, restY + NoticeHeight, restY, RiseSeconds);
        isPlaying = isBGMoveUp = false;
        background.SetActive(false);
    }

    private static object Move(SceneObject part, float from, float to, float seconds)
    {
        var at = part.Transform.LocalPosition;
        TweenUtils.AddTweenPositionComponent(part, at with { Y = from }, at with { Y = to }, seconds, true);
        return Wait.Seconds(seconds);
    }
}
