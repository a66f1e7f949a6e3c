namespace com.game.Public.UICommon;

/// <summary>
/// A card that steps aside for what the player reads, and for a dungeon, and comes back afterwards. Once it has been seen for a while, it goes on
/// by itself.
/// </summary>
public abstract class CardView<T> : BaseView<T>, ICard where T : CardView<T>, new()
{
    private const float Patience = 10;

    private double goesOnAt, lastStep;

    public override ViewLayer layerType => ViewLayer.TopUILabyer;
    public override bool isDestroy => true;

    protected virtual bool StepsAside => Turns.IsTaken || MapParser.Instance.IsShowQuitTips;

    /// <summary>It lies as high as the loading screen, and waits until that is gone.</summary>
    public override void Update()
    {
        var isSeen = !StepsAside && StartLoadingView.Existing is not { IsOpened: true };
        gameObject!.SetActive(isSeen);
        if (!isSeen) goesOnAt += Clock.Time - lastStep;
        lastStep = Clock.Time;
        if (Clock.Time > goesOnAt) GoOn();
    }

    protected override void HandleAfterOpenView() => BePatient();

    protected void BePatient()
    {
        lastStep = Clock.Time;
        goesOnAt = lastStep + Patience;
    }

    protected virtual void GoOn() => CloseView();
}
